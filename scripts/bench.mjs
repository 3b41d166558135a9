// `npm run bench`: ratios measured in one run, so that a noisy machine doesn't matter.
import { mkdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { tsImport } from 'tsx/esm/api';
import { findBrowser, installPackages, run } from './setUp.mjs';

// Comes before `findBrowser`, which asks the Playwright package in `node_modules` for its browser
// when no other is found.
installPackages();
const executablePath = findBrowser();
const { measureAll } = await tsImport('../tests/bench/figures.ts', import.meta.url);

/** A page with nothing but a text, bundled in the same way as the app. */
async function serveBlankApp() {
  mkdirSync('dist/blank', { recursive: true });
  const target = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  run('npx', [
    ...['expo', 'export:embed', '--entry-file', 'tests/bench/blank.tsx'],
    ...target,
    ...['--bundle-output', 'dist/blank/blank.js'],
  ]);
  // Read once and kept in memory, so a timed start of the blank page doesn't wait for the disk
  // here.
  const script = readFileSync('dist/blank/blank.js');
  const page = '<!doctype html><div id="root"></div><script src="/blank.js" defer></script>';
  const server = createServer((request, response) => {
    const isScript = request.url === '/blank.js';
    response
      .setHeader('content-type', isScript ? 'text/javascript' : 'text/html')
      .end(isScript ? script : page);
  });
  // Port 0 lets the system pick a free one, so the real port can be read only once the server
  // listens.
  await new Promise((resolve) => server.listen(0, resolve));
  return { address: `http://localhost:${server.address().port}`, stop: () => server.close() };
}

// The measurements serve `dist/web`, so the build has to be there before `measureAll` starts.
run('node', ['scripts/buildWeb.mjs']);
const blank = await serveBlankApp();
const figures = await measureAll(executablePath, blank.address);
blank.stop();
console.table(figures.map((figure) => ({ ...figure, value: Number(figure.value.toFixed(2)) })));
// Compares the unrounded values: 2.004 against a limit of 2 prints as 2 and still fails. A value
// equal to its limit passes, and NaN fails.
process.exit(figures.every(({ value, limit }) => value <= limit) ? 0 : 1);
