import { readdirSync, readFileSync } from 'node:fs';
import type { TestProjectConfiguration } from 'vitest/config';

/** Here, tests load the game as a phone does. */
const WHOLE_GAMES = /^src\/(wiring|boot|core)\//;

const TESTS = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => `src/${path.replaceAll('\\', '/')}`)
  .filter((path) => /\.test\.tsx?$/.test(path))
  .map((path) => ({ path, text: readFileSync(path, 'utf8') }));

const pathsOf = (tests: typeof TESTS): string[] => tests.map(({ path }) => path);

/** Tests that travel. Only a process of its own can change its time zone: a thread keeps the one it has. */
const TRAVELLING = pathsOf(TESTS.filter(({ text }) => text.includes("stubEnv('TZ'")));

/** Whole careers. */
const LONG = pathsOf(TESTS.filter(({ path }) => /^src\/wiring\/(long-career|roads)\//.test(path)));

/** Tests that replace modules. */
const ALONE = pathsOf(TESTS.filter(({ path, text }) => WHOLE_GAMES.test(path) || text.includes('vi.mock(')));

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
      exclude: [...TRAVELLING, ...LONG],
      maxWorkers: MOST,
    },
  },
  { extends: true, test: { name: 'alone, for years', include: LONG, maxWorkers: MOST } },
  {
    extends: true,
    test: {
      name: 'alone, travelling',
      include: TRAVELLING,
      pool: 'forks',
      maxWorkers: MOST,
      // On Windows, Node finds the way home only to a zone that has been set.
      env: { TZ: Intl.DateTimeFormat().resolvedOptions().timeZone },
    },
  },
  {
    extends: true,
    test: {
      name: 'together',
      include: ['{src,testing}/**/*.test.{ts,tsx}'],
      exclude: [...ALONE, ...TRAVELLING],
      isolate: false,
      maxWorkers: 1,
      sequence: { groupOrder: 1 },
    },
  },
];
