/*
 * Checks the search for unused code on a game of two files, given as text. `unreached` starts at
 * `main.tsx` and lists what it can't get to; `forgotten` compares such a list with the entries
 * that are kept on purpose. Each row differs only in how the first file uses the second.
 */
import { expect, it } from 'vitest';
import { forgotten, unreached } from './unreached.mjs';

/**
 * `a` needs `b`, and `c` stands alone, so using `a` leaves only `c` over.
 */
const RULES = 'export const a = () => b; export const b = 1; export const c = 2;';

it.each([
  ['nothing', '', ['rules.ts']],
  ['a name, and what that needs', "import { a } from './rules'; a();", ['rules.ts: c']],
  ['a name under another', "import { c as d } from './rules'; d;", ['rules.ts: a', 'rules.ts: b']],
  [
    'only what a namespace is asked for',
    "import * as rules from './rules'; rules.b;",
    ['rules.ts: a', 'rules.ts: c'],
  ],
  ['all of a namespace that is handed on', "import * as rules from './rules'; play(rules);", []],
  ['what is fetched later', "play(async () => (await import('./rules')).c);", ['rules.ts: a', 'rules.ts: b']],
  ['what is found by its file', "const found = import.meta.glob('./**/rul*.ts', { eager: true });", []],
  ['a component', "import { c as C } from './rules'; play(<C a={1} />);", ['rules.ts: a', 'rules.ts: b']],
  [
    'a name that another thing has, too',
    "import { a } from './rules'; play({ c: 1 }.c, a);",
    ['rules.ts: c'],
  ],
])('a game that uses %s', (_, start, expected) => {
  const files = [
    { path: 'main.tsx', text: start },
    { path: 'rules.ts', text: RULES },
  ];
  // If nothing loads `rules.ts`, the file is named once instead of its three exports.
  expect(unreached(files, ['main.tsx'])).toEqual(expected);
});

it('knows what is kept, until the game calls it', () => {
  const clock = { path: 'core/clock.ts', text: 'export const setClock = 1; export const now = 2;' };
  const start = (text) => ({ path: 'main.tsx', text });
  const kept = { 'core/clock.ts: setClock': 'for tests' };
  expect(forgotten([start("import { now } from './core/clock'; now;"), clock], kept)).toEqual([]);
  // Both directions fail at once: `now` has lost its caller, and `setClock` has gained one while
  // it is still on the list.
  expect(forgotten([start("import { setClock } from './core/clock'; setClock;"), clock], kept)).toEqual([
    expect.stringContaining('core/clock.ts: now'),
    expect.stringContaining('core/clock.ts: setClock'),
  ]);
});
