// Brings a fresh checkout to the point where the other scripts can run.
import { execFileSync, spawnSync } from 'node:child_process';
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

/** The browser for the tests: `CHROMIUM`, one on the PATH, or on Debian as root a newly installed one. */
export function findBrowser() {
  const known = () =>
    process.env.CHROMIUM || which('chromium') || which('chromium-browser') || which('google-chrome');
  if (!known() && isDebianRoot()) {
    console.log('Installing Chromium…');
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    execFileSync('apt-get', ['install', '-y', '-qq', 'chromium'], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const browser = known();
  if (!browser) {
    console.error('The browser tests need Chromium: install it, or name its file in CHROMIUM.');
    process.exit(1);
  }
  return browser;
}
