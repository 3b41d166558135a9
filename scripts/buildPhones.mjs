// The phones' bundles for the journeys of `tests/phone`. Node can't run the bytecode that a phone gets.
import { installPackages, run } from './setUp.mjs';

installPackages();
run(
  'npx',
  [
    ...['expo', 'export', '--platform', 'android', '--platform', 'ios'],
    ...['--no-bytecode', '--no-minify', '--output-dir', 'dist/phones'],
  ],
  { CI: '1', EXPO_OVERRIDE_METRO_CONFIG: 'tests/phone/metro.config.js' },
);
