// Holds the import directions: a room may use the rooms above it, never one below. Type-only imports are free.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

const app = join(dirname(fileURLToPath(import.meta.url)), '..', 'app');

/** From the ground up. `shell` and `localization` share a floor and may use each other. */
const floors = [
  ['platform', 'assets'],
  ['shell', 'localization'],
  ['services'],
  ['state'],
  ['components'],
  ['views'],
  ['screens'],
  ['root'],
];

function roomOf(path) {
  const [room, feature, part] = path.split('/');
  if (room !== 'features') return { floor: floors.findIndex((rooms) => rooms.includes(room)) };
  // What several features show stands between the kit and the screens.
  const name = part === 'components' ? 'views' : part;
  return { floor: floors.findIndex((rooms) => rooms.includes(name)), feature, part };
}

function problemOf(from, to) {
  const user = roomOf(from);
  const used = roomOf(to);
  if (used.floor < 0) return 'leads out of the known rooms';
  if (used.floor > user.floor) return 'goes to a room below its own';
  if (used.part === 'screens' && user.floor === used.floor && user.feature !== used.feature)
    return 'reaches into the private screens of another feature';
  return undefined;
}

const problems = [];
const seen = new Map();
for (const entry of readdirSync(app, { recursive: true, withFileTypes: true })) {
  const file = join(entry.parentPath, entry.name);
  const from = relative(app, file);
  // Imports name no ending, and many file systems take two names for one that differ in nothing but capitals.
  const name = from.replace(/\.tsx?$/, '');
  const twin = seen.get(name.toLowerCase());
  if (twin !== undefined && twin !== name) problems.push(`${from}: differs from ${twin} only in capitals`);
  seen.set(name.toLowerCase(), name);
  if (!entry.isFile() || !/\.tsx?$/.test(entry.name) || /\.test\.tsx?$/.test(entry.name)) continue;
  const source = readFileSync(file, 'utf8');
  const imports = source.matchAll(
    /(?:^|\n)\s*(?:import|export)\s+(?!type\b)(?:[\w*{][^'";]*?\sfrom\s+)?['"]([^'"]+)['"]|\b(?:import|require)\(\s*['"]([^'"]+)['"]/g,
  );
  for (const [, named, called] of imports) {
    const target = named ?? called;
    if (/sandbox\//.test(target)) problems.push(`${from}: the app never uses the sandbox (${target})`);
    const to = target.startsWith('#/')
      ? target.slice(2)
      : target.startsWith('.')
        ? relative(app, join(dirname(file), target))
        : undefined;
    if (to === undefined) continue;
    const problem = problemOf(from, to);
    if (problem) problems.push(`${from}: ${target} ${problem}`);
  }
}

if (problems.length > 0) {
  console.error(problems.join('\n'));
  process.exit(1);
}
