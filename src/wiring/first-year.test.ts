/*
 * Plays whole first years through `lifeOf` and then reads the result from the shared `state`. The
 * imports without names fill the lists of steps for a week, a new career, a load and a release,
 * which the simulated lives run through. One test covers five kinds of start, the other a label
 * contract that begins early.
 */
import { expect, test } from 'vitest';
import { lifeOf, prepareLives, type Start } from '../../testing/lives';
import { WEEKS_A_YEAR } from '../core/calendar';
import { isReleased } from '../core/record/is-it-out';
import { releaseWeekOf } from '../core/record/release';
import { state } from '../core/state';
import './week';
import './first-week';
import './load';
import './lost-songs';
import './release';

prepareLives();

/** A job has to pay for the first song, and there isn't one for everybody in the first weeks. */
const FIRST_SONG = 16;

test.each<Start>([
  ['easy', 'Street Rat', 'JP'],
  ['normal', 'Prodigy', 'US'],
  ['normal', 'Influencer', 'NG'],
  ['hard', 'Rich Kid', 'UK'],
  ['extreme', 'Street Rat', 'PL'],
])('who works, records and releases is heard in the first year: %s, %s, %s', async (...start) => {
  // The body is empty because the loop itself drives the year: the life moves on as the next week
  // is asked for.
  for await (const _week of lifeOf(WEEKS_A_YEAR, 'a', start));
  const singles = state.songs.filter((song) => isReleased(song) && !song.project);
  // Without any single, `Math.min()` gives `Infinity`, so a career that released nothing fails
  // here too.
  expect(Math.min(...singles.map(releaseWeekOf))).toBeLessThanOrEqual(FIRST_SONG);
  expect(singles.at(-1)!.streams).toBeGreaterThan(0);
});

test('who is signed early still has music out by the end of the year', async () => {
  for await (const week of lifeOf(WEEKS_A_YEAR, 'a', ['normal', 'Prodigy', 'US'])) {
    // The contract is put into the state between two weeks, while the life is under way.
    if (week === 8)
      Object.assign(state.label, { signed: true, name: 'Corner', tier: 1, albumsLeft: 2, relationship: 50 });
  }
  // Releases up to week 12 don't count, as they may have been prepared before the contract of week
  // 8.
  const since = state.songs.filter((song) => isReleased(song) && releaseWeekOf(song) > 12);
  expect(since.length).toBeGreaterThan(2);
});
