import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { pathToFileURL } from 'node:url';
import { parseSync, Visitor } from 'vite';

/** The folders of src/, top to bottom. A folder may import what stands below it, never above: types neither. */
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

/** Their style may be seen everywhere; the others' only where it is asked for. */
const SHARED_STYLE = ['shell', 'ui'];

const WAY_OUT = `
A folder may import only what stands below it: ${FLOORS.join(' > ')}.
What to do instead:
- open a screen by its name: open('showSongDetails', { id }), from core/page.ts
- let the others answer: export a moment made with steps() and fill it in wiring/
- move what both need down to the lower of them, or to common/, which knows no screen`;

/** What is wrong with these files of src/, a line each. */
export function misplaced(files) {
  return files.flatMap(({ path, text }) => {
    const floor = floorOf(path);
    if (floor === undefined) return [];
    if (!FLOORS.includes(floor)) return [`src/${path}: ${floor}/ has no place in the list of floors yet`];
    if (path.endsWith('.css')) {
      const isFine = SHARED_STYLE.includes(floor) || path.endsWith('.module.css');
      return isFine ? [] : [`src/${path}: call it .module.css, so that its style reaches no other subsystem`];
    }
    return importsOf(path, text)
      .filter(({ to }) => isAbove(floorOf(to), floor, path))
      .map(({ to, line }) => `src/${path}:${line}: ${floor}/ stands below ${to}`);
  });
}

/** Files that lie in src/ itself belong to no floor: they start the game. */
const floorOf = (path) => (path.includes('/') ? path.slice(0, path.indexOf('/')) : undefined);

function isAbove(other, floor, path) {
  // A test may need the real order of things.
  if (other === 'wiring' && path.includes('.test.')) return false;
  return FLOORS.indexOf(other) < FLOORS.indexOf(floor);
}

/** Whatever a file takes from others, as paths below src/: for good, for later, or only a type. */
function importsOf(path, text) {
  const found = [];
  const note = ({ source, start }) => {
    if (!source?.value?.startsWith('.')) return;
    const to = join(dirname(path), source.value);
    if (!to.startsWith('..')) found.push({ to, line: text.slice(0, start).split('\n').length });
  };
  new Visitor({
    ImportDeclaration: note,
    ExportNamedDeclaration: note,
    ExportAllDeclaration: note,
    ImportExpression: note,
    TSImportType: note,
  }).visit(parseSync(path, text).program);
  return found;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const paths = readdirSync('src', { recursive: true }).map((path) => path.replaceAll('\\', '/'));
  const sources = paths.filter((path) => /\.(tsx?|css)$/.test(path));
  const faults = misplaced(sources.map((path) => ({ path, text: readFileSync(`src/${path}`, 'utf8') })));
  if (faults.length > 0) {
    console.error([...faults, WAY_OUT].join('\n'));
    process.exit(1);
  }
}
