import { expect, test } from 'vitest';
import { lifeOf, prepareLives } from '../../testing/lives';
import { ROADS } from '../../testing/roads';
import { currentLevel } from '../career/levels/level-up';
import { WEEKS_A_YEAR } from '../core/calendar';
import type { Difficulty } from '../core/record/identity';

prepareLives();

const TEN_YEARS = 10 * WEEKS_A_YEAR;
/** From there on a career may take its time. */
const FAMOUS = 10;

/** The most weeks in a row on one level below the tenth. */
async function longestStand(road: keyof typeof ROADS, difficulty: Difficulty): Promise<number> {
  let [since, level, longest] = [1, 1, 0];
  for await (const week of lifeOf(TEN_YEARS, 'a', [difficulty, 'Prodigy', 'US'], ROADS[road])) {
    const { level: now } = currentLevel();
    if (now !== level) [since, level] = [week, now];
    if (now >= FAMOUS) break;
    longest = Math.max(longest, week - since);
  }
  return longest;
}

/** A change to the balance shows here at once. */
test.concurrent
