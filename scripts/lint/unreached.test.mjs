import { readFileSync } from 'node:fs';
import { expect, it, test } from 'vitest';
import { unreached } from './unreached.mjs';

/**
 * What nothing in the game calls or loads, and why it is kept. Whoever builds what it waits for takes it off the list.
 * What is new here is either forgotten somewhere (a weekly step in `wiring/week.ts`, a button on a screen) or too much.
 */
const EXCEPTIONS = {
  'core/chance.ts: setChance': 'for tests',
  'core/clock.ts: setClock': 'for tests',
  'ui/gallery.tsx': 'a page for developers',
  'core/page.ts: pickImages': 'waits for Instapic',
  'data/buzz-ranks.ts': 'waits for Webpedia',
  'data/sample-clips.ts': 'waits for ClipTok',
  'i18n/english.data.ts': 'waits for the other languages',
  'i18n/languages.ts': 'waits for the other languages',
  'apps/imusic/song-facts.ts': 'waits for iMusic',
  'apps/pulse/playlists.data.ts': 'waits for Pulse',
  'apps/ratecritic/verdicts.data.ts': 'waits for RateCritic',
  'life/events/active-event.ts': 'waits for the social calendar',
  'life/jail/law.data.ts': 'waits for the courts',
  'music/promotion/campaigns/clip-gain.ts': 'waits for ClipTok',
  'music/promotion/rollout/album-teaser.ts': 'waits for ClipTok and VidTube',
  'tools/god-mode/a-list-feature.ts': 'waits for the member tools',
  'tools/god-mode/force-hit-range.ts': 'waits for the member tools',
  'world/charts/country-charts.ts: addSongRegionalWeeklyStreams': 'waits for ClipTok',
};

test('the game calls whatever it has', () => {
  const paths = Object.keys(import.meta.glob(['../../src/**/*.{ts,tsx}', '!**/*.{test,looks,d}.*']));
  const files = paths.map((path) => ({
    path: path.replace('../../src/', ''),
    text: readFileSync(new URL(path, import.meta.url), 'utf8'),
  }));
  expect(files.length).toBeGreaterThan(1_000);
  expect(unreached(files, ['main.tsx']).sort()).toEqual(Object.keys(EXCEPTIONS).sort());
});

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
  expect(unreached(files, ['main.tsx'])).toEqual(expected);
});
