/*
 * Checks what silence, a suspended account and a comeback do to an artist's audience and buzz, and
 * what counts as a sign of life. Most cases go through `suffer`, which replaces the career, runs
 * one week of `sufferSilence` and returns the log as plain text, while the changed numbers are
 * read from the shared state afterwards.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { startWeek } from './begin-week';
import { setNeighbours } from './neighbours';
import { ghostingLoss, sufferSilence } from './silence';
import { newWeek } from './week';

const WEEK = 300;

function suffer(fields: Partial<Career>, artistActivityThisWeek = false): string[] {
  useCareer(career({ week: WEEK, ...fields }));
  const week = { ...newWeek(), artistActivityThisWeek };
  sufferSilence(week);
  return week.weeklyEventsLog.map(({ parts }) => parts.join(''));
}

// Week 209 is the first that costs fans, at 0.3%, and the share reaches its limit of 3% ten weeks
// after 208. Twenty songs spare 80% of the loss: 0.003 * 0.2 = 0.0006.
test.each([
  [208, 0, 0],
  [209, 0, 0.003],
  [209, 20, 0.0006],
  [218, 0, 0.03],
  [400, 5, 0.024],
])('after %i silent weeks, with %i songs out, %d of the fans go in a week', (weeks, songs, loss) => {
  expect(ghostingLoss(weeks, songs)).toBeCloseTo(loss, 10);
});

test('fans who wait too long take followers with them, and in the end stop caring', () => {
  const audience = { fans: 10_000, instapicFollowers: 8_000, chirpFollowers: 1_000, cliptokFollowers: 20 };
  expect(suffer({ ...audience, ghostingWeeks: 259 })).toEqual([
    '📉 Lost 300 fans — post something to stop the bleed.',
    '⚠️ Fans are moving on. Next 2 releases will underperform.',
  ]);
  // Followers leave in proportion to the 300 lost fans: 150, 90 and 60. ClipTok has just 20 to
  // lose, so it stops at 0.
  expect(state).toMatchObject({
    fans: 9_700,
    instapicFollowers: 7_850,
    chirpFollowers: 910,
    cliptokFollowers: 0,
    ghostPenaltySongs: 2,
  });
  // The count goes on to 261, and the warning needs exactly 260, so it isn't repeated.
  expect(suffer({ ghostingWeeks: 260 })).toEqual([]);
});

// Each week since the suspension adds 0.5% of the fans to the weekly loss, up to four weeks: 50 of
// 10,000 after one week, 200 after four or five.
test.each<[what: string, suspension: Partial<Career>, fans: number]>([
  ['in the first week', { chirpBanWeek: WEEK - 1 }, 9_950],
  ['in the fourth and last week', { chirpBanWeek: WEEK - 4, chirpBanDuration: 4 }, 9_800],
  ['in the fifth week', { chirpBanWeek: WEEK - 5, chirpBanDuration: 6 }, 9_800],
  ['for good', { chirpBanWeek: WEEK - 1, chirpPermaBanned: true }, 10_000],
])('a Chirp account suspended %s', (_what, suspension, fans) => {
  const lines = suffer({ chirpBanned: true, fans: 10_000, chirpFollowers: 1_000, ...suspension });
  expect([state.fans, state.chirpFollowers]).toEqual([fans, fans < 10_000 ? 960 : 1_000]);
  expect(lines).toHaveLength(fans < 10_000 ? 1 : 0);
});

test('a sign of life turns what people have said into buzz', () => {
  // The silent week leaves the hype pool untouched. Activity later pays half of it, 50, plus the
  // fixed comeback bonus of 800.
  expect(suffer({ hypePool: 100, ghostingWeeks: 30 })).toEqual([]);
  expect([state.buzz, state.ghostingWeeks]).toEqual([0, 31]);
  const lines = suffer({ hypePool: 100, ghostingWeeks: 30, _activeThisWeek: true }, true);
  expect(lines).toEqual(['🔥 Comeback Hype! +850 Buzz!']);
  expect(state).toMatchObject({ buzz: 850, hypePool: 0, ghostingWeeks: 0, _activeThisWeek: false });
});

test.each<[what: string, fields: Partial<Career>, isAlive: boolean]>([
  ['nothing', { songs: [song({ releasedWeek: WEEK - 1 }), song({ status: 'unreleased' })] }, false],
  ['a new song', { songs: [song({ releasedWeek: WEEK })] }, false],
  ['what the player did', { _activeThisWeek: true }, true],
])('%s is a sign of life', (_what, fields, isAlive) => {
  setNeighbours({});
  useCareer(career({ week: WEEK, ...fields }));
  const week = newWeek();
  startWeek(week);
  expect(week.artistActivityThisWeek).toBe(isAlive);
});
