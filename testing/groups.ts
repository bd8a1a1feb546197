import { readdirSync, readFileSync } from 'node:fs';
import type { TestProjectConfiguration } from 'vitest/config';

/** Here, tests play whole careers, or load the game as a phone does. */
const WHOLE_GAMES = /^src\/(wiring|boot|core)\//;

/** Tests that replace modules or run for long. */
const ALONE = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => `src/${path.replaceAll('\\', '/')}`)
  .filter((path) => /\.test\.tsx?$/.test(path))
  .filter((path) => WHOLE_GAMES.test(path) || readFileSync(path, 'utf8').includes('vi.mock('));

/**
 * The rule tests in two groups, which `npm test` runs side by side. In the first one, each file gets modules of its own. In
 * the second one, all files share them and run one after another, which takes a quarter of the time.
 */
export const groups: TestProjectConfiguration[] = [
  {
    extends: true,
    test: {
      name: 'alone',
      include: [...ALONE, 'scripts/**/*.test.mjs'],
      // The journeys run at the same time.
      maxWorkers: '75%',
    },
  },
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
