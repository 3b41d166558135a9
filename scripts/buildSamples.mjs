// One page that shows any sample of a component: http://…/#CustomButton/Looks.
import { mkdirSync, writeFileSync } from 'node:fs';
import { home, run } from './setUp.mjs';

/**
 * Absolute, so that the bundle and the page land in the same place wherever the script is started
 * from.
 */
const folder = `${home}/dist/samples`;
mkdirSync(folder, { recursive: true });
// `run` ends the process when the command fails, so the page below is written only for a finished
// bundle.
run('npx', [
  ...['expo', 'export:embed', '--entry-file', 'tests/samples/gallery.tsx'],
  ...['--platform', 'web', '--dev', 'false', '--minify', 'false'],
  ...['--bundle-output', `${folder}/gallery.js`, '--assets-dest', folder],
]);
const viewport = '<meta name="viewport" content="width=device-width,initial-scale=1">';
/**
 * The percentage height of `#root` needs a full height on `html` and `body` too.
 */
const style = 'html,body{height:100%;margin:0}body{overflow:hidden}#root{display:flex;height:100%;flex:1}';
writeFileSync(
  `${folder}/index.html`,
  `<!doctype html><html><head><meta charset="utf-8">${viewport}<style>${style}</style></head><body><div id="root"></div><script src="/gallery.js"></script></body></html>`,
);
