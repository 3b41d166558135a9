// `npm start`: the sandbox and the development server, pointed at each other.
// A setting that is already in the environment wins, so the app can be started against other services.
import { spawn } from 'node:child_process';
import { home, installPackages, quiet } from './setUp.mjs';

installPackages();
const { tsImport } = await import('tsx/esm/api');
const { startSandbox } = await tsImport('../sandbox/sandbox.ts', import.meta.url);
const { SEEDED_PASSWORD } = await tsImport('../sandbox/world.ts', import.meta.url);

const port = process.env.PORT ?? '8081';
const address = `http://localhost:${port}`;
const sandbox = await startSandbox({ port: Number(process.env.SANDBOX_PORT ?? 4000) });
const server = spawn('npx', ['expo', 'start', '--port', port, ...process.argv.slice(2)], {
  cwd: home,
  stdio: 'inherit',
  env: { ...quiet, ...sandbox.settings, ...process.env },
});
server.on('exit', (code) => process.exit(code ?? 0));

const isUp = () =>
  fetch(`${address}/status`).then(
    ({ ok }) => ok,
    () => false,
  );
while (!(await isUp())) await new Promise((resolve) => setTimeout(resolve, 300));

/** Has the server build what is at a path of its own; gives the scripts that are named there. */
async function build(path) {
  const text = await (await fetch(address + path)).text();
  return Array.from(text.matchAll(/"(\/[^"]+\.bundle\?[^"]+)"/g), ([, script]) => script);
}
/** The page with the first screen, then what lies behind it, while somebody reads what stands below. */
async function buildAhead() {
  for (const first of await build('/')) for (const next of await build(first)) await build(next);
}
// If it fails, the browser asks again, and the server says why.
buildAhead().catch(() => undefined);

console.log(`\nOpen ${address}\n\nPeople to sign in as, all with the password ${SEEDED_PASSWORD}:`);
for (const { email, about } of sandbox.world.cast) console.log(`  ${email.padEnd(22)} ${about}`);
sandbox.world.onMail = ({ to, about, code }) => console.log(`Mail to ${to}: the code to ${about} is ${code}`);
