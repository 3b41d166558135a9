// The browser build that the browser tests and the benchmarks use. Its addresses come from the page that serves it.
import { run } from './setUp.mjs';

run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'], { CI: '1' });
