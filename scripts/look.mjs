// Pictures of the components: `npm run look`, or `npm run look Toast 360x640` for those of one at another size.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { tsImport } from 'tsx/esm/api';
import { findBrowser, home, run } from './setUp.mjs';

const [component = '', size = '430x932'] = process.argv.slice(2);
/**
 * `360x640` becomes 360 and 640; the text itself goes into the file names.
 */
const [width, height] = size.split('x').map(Number);
const folder = join(home, 'dist/look');
mkdirSync(folder, { recursive: true });

// Has to finish before the sandbox starts to serve `dist/samples`.
run('node', ['scripts/buildSamples.mjs']);
const { startSandbox } = await tsImport('../sandbox/sandbox.ts', import.meta.url);
const sandbox = await startSandbox({ app: 'dist/samples' });
const browser = await chromium.launch({ executablePath: findBrowser() });
const phone = await browser.newContext({ viewport: { width, height }, isMobile: true, hasTouch: true });
// 0 turns the time limit off, so a sample that never loads keeps the script waiting instead of
// failing it.
phone.setDefaultTimeout(0);

async function open(sample) {
  const page = await phone.newPage();
  page.on('pageerror', ({ message }) => console.error(`${sample}: ${message}`));
  await page.goto(`${sandbox.url}/#${encodeURIComponent(sample)}`);
  // The gallery's script sets this global; before that there are no names to read and no sample to
  // picture.
  await page.waitForFunction(() => 'sampleNames' in globalThis);
  return page;
}

async function picture(sample) {
  const page = await open(sample);
  await page.waitForTimeout(900);
  // `Toast/Looks` at the usual size becomes `Toast-Looks-430x932.png`. Names that differ only in
  // such signs would overwrite each other.
  const file = join(folder, `${sample.replace(/\W+/g, '-')}-${size}.png`);
  await page.screenshot({ path: file });
  await page.close();
  console.log(file);
}

const first = await open('');
const names = await first.evaluate(() => globalThis.sampleNames);
/**
 * The slash keeps `Toast` from also choosing a component whose name merely begins so. Without a
 * component, every sample is chosen.
 */
const chosen = names.filter((name) => !component || name.startsWith(`${component}/`));
// Four pages at a time: ten samples go as 4, 4 and 2, and each batch waits for its slowest.
for (let at = 0; at < chosen.length; at += 4) await Promise.all(chosen.slice(at, at + 4).map(picture));
await browser.close();
await sandbox.stop();
