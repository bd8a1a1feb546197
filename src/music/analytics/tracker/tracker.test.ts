/*
 * Checks the figures of the tracker, how they are printed, the stored design and the contrast of
 * accent colours. Each test fills the shared game state with its own album and songs, after a
 * fresh career and an empty storage have been set up.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { gameDay } from '../../../core/calendar';
import { noStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { grouped, inPercent, signed } from '../../../imaging/cards/album-tracker';
import { contrast, legible } from '../../../imaging/cards/legible';
import { albumTracker, trackTable } from './album-tracker';
import { changeDesign, trackerDesign } from './design';

beforeEach(() => {
  useCareer(career({ week: 20, date: gameDay(2031, 2, 15) }));
  // A new map for every test, so no design leaks from one into the next. A missing key gives null,
  // as in a browser.
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
  });
});

test('daily figures are a seventh, but the total stays; planned songs are not in the picture', () => {
  const album = project({ status: 'released' });
  // 13 / 7 is cut down to 1 and 28 / 7 is 4, which makes the change -3, or -75%. Rounding would
  // have given 2 instead of 1.
  const track = { project: album.id, weeklyStreams: 13, prevWeeklyStreams: 28, streams: 900 };
  state.projects = [album];
  state.songs = [
    song({ ...track, collabArtist: { name: 'Cleo' } }),
    song({ project: album.id, status: 'scheduled', releasedWeek: 30, releaseDate: 'Jun 2031' }),
  ];
  expect(albumTracker(album, { platform: 'total', period: 'daily' })).toMatchObject({
    when: 'Mar. wk3 · 2031',
    tracks: [{ line: 'ft. Cleo', now: 1, change: -3, percent: -75, lifetime: 900 }],
    sum: { now: 1, change: -3, percent: -75, lifetime: 900 },
  });
});

test('the table divides the streams of the week only once', () => {
  const album = project({ status: 'released' });
  state.projects = [album];
  state.songs = [1, 2, 3].map((id) => song({ id, project: album.id, weeklyStreams: 13 }));
  const { tracks, sum } = trackTable(album);
  // The sum is divided after adding: 39 / 7 gives 5, while adding the rounded tracks would give
  // only 3.
  expect([tracks.map(({ now }) => now), sum.now]).toEqual([[1, 1, 1], 5]);
});

test('one service gets its part of every figure', () => {
  const album = project({ status: 'released' });
  // Tidal's part is 250 of 1000, a quarter. The YouTube streams stay out of the whole, otherwise
  // it would be 250 of 10 000.
  const platStreams = { ...noStreams(), spotify: 750, tidal: 250, youtube: 9_000 };
  state.projects = [album];
  state.songs = [
    song({ project: album.id, weeklyStreams: 100, prevWeeklyStreams: 0, streams: 1_000, platStreams }),
  ];
  const { platform, tracks } = albumTracker(album, { platform: 'tidal', period: 'weekly' });
  expect(platform).toBe('Tixdal');
  // With no streams the week before there is nothing to compare with, so percent is null and not
  // infinite.
  expect(tracks).toMatchObject([{ now: 25, change: 25, percent: null, lifetime: 250 }]);
});

test('figures are printed as charts do', () => {
  expect([1_500_000, 0, -12].map(grouped)).toEqual(['1 500 000', '0', '-12']);
  // A signed figure has a true minus sign, while a grouped one keeps the hyphen.
  expect([1_234, 0, -1_234].map(signed)).toEqual(['+1 234', '+0', '−1 234']);
  // The sign comes from the value before rounding, so -0.004 still prints a minus in front of
  // zero.
  expect([12.5, -0.004, null].map(inPercent)).toEqual(['+12,50%', '−0,00%', '—']);
});

test('a stored design is always complete, and only colours come into the picture', () => {
  localStorage.setItem(
    'cvt_album_report_prefs_v2',
    JSON.stringify({ theme: 'toString', accent: 'url(x)', platform: 'youtube', zoom: 90, later: 1 }),
  );
  // 'toString' is inherited by every object, so only a check for own keys turns it down as a
  // theme. The zoom of 90 is limited to 2, and the missing period and cover get their defaults.
  expect(trackerDesign()).toEqual({
    theme: 'black',
    accent: '#f9c8cd',
    period: 'weekly',
    platform: 'total',
    cover: true,
    zoom: 2,
  });
  changeDesign({ theme: 'paper', zoom: 0.65 });
  expect(trackerDesign()).toMatchObject({ theme: 'paper', zoom: 0.65 });
  // A field this code doesn't know outlives a change, because the stored object is spread first
  // when writing.
  expect(localStorage.getItem('cvt_album_report_prefs_v2')).toContain('"later":1');
});

test.each(['#f9c8cd', '#ffffff', '#000000', '#101080'])(
  'the accent %s can be read on any ground',
  (accent) => {
    for (const ground of ['#0a0a0a', '#f6f2ea', '#ffffff']) {
      expect(contrast(legible(accent, ground), ground)).toBeGreaterThanOrEqual(3);
    }
  },
);
