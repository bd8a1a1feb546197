import { readdirSync, readFileSync } from 'node:fs';
import type { TestProjectConfiguration } from 'vitest/config';

/** Here, tests load the game as a phone does. */
const WHOLE_GAMES = /^src\/(wiring|boot|core)\//;

const TESTS = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => `src/${path.replaceAll('\\', '/')}`)
  .filter((path) => /\.test\.tsx?$/.test(path))
  .map((path) => ({ path, text: readFileSync(path, 'utf8') }));

const pathsOf = (tests: typeof TESTS): string[] => tests.map(({ path }) => path);

/** Whole careers. */
const LONG = pathsOf(TESTS.filter(({ path }) => /^src\/wiring\/(long-career|roads)\//.test(path)));

/** Tests that replace modules or travel. */
const ALONE = pathsOf(
  TESTS.filter(({ path, text }) => WHOLE_GAMES.test(path) || /vi\.mock\(|stubEnv\('TZ'/.test(text)),
);

/** The journeys run at the same time. */
const MOST = '75%';

/**
 * The rule tests in two groups, which `npm test` runs side by side. In those called "alone", each file gets modules of its
 * own. In the other one, all files share them and run one after another, which takes a quarter of the time.
 */
export const groups: TestProjectConfiguration[] = [
  {
    extends: true,
    test: {
      name: 'alone',
      include: [...ALONE, 'scripts/**/*.test.mjs'],
      exclude: LONG,
      // Only a process can change its time zone. And a thread that has built a style sheet can end all tests with it:
      // the builder's own threads may still call it.
      pool: 'forks',
      maxWorkers: MOST,
      // On Windows, Node finds the way home only to a zone that has been set.
      env: { TZ: Intl.DateTimeFormat().resolvedOptions().timeZone },
    },
  },
  { extends: true, test: { name: 'alone, for years', include: LONG, maxWorkers: MOST } },
  {
    extends: true,
    test: {
      name: 'together',
      include: ['{src,testing}/**/*.test.{ts,tsx}'],
      exclude: ALONE,
      isolate: false,
      maxWorkers: 1,
      sequence: { groupOrder: 1 },
    },
  },
];
