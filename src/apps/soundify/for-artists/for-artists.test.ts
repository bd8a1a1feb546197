import { expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { activeSince, audience, overview, streamTrend } from './overview-figures';
import { applyForBadge, toggleHidden } from './shown';
import { albumInDetail, albumList, standingOf } from './work-figures';

it.each([
  [10_000, 1_000, '100% 1500', '0% 0', '1000.0%'],
  [10_000, 0, '100% 1500', '0% 0', '0%'],
  [1_000, 3_000, '5% 150', '95% 2850', '33.3%'],
])('%i fans and %i listeners', (fans, listeners, loyal, others, conversion) => {
  useCareer(career({ fans, listeners }));
  const found = audience();
  const text = ({ people, percent }: typeof found.loyal) => `${percent}% ${people}`;
  expect([text(found.loyal), text(found.others), found.conversion]).toEqual([loyal, others, conversion]);
});

it('hides one work at a time: an album goes without its songs, and a hidden song still has its rank', () => {
  const album = project({ status: 'released', releaseDate: 'Mar 2024' });
  const track = song({ project: album.id, streams: 10_000, weeklyStreams: 2_500, peakRank: 40 });
  const single = song({ streams: 30_000, weeklyStreams: 100, peakRank: 999 });
  useCareer(career({ week: 50, songs: [track, single], projects: [album] }));
  expect(overview()).toMatchObject({ plays: 18_400, weekly: 1_196, singles: 1, albums: 1 });
  expect(overview().trending.map(({ song }) => song)).toEqual([track, single]);

  toggleHidden('soundifyRemovedAlbums', album.id);
  expect(overview()).toMatchObject({ plays: 18_400, albums: 0 });
  expect(albumList()).toMatchObject({ shownPlays: 0, albums: [{ figures: { plays: 4_600, peak: 40 } }] });

  toggleHidden('soundifyRemovedSongs', single.id);
  expect(overview()).toMatchObject({ plays: 4_600, singles: 0 });
  expect(standingOf(single)).toEqual({ rank: 1, of: 2, share: 75 });
  toggleHidden('soundifyRemovedSongs', single.id);
  expect([state.soundifyRemovedSongs, activeSince()]).toEqual([[], 46]);
});

it('draws this week as high as the figure above the curve, also when a campaign has added to it', () => {
  const soundifyWeeks = [3, 5].map((streams) => ({ week: streams, listeners: 0, streams }));
  useCareer(career({ soundifyWeeks }));
  expect(streamTrend(8)).toEqual([3, 8]);
  useCareer(career());
  expect(streamTrend(8)).toEqual([]);
});

it('counts what can be heard on an album, whoever it belongs to, and shows an empty one', () => {
  const guest = { title: 'Guest', artist: 'Somebody', streams: 50_000, weeklyStreams: 0 };
  const album = project({ status: 'released', genre: '', labelTracks: [guest as never] });
  const track = song({ project: album.id, streams: 10_000, genre: 'Soul' });
  const empty = project({ status: 'released' });
  useCareer(career({ songs: [track], projects: [album, empty] }));
  expect(albumInDetail(album)).toMatchObject({
    tracks: 2,
    plays: 27_600,
    average: 13_800,
    genre: 'Soul',
    year: '—',
    topTrack: 'Guest',
  });
  expect(albumInDetail(empty)).toMatchObject({ tracks: 0, average: null, topTrack: '—', peak: null });
});

it('plays the original album on a deluxe edition, too, and adds up each song once', () => {
  const album = project({ status: 'released' });
  const deluxe = project({ status: 'released', isDeluxe: true, parentId: album.id });
  const songs = [album, deluxe].map(({ id }) => song({ project: id, streams: 10_000 }));
  useCareer(career({ songs, projects: [deluxe, album] }));
  const figures = [{ figures: { tracks: 2, plays: 9_200 } }, { figures: { tracks: 1, plays: 4_600 } }];
  expect(albumList()).toMatchObject({ shownPlays: 9_200, albums: figures });
  expect(albumInDetail(deluxe)).toMatchObject({ tracks: 2, plays: 9_200 });
});

it('gives the badge from half a million streams on', () => {
  recordPage();
  const single = song({ streams: 1_086_956 });
  useCareer(career({ songs: [single] }));
  expect(applyForBadge).toThrow();
  single.streams += 1;
  applyForBadge();
  expect(state.soundifyVerified).toBe(true);
});
