/*
 * Plays a career through a private full break with three different seeds and checks two things
 * each week: that the buzz keeps its value and that the review has no line about it, except lines
 * that say "buzz paused". The two imports without names are there for what they run when loaded.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { recordPage, useCareer } from '../../testing/careers';
import { richCareer } from '../../testing/showcase';
import { cvtConfirmCareerBreak } from '../career/evolution/breaks/break';
import { cvtEnsureCareerEvolution } from '../career/evolution/record';
import { seededChance, setChance } from '../core/chance';
import { state } from '../core/state';
import { weekSummary } from '../sim/week/end-of-week';
import { processNextWeek } from '../sim/week/play-week';
import type { WeeklyEventLog } from '../sim/week/week';
import { rebuildWorldFromPacks } from '../world/charts/build-world';
import { initChartData } from '../world/charts/seed';
import './week';
import './release';

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
});
// The source of chance is shared, so a seeded one would otherwise carry over into the next test.
afterEach(() => setChance(Math.random));

const textOf = ({ parts }: WeeklyEventLog[number]): string =>
  parts.map((part) => (typeof part === 'string' ? part : part.bold)).join('');

/** Plays a week and returns what its review tells. */
function live(): string[] {
  // A week that is refused must stop the test here. The loop below ends only when a played week
  // ends the break, so going on would repeat it forever.
  if (!processNextWeek()) throw new Error('The week was not played');
  return weekSummary.value!.events.map(textOf);
}

test('while the artist is away, the buzz stays as it was, and the review tells of none', () => {
  const told: string[] = [];
  for (const seed of [1, 2, 3]) {
    // The seed comes before the career and the world, so that whatever they draw is the same in
    // each run.
    setChance(seededChance(seed));
    useCareer(richCareer());
    rebuildWorldFromPacks();
    initChartData();
    live();
    cvtConfirmCareerBreak('full', 'private');
    // Read after the break is confirmed, so only changes during the break count, not those of the
    // ordinary week before it.
    const { buzz } = state;
    const evolution = cvtEnsureCareerEvolution();
    while (evolution.break.active) {
      const read = live();
      expect(state.buzz).toBe(buzz);
      // Collected over all seeds and compared at the end, so a failure shows every unwanted line
      // at once.
      told.push(...read.filter((line) => /buzz/i.test(line) && !line.includes('buzz paused')));
    }
  }
  expect(told).toEqual([]);
});
