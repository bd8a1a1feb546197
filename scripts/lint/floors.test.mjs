/*
 * Holds the folder rules of the source tree to small made-up files, each a path below `src` and a
 * text, so nothing is read from disk. `misplaced` judges the imports and the place of each file
 * and returns one message per fault. `tangled` needs the whole list of files, because it looks for
 * neighbouring folders that import each other. An empty list means that a rule is kept.
 */
import { expect, it } from 'vitest';
import { misplaced, tangled } from './floors.mjs';

const faultsOf = (path, text = '') => misplaced([{ path, text }]);

it.each([
  "import { Sheet } from '../shell/sheet';",
  "import type { Sheet } from '../shell/sheet';",
  "import '../shell/sheet.css';",
  "export * from '../shell/sheet';",
  "export type { Sheet } from '../shell/sheet';",
  "const open = () => import('../shell/sheet');",
  "let sheet: import('../shell/sheet').Sheet;",
])('what stands above is out of reach: %s', (line) => {
  expect(faultsOf('common/mail.ts', `\n${line}`)).toEqual([
    expect.stringMatching(/^src\/common\/mail\.ts:2: common\/ stands below shell\/sheet/),
  ]);
  expect(faultsOf('shell/frame.tsx', line)).toEqual([]);
  expect(faultsOf('world/charts.tsx', line)).toEqual([]);
});

it('only words are no import, and tests may use what lies beside the game', () => {
  expect(
    faultsOf('core/a.ts', "// import '../shell/a'\nexport const text = `import('../shell/a')`;"),
  ).toEqual([]);
  expect(faultsOf('core/images/a.test.ts', "import { career } from '../../../testing/careers';")).toEqual([]);
});

it.each(['../../testing/careers', './feature.looks', './feature.choices', './a.test'])(
  'the game is built without its tests: %s',
  (to) => {
    expect(faultsOf('life/a.ts', `import '${to}';`)).toHaveLength(1);
    // Files that are themselves left out of the game, such as `feature.choices.ts`, may import one
    // another.
    expect(faultsOf('life/feature.choices.ts', `import '${to}';`)).toEqual([]);
  },
);

it('a rule loads no screen', () => {
  const screen = { path: 'apps/chirp/feed.tsx', text: '' };
  const faults = (path, text) => misplaced([screen, { path, text }]);
  // A value import would load the screen with the rule, while a type import leaves nothing to
  // load.
  expect(faults('apps/chirp/post.ts', "import { Feed } from './feed';")).toHaveLength(1);
  expect(faults('apps/chirp/post.ts', "import type { Feed } from './feed';")).toEqual([]);
  expect(faults('apps/chirp/feature.ts', "import { Feed } from './feed';")).toEqual([]);
  expect(faults('apps/chirp/profile.tsx', "import { Feed } from './feed';")).toEqual([]);
});

it('a new folder asks for its place', () => {
  expect(faultsOf('garage/car.ts')).toHaveLength(1);
  // The importing side is reported too, although `core` itself has a place.
  expect(faultsOf('core/a.ts', "import '../garage/car';")).toHaveLength(1);
});

it('the style of a subsystem stands in a module', () => {
  expect(faultsOf('apps/chirp/feed.css')).toHaveLength(1);
  expect(faultsOf('apps/chirp/feed.module.css')).toEqual([]);
  expect(faultsOf('ui/theme.css')).toEqual([]);
});

it('folders beside each other keep an order', () => {
  const file = (path, to) => ({ path, text: to ? `import '${to}';` : '' });
  const song = file('music/catalog/song.ts', '../release/day');
  const day = file('music/release/album/day.ts', '../../catalog/album/find');
  const find = file('music/catalog/album/find.ts');
  // `song` points to `music/release/day`, which isn't in this list, so only release imports
  // catalog. Adding that file below closes the circle.
  expect(tangled([song, day, find])).toEqual([]);
  expect(tangled([song, file('music/release/day.ts'), day, find])).toEqual([
    expect.stringContaining('src/music/catalog and src/music/release import each other'),
  ]);
  // The same circle is accepted when one direction comes only from a test.
  expect(
    tangled([file('music/catalog/song.test.ts', '../release/day'), file('music/release/day.ts'), day, find]),
  ).toEqual([]);
});
