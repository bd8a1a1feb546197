/*
 * Holds down the rules of the focus track and of the pitches that a song remembers: how long a
 * focus binds the album, what it adds in a week, and which songs gain nothing. `withAlbum` puts a
 * small career in week 10 into the shared `state`; the tests then move `state.week` by hand and
 * read the results from the album, the songs or the recorded toasts.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { weighWeek } from '../../../sim/week/begin-week';
import { playSongs } from '../../../sim/week/song-streams';
import { newWeek } from '../../../sim/week/week';
import { cvtPitchSpecificAlbumTrack } from '../radio/pitch';
import { cvtProcessFocusTracks, cvtSetAlbumFocus, focusOf } from './focus';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});
// Chance is shared by the whole module, so the test that fixes it at 0.5 would otherwise decide
// the later ones too.
afterEach(() => setChance(Math.random));

/** A released album with two songs. */
function withAlbum(artist: Partial<Career> = {}) {
  const album = project({ id: 7, status: 'released' });
  const songs = [song({ id: 1, project: 7, quality: 80 }), song({ id: 2, project: 7, quality: 0 })];
  // Fans and buzz are 0, so that a lift rests on the song alone unless a test says otherwise.
  // `artist` is spread last and can replace any of these values.
  useCareer(career({ week: 10, fans: 0, buzz: 0, projects: [album], songs, ...artist }));
  return album;
}

test('a song leads for two weeks before another can', () => {
  const album = withAlbum();
  // A week without a `focusTrackId` must not bind the album: the first choice goes through
  // although the set week is the current one.
  album.focusTrackSetWeek = 10;
  cvtSetAlbumFocus(7, 1);
  expect(() => cvtSetAlbumFocus(7, 2)).toThrow('Keep the current focus for 2 more game weeks.');
  state.week = 11;
  expect(() => cvtSetAlbumFocus(7, 2)).toThrow('Keep the current focus for 1 more game week.');
  state.week = 12;
  cvtSetAlbumFocus(7, 2);
  // Choosing the same track again gives only a toast. It adds nothing to the history and does not
  // start the two weeks anew.
  cvtSetAlbumFocus(7, 2);
  expect(album).toMatchObject({ focusTrackId: 2, focusTrackSetWeek: 12 });
  expect(album.focusTrackHistory!.map(({ songId, week }) => [songId, week])).toEqual([
    [1, 10],
    [2, 12],
  ]);
  expect(page.toasts.map(({ title }) => title)).toEqual([
    'Focus Track Set',
    'Focus Track Set',
    'Focus Track',
  ]);
});

// The first row is the least a lift can start from here: quality 0 with no fans and no buzz still
// brings 850 streams and 3 spins.
test.each([
  [2, {}, 850, 3],
  [1, { buzz: 990, fans: 10_000 }, 6_490, 7],
])('song %i is lifted once in a week', (id, artist, streams, spins) => {
  const album = withAlbum(artist);
  cvtSetAlbumFocus(7, id);
  cvtProcessFocusTracks();
  // The second call in the same week must add nothing. Only after the week has moved on does the
  // sum double, from 850 to 1,700 in the first row.
  cvtProcessFocusTracks();
  const lifted = { streams, weeklyStreams: streams, focusTrackStreams: streams, radioSpins: spins };
  expect(state.songs[id - 1]).toMatchObject(lifted);
  expect(album.focusCampaignStreams).toBe(streams);
  state.week += 1;
  cvtProcessFocusTracks();
  expect(album.focusCampaignStreams).toBe(2 * streams);
});

test('what the week that ends has lifted is seen to fall', () => {
  withAlbum({ week: 100 });
  const [single] = state.songs;
  // Eighty weeks after its release and at 200 streams a week, the song is far below the 4,000
  // expected further down, so the rise must come from the focus.
  Object.assign(single!, { releasedWeek: 20, weeklyStreams: 200, streams: 40_000 });
  setChance(() => 0.5);
  cvtSetAlbumFocus(7, 1);
  // Comes before the week is played: the lift has to be in `weeklyStreams` by the time `playSongs`
  // keeps that figure as the previous week's.
  cvtProcessFocusTracks();
  const { weeklyStreams } = single!;
  const week = newWeek();
  weighWeek(week);
  playSongs(week);
  expect(weeklyStreams).toBeGreaterThan(4_000);
  expect(single).toMatchObject({ prevWeeklyStreams: weeklyStreams });
  expect(single!.weeklyStreams).toBeLessThan(weeklyStreams);
});

test.each(['unreleased', 'delisted'] as const)(
  'an %s song can lead, but only other albums gain',
  (status) => {
    const album = withAlbum();
    const other = project({ id: 8, focusTrackId: 3 });
    state.projects.push(other);
    // The focus of the second album is this released song. Its gain proves that the processing
    // ran, so the two `false` values mean that songs 1 and 2 were passed over.
    state.songs.push(song({ id: 3, project: 8 }));
    state.songs[0]!.status = status;
    cvtSetAlbumFocus(7, 1);
    expect(focusOf(album)).toBe(state.songs[0]);
    // The lock holds even though the leading song brings nothing.
    expect(() => cvtSetAlbumFocus(7, 2)).toThrow('Keep the current focus');
    cvtProcessFocusTracks();
    expect(state.songs.map(({ streams }) => streams > 0)).toEqual([false, false, true]);
    // The album was released in the same week.
    expect(album._lastFocusProcessedWeek).toBeUndefined();
  },
);

// The three calls together take 50, from 60 down to 10, and leave a single entry, just as one
// accepted local pitch would. A pitch that comes to nothing does not throw, or the test would end
// there.
test('only a pitch that a station has taken is remembered', () => {
  withAlbum({ cash: 60 });
  cvtPitchSpecificAlbumTrack('college', 1);
  cvtPitchSpecificAlbumTrack('local', 1);
  cvtPitchSpecificAlbumTrack('local', 1);
  expect(state.songs[0]!.radioPitchHistory).toEqual([
    { station: 'Local FM', stationId: 'local', week: 10, projectId: 7 },
  ]);
  expect(state.cash).toBe(10);
});
