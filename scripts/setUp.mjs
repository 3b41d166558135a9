// Brings a fresh checkout to the point where the other scripts can run.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const home = join(dirname(fileURLToPath(import.meta.url)), '..');

/** The settings under which Expo's commands work without a network and without questions. */
export const quiet = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

export function run(command, args, env = {}) {
  const { status, error } = spawnSync(command, args, {
    cwd: home,
    stdio: 'inherit',
    env: { ...process.env, ...quiet, ...env },
  });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}

/** Installs the packages when the lock file is newer than what is installed. */
export function installPackages() {
  const installed = join(home, 'node_modules/.package-lock.json');
  const lock = join(home, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lock).mtimeMs) return;
  console.log('Installing packages…');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
}

function which(command) {
  const { status, stdout } = spawnSync('which', [command], { encoding: 'utf8' });
  return status === 0 ? stdout.trim() : undefined;
}

const isDebianRoot = () =>
  process.getuid?.() === 0 &&
  existsSync('/etc/os-release') &&
  /debian/i.test(readFileSync('/etc/os-release', 'utf8'));

const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** The test runner refuses to be loaded twice, so it is asked in a process of its own. */
function ownBrowser() {
  const question = "require('@playwright/test').chromium.executablePath()";
  return spawnSync('node', ['-p', question], { cwd: home, encoding: 'utf8' }).stdout.trim();
}

/** The browser for the tests: `CHROMIUM`, one that is installed, or the test runner's own, which it can fetch. */
export function findBrowser() {
  const known = () =>
    process.env.CHROMIUM ||
    ['chromium', 'chromium-browser', 'google-chrome'].map(which).find(Boolean) ||
    [MAC_CHROME, ownBrowser()].find(existsSync);
  if (!known()) {
    console.log('Installing a browser for the tests…');
    // Debian's package brings what a browser needs of the system; nobody but root can install that.
    if (isDebianRoot())
      run('sh', ['-c', 'apt-get update -qq && apt-get install -y -qq chromium >/dev/null'], {
        DEBIAN_FRONTEND: 'noninteractive',
      });
    else run('npx', ['playwright', 'install', 'chromium']);
  }
  return known();
}
