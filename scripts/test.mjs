// Everything that must hold before a change lands: `npm test`. Words behind `--` go to the browser tests.
import { installPackages, run } from './setUp.mjs';

installPackages();

run('npx', ['biome', 'ci', '.']);
run('node', ['scripts/checkRooms.mjs']);
run('npx', ['tsc', '--noEmit']);
run('npx', ['jest']);
run('node', ['scripts/buildWeb.mjs']);
run('node', ['scripts/buildSamples.mjs']);
run('npx', ['playwright', 'test', ...process.argv.slice(2)]);
