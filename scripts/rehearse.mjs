import { readdirSync } from 'node:fs';
import { isFine } from './checks.mjs';
import { ensureInstalled } from './install.mjs';

/**
 * For whoever is about to release the game: fails if a translation is missing, plays the rule tests on days and in places
 * where dates go wrong, and new lives of ten years, and looks at every screen in every language. That takes too long for
 * `npm test`.
 */
const RULES = ['node_modules/vitest/vitest.mjs', 'run', '--reporter=minimal'];
const SCREENS = ['scripts/test.mjs', 'testing/journeys/screens.modules', '--reporter=dot'];

/** As far east and west as people live. */
const [EAST, WEST] = ['Pacific/Kiritimati', 'Pacific/Pago_Pago'];

/** Two at a time. In the far zones, it's another day in Greenwich. */
const MOMENTS = [
  [
    [EAST, '2028-02-29T09:00+14:00'],
    [WEST, '2026-12-31T21:00-11:00'],
  ],
  [
    [EAST, '2027-01-01T09:00+14:00'],
    [WEST, '2027-01-02T21:00-11:00'],
  ],
  // Summer time begins while the tests run. In Santiago, the day then has no midnight.
  [
    ['America/New_York', '2027-03-14T01:59:45-05:00'],
    ['America/Santiago', '2027-09-04T23:59:45-04:00'],
  ],
];

/** Each plays one life on every difficulty. */
const LIVES = ['UTC', EAST, WEST];

const LANGUAGES = readdirSync('src/i18n/texts').map((file) => file.replace('.json', ''));

ensureInstalled();
const failed = [];

await check('texts', ['scripts/texts.mjs', 'complete']);
for (const moments of MOMENTS) await Promise.all(moments.map(rulesOn));
for (const zone of LIVES) {
  const luck = Math.random().toString(36).slice(2, 6);
  await check(`LUCK=${luck} in ${zone}`, [...RULES, 'src/wiring/long-career'], { TZ: zone, LUCK: luck });
}
const first = String(Math.floor(Math.random() * 1e6));
await check(`thousands of lives on full phones, from ${first} on`, [...RULES, 'src/core/saving/never-lost'], {
  LIVES: '5000',
  FIRST: first,
});
for (const language of LANGUAGES) {
  await check(`every screen in ${language}`, SCREENS, { SCREENS_IN: language });
}

if (failed.length > 0) {
  console.error(`\nFailed: ${failed.join(', ')}`);
  process.exitCode = 1;
}

function rulesOn([zone, moment]) {
  const clock = {
    NODE_OPTIONS: '--import=./scripts/other-day.mjs',
    CORVANTA_CLOCK_AHEAD: String(Date.parse(moment) - Date.now()),
  };
  return check(`${moment} in ${zone}`, [...RULES, '--project=!*years'], { TZ: zone, ...clock });
}

async function check(name, command, env) {
  if (!(await isFine(name, command, { ...process.env, ...env }))) failed.push(name);
}
