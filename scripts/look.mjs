// Shows a component outside the app: `node scripts/look.mjs Toast` takes a picture of every sample in
// Toast.sample.tsx. Needs a running development server. From a script of your own, `openSample` gives the live page.
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';

const home = join(dirname(fileURLToPath(import.meta.url)), '..');
const server = process.env.DEV_SERVER ?? 'http://localhost:8081';
const bundle =
  'platform=web&dev=true&hot=false&lazy=false&minify=false&transform.engine=hermes&transform.routerRoot=app&transform.reactCompiler=true';

/** Opens one sample of a component; without a name, the first. Close the browser when you are done. */
export async function openSample(component, sample = '', { width = 430, height = 932, ...options } = {}) {
  const file = readdirSync(join(home, 'app'), { recursive: true }).find(
    (path) => basename(path) === `${component}.sample.tsx`,
  );
  if (!file) throw new Error(`${component}.sample.tsx stands nowhere under app/`);
  mkdirSync(join(home, '.look'), { recursive: true });
  writeFileSync(
    join(home, '.look', `${component}.tsx`),
    `import { showSamples } from '../tests/samples/stage';\nimport samples from '../app/${file.replace(/\.tsx$/, '')}';\nshowSamples(samples);\n`,
  );
  const executablePath = execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
  const browser = await chromium.launch({ executablePath });
  const context = await browser.newContext({ viewport: { width, height }, hasTouch: true, ...options });
  const page = await context.newPage();
  page.on('pageerror', (error) => console.error(`page error: ${error.message}`));
  page.on('console', (message) => {
    if (message.type() === 'error') console.error(`console: ${message.text().slice(0, 500)}`);
  });
  await page.route(`${server}/look`, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<!doctype html><meta charset="utf-8"><style>html,body{height:100%;margin:0}body{overflow:hidden}#root{display:flex;height:100%;flex:1}</style><div id="root"></div><script src="/.look/${component}.bundle?${bundle}"></script>`,
    }),
  );
  await page.goto(`${server}/look#${encodeURIComponent(sample)}`);
  await page.waitForFunction(() => 'sampleNames' in globalThis, undefined, { timeout: 60_000 });
  await page.waitForTimeout(700);
  return { browser, page, names: await page.evaluate(() => globalThis.sampleNames) };
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const [component, size = '430x932', only] = process.argv.slice(2);
  const [width, height] = size.split('x').map(Number);
  const folder = join(tmpdir(), 'look');
  mkdirSync(folder, { recursive: true });
  const first = await openSample(component, only, { width, height });
  await first.browser.close();
  for (const name of only ? [only] : first.names) {
    const { browser, page } = await openSample(component, name, { width, height });
    const picture = join(folder, `${component}-${name.replace(/\W+/g, '-')}-${size}.png`);
    await page.screenshot({ path: picture });
    console.log(picture);
    await browser.close();
  }
}
