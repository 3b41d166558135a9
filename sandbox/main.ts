import { startSandbox } from './sandbox';
import { SEEDED_PASSWORD } from './world';

/** The sandbox for a developer: `PORT` says where, 4000 if nothing does. */
startSandbox({ port: Number(process.env.PORT ?? 4000) }).then(({ url, world }) => {
  world.onMail = ({ to, about, code }) => console.log(`Mail to ${to}: the code to ${about} is ${code}`);
  console.log(`Sandbox at ${url}. People to sign in as, all with the password ${SEEDED_PASSWORD}:`);
  for (const { email, about } of world.cast) console.log(`  ${email.padEnd(22)} ${about}`);
});
