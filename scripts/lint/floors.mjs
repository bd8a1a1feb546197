import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { pathToFileURL } from 'node:url';
import { parseSync, Visitor } from 'vite';
import { forgotten } from './unreached.mjs';

/**
 * The folders of src/, top to bottom. A folder may import from those below it, never from those above, not even types.
 */
const FLOORS = [
  'wiring',
  'boot',
  'tools',
  'apps',
  'life',
  'business',
  'live',
  'career',
  'music',
  'world',
  'sim',
  'imaging',
  'shell',
  'ui',
  'common',
  'i18n',
  'data',
  'core',
  'platform',
];
const SUBSYSTEMS = FLOORS.slice(FLOORS.indexOf('tools'), FLOORS.indexOf('shell'));

const WAY_OUT = `
A folder may import only what stands below it: ${FLOORS.join(' > ')}.
What to do instead:
- open a screen by its name: open('showSongDetails', { id }), from core/page.ts; its feature.ts announces it
- let the others answer: export a moment made with steps() and fill it in wiring/
- move what both need down to the lower of them, or to common/, which knows no screen
Folders beside each other keep an order, too: what both need goes to the one that the other may import.`;

/** Returns one line for each import in these files of src/ that breaks the order of the floors. */
export function misplaced(files) {
  const screens = new Set(files.map(({ path }) => path).filter((path) => path.endsWith('.tsx')));
  return files.flatMap(({ path, text }) => {
    const floor = floorOf(path);
    if (floor === undefined) return [];
    if (!FLOORS.includes(floor)) return [`src/${path}: ${floor}/ has no place in the list of floors yet`];
    if (path.endsWith('.css')) {
      const isFine = floor === 'shell' || floor === 'ui' || path.endsWith('.module.css');
      return isFine ? [] : [`src/${path}: only a .module.css keeps its style from other subsystems`];
    }

    return importsOf(path, text).flatMap(({ to, line, isLoaded }) => {
      const here = `src/${path}:${line}:`;
      if (isForTests(to)) return isForTests(path) ? [] : [`${here} the game knows nothing of its tests`];
      if (isAbove(floorOf(to), floor, path)) return [`${here} ${floor}/ stands below ${to}`];
      // Otherwise each test of a rule, and each start of the game, would load all screens.
      if (isLoaded && screens.has(`${to}.tsx`) && isRule(path, floor)) {
        return [`${here} a rule knows no screen, such as ${to}.tsx`];
      }
      return [];
    });
  });
}

/**
 * Returns one line for each pair of neighbouring folders that import each other, because then neither can be read
 * without the other.
 */
export function tangled(files) {
  const known = new Set(files.map(({ path }) => path.replace(/\.tsx?$/, '')));
  const first = new Map();
  for (const { path, text } of files.filter(({ path }) => /\.tsx?$/.test(path) && !isForTests(path))) {
    for (const { to, line } of importsOf(path, text).filter(({ to }) => known.has(to))) {
      const [from, into] = neighbours(path, to);
      const arrow = `${from} > ${into}`;
      if (from !== into && !first.has(arrow))
        first.set(arrow, { back: `${into} > ${from}`, where: `${path}:${line}` });
    }
  }
  return [...first]
    .filter(([arrow, { back }]) => first.has(back) && arrow < back)
    .map(([arrow, { back, where }]) => {
      const [one, other] = arrow.split(' > ');
      return `src/${one} and src/${other} import each other: src/${where}, src/${first.get(back).where}`;
    });
}

/**
 * The two folders in which the paths of these files begin to differ. Both are the same if one of the files lies right
 * where the paths part.
 */
function neighbours(path, other) {
  const [one, two] = [path.split('/'), other.split('/')];
  const parting = one.findIndex((name, place) => name !== two[place]);
  if (parting >= one.length - 1 || parting >= two.length - 1) return ['', ''];
  return [one, two].map((names) => names.slice(0, parting + 1).join('/'));
}

/** Files directly in src/ belong to no floor, because they start the game. */
const floorOf = (path) => (path.includes('/') ? path.slice(0, path.indexOf('/')) : undefined);

/** Files in testing/, and the test files beside the features. */
const isForTests = (path) => /^\.\.\/testing\/|\.(test|looks|choices)(\.|$)/.test(path);

const isRule = (path, floor) => SUBSYSTEMS.includes(floor) && /(?<!feature|\.test)\.ts$/.test(path);

function isAbove(other, floor, path) {
  // A test may need the real order of the weekly steps.
  if (other === 'wiring' && path.includes('.test.')) return false;
  return FLOORS.indexOf(other) < FLOORS.indexOf(floor);
}

/**
 * Everything that a file imports, as paths below src/. Types and files that are fetched later don't count as loaded.
 */
function importsOf(path, text) {
  const found = [];
  const note =
    (isLoaded) =>
    ({ source, start, importKind, exportKind }) => {
      if (!source?.value?.startsWith('.')) return;
      const to = join(dirname(path), source.value);
      const line = text.slice(0, start).split('\n').length;
      found.push({ to, line, isLoaded: isLoaded && importKind !== 'type' && exportKind !== 'type' });
    };
  new Visitor({
    ImportDeclaration: note(true),
    ExportNamedDeclaration: note(true),
    ExportAllDeclaration: note(true),
    ImportExpression: note(false),
    TSImportType: note(false),
  }).visit(parseSync(path, text).program);
  return found;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const paths = readdirSync('src', { recursive: true }).map((path) => path.replaceAll('\\', '/'));
  const sources = paths.filter((path) => /\.(tsx?|css)$/.test(path));
  const files = sources.map((path) => ({ path, text: readFileSync(`src/${path}`, 'utf8') }));
  const faults = [...misplaced(files), ...tangled(files)];
  if (faults.length > 0) console.error([...faults, WAY_OUT].join('\n'));
  const uncalled = forgotten(files);
  if (uncalled.length > 0) console.error(uncalled.join('\n'));
  if (faults.length + uncalled.length > 0) process.exit(1);
}
