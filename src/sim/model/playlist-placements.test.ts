/*
 * Checks how a playlist placement raises a song's streams, fades, and ends. Placing a song fixes
 * the boost and its length, playing a week uses one week up, and a review can drop the song
 * earlier. All of this depends on the week in the shared state, so each test starts from a fresh
 * career.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../data/soundify-playlists.data';
import { placeOn, playFromPlaylists, playlistLift, reviewPlacements } from './playlist-placements';

const WEEK = 30;
beforeEach(() => {
  useCareer(career({ week: WEEK }));
});

const list = (id: string) => SOUNDIFY_PLAYLISTS.find((playlist) => playlist.id === id)!;

// The boost is 7% of the streams heard plus 100 per point of difficulty: for "pop", 700 + 7,000 =
// 7,700. "friday" falls back on the debut streams, "radar" meets the cap of 300,000, and "rising"
// shows the lowest baseline, 1,000.
it.each([
  ['pop', { weeklyStreams: 10_000 }, 7_700, 8, 10_000],
  ['friday', { weeklyStreams: 0, debutStreams: 40_000, releasedWeek: WEEK }, 10_300, 2, 40_000],
  ['rising', {}, 4_000, 8, 1_000],
  ['radar', { weeklyStreams: 1e9, releasedWeek: WEEK }, 300_000, 4, 1e9],
])('%s lifts a song with %j by %i a week for %i weeks', (id, fields, boost, weeks, baseline) => {
  expect(placeOn(list(id), song(fields))).toMatchObject({
    addedWeek: WEEK,
    boostWeekly: boost,
    boostWeeksLeft: weeks,
    boostWeeksTotal: weeks,
    baselineWeekly: baseline,
    pendingRelease: false,
  });
});

it('brings less with every week and ends; looking at it uses nothing up', () => {
  const single = song({ releasedWeek: WEEK });
  placeOn(list('friday'), single);
  expect(playlistLift(single)).toBe(7_500);
  expect([1, 2, 3].map(() => playFromPlaylists(single))).toEqual([7_500, 6_750, 0]);

  // Without placements, the single figure fades as if it had begun with eight weeks. Two left
  // means six used: 1,000 × 0.9^6 gives 531, then 478.
  const older = song({ playlistBoostWeekly: 1_000, playlistBoostWeeksLeft: 2 });
  expect([1, 2, 3].map(() => playFromPlaylists(older))).toEqual([531, 478, 0]);
  expect(older.playlistBoostWeekly).toBe(0);
});

// A song can outgrow a new music playlist before its boost runs out. On "friday" the last age is
// one week, so a song placed at that age plays once and the next review drops it.
it.each([
  ['friday', 1, 2, 1],
  ['radar', 0, 4, 4],
  ['radar', 4, 4, 1],
  ['pop', 3, 8, 8],
])(
  '%s promises a song that is %i weeks old %i weeks and lifts it as long as it stays',
  (id, age, promised, lifted) => {
    const single = song({ releasedWeek: WEEK - age, weeklyStreams: 10_000 });
    expect(placeOn(list(id), single).boostWeeksTotal).toBe(promised);
    let weeks = 0;
    while (playFromPlaylists(single) > 0) {
      weeks += 1;
      state.week += 1;
      reviewPlacements(single);
    }
    expect(weeks).toBe(lifted);
  },
);

it('shares what an older song has left among its playlists when a new one comes', () => {
  const older = song({ playlists: ['hits', 'soul'], playlistBoostWeekly: 9_000, playlistBoostWeeksLeft: 5 });
  placeOn(list('late'), older);
  // Each of the two older playlists gets half of 9,000 and keeps the five weeks left. Three of
  // eight weeks count as used, so only these two shares are faded in the sum below.
  const part = { boostWeekly: 4_500, boostWeeksLeft: 5, boostWeeksTotal: 8 };
  expect(older.playlistPlacements).toMatchObject({ hits: part, soul: part, late: { boostWeekly: 4_500 } });
  expect(playlistLift(older)).toBe(Math.floor(9_000 * 0.9 ** 3 + 4_500));
});

it('waits for a song that is not out, and lets go of one that is no news any more', () => {
  const coming = song({ status: 'scheduled', releasedWeek: WEEK + 9 });
  placeOn(list('friday'), coming);
  expect([reviewPlacements(coming), playlistLift(coming)]).toEqual([[], 0]);
  // The first review after the release clears the pending mark and leaves both boost weeks unused.
  Object.assign(coming, { status: 'released', releasedWeek: WEEK });
  expect(reviewPlacements(coming)).toEqual([]);
  expect(coming.playlistPlacements.friday).toMatchObject({ pendingRelease: false, boostWeeksLeft: 2 });
  coming.releasedWeek = WEEK - 2;
  expect(reviewPlacements(coming)).toEqual(['friday']);
  expect([coming.playlists, coming.playlistPlacements, playlistLift(coming)]).toEqual([[], {}, 0]);
});
