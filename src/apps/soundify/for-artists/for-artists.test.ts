/*
 * Checks the figures behind the pages for artists, from the audience and the trend curves to
 * albums, hidden works and the badge. Each test that needs a career puts one in place with
 * useCareer before it asks for figures, since those read the shared state. Many expected values
 * rest on Soundify taking two fifths of a song's streams.
 */
import { expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { CATALOGUE_TREND, SONG_TREND, trendOf, weeklyPlaysOf } from '../plays';
import { activeSince, audience, overview } from './overview-figures';
import { applyForBadge, toggleHidden } from './shown';
import { albumInDetail, albumList, standingOf } from './work-figures';

// Loyal fans are 15% of the fans, so 1,000 fans give 150, which is 5% of 3,000 listeners. With
// 10,000 fans the 1,500 outnumber the 1,000 listeners: the share stops at 100% and the others at
// 0, but the conversion may pass 100%.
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
  // Two fifths of 10,000 and 30,000 streams are 4,000 and 12,000, together 16,000. The weekly
  // 1,040 is 1,000 from the track plus 40 from the single.
  expect(overview()).toMatchObject({ plays: 16_000, weekly: 1_040, singles: 1, albums: 1 });
  expect(overview().trending.map(({ song }) => song)).toEqual([track, single]);

  toggleHidden('soundifyRemovedAlbums', album.id);
  expect(overview()).toMatchObject({ plays: 16_000, albums: 0 });
  // The hidden album adds nothing to the total, but its own figures stay as they were.
  expect(albumList()).toMatchObject({ shownPlays: 0, albums: [{ figures: { plays: 4_000, peak: 40 } }] });

  toggleHidden('soundifyRemovedSongs', single.id);
  expect(overview()).toMatchObject({ plays: 4_000, singles: 0 });
  // Rank and share still count the hidden single: 12,000 of 16,000 plays are 75%.
  expect(standingOf(single)).toEqual({ rank: 1, of: 2, share: 75 });
  toggleHidden('soundifyRemovedSongs', single.id);
  // Two songs at two weeks each put the start at week 46, counted back from week 50.
  expect([state.soundifyRemovedSongs, activeSince()]).toEqual([[], 46]);
});

// The number of points comes from the trend, twelve or eight, and the plays only scale them. The
// last point is not the given number: 10,000 plays end at 10,859.
it.each([
  [10_000, CATALOGUE_TREND, [2335, 2427, 2714, 3574, 3512, 4349, 5308, 5215, 6944, 7698, 8028, 10_859]],
  [1_000, CATALOGUE_TREND, [233, 243, 271, 357, 351, 435, 531, 521, 694, 770, 803, 1_086]],
  [1_000, SONG_TREND, [339, 414, 407, 482, 677, 758, 752, 980]],
  [0, SONG_TREND, [0, 0, 0, 0, 0, 0, 0, 0]],
])('%i plays a week draw a curve', (plays, trend, curve) => {
  expect(trendOf(plays, trend)).toEqual(curve);
});

it('takes two fifths of the week for itself', () => {
  expect(weeklyPlaysOf(song({ weeklyStreams: 13_000 }))).toBe(5_200);
});

// The guest's 50,000 streams give 20,000 plays and the player's own song 4,000, so 24,000 over two
// tracks. The album has no genre of its own, so that of its song stands in.
it('counts what can be heard on an album, whoever it belongs to, and shows an empty one', () => {
  const guest = { title: 'Guest', artist: 'Somebody', streams: 50_000, weeklyStreams: 0 };
  const album = project({ status: 'released', genre: '', labelTracks: [guest as never] });
  const track = song({ project: album.id, streams: 10_000, genre: 'Soul' });
  const empty = project({ status: 'released' });
  useCareer(career({ songs: [track], projects: [album, empty] }));
  expect(albumInDetail(album)).toMatchObject({
    tracks: 2,
    plays: 24_000,
    average: 12_000,
    genre: 'Soul',
    year: '—',
    topTrack: 'Guest',
  });
  expect(albumInDetail(empty)).toMatchObject({ tracks: 0, average: null, topTrack: '—', peak: null });
});

// Each edition counts just the song that belongs to it, so the total of 8,000 holds neither song
// twice.
it("counts a deluxe edition's new songs", () => {
  const album = project({ status: 'released' });
  const deluxe = project({ status: 'released', isDeluxe: true, parentId: album.id });
  const songs = [album, deluxe].map(({ id }) => song({ project: id, streams: 10_000 }));
  useCareer(career({ songs, projects: [deluxe, album] }));
  const figures = { figures: { tracks: 1, plays: 4_000 } };
  expect(albumList()).toMatchObject({ shownPlays: 8_000, albums: [figures, figures] });
  expect(albumInDetail(deluxe)).toMatchObject({ tracks: 1, plays: 4_000 });
});

// Two fifths of 1,249,999 streams fall just short of 500,000, and one stream more reaches it. The
// song is changed in place, so the test needs the career to hold that same object.
it('gives the badge from half a million streams on', () => {
  recordPage();
  const single = song({ streams: 1_249_999 });
  useCareer(career({ songs: [single] }));
  expect(applyForBadge).toThrow();
  single.streams += 1;
  applyForBadge();
  expect(state.soundifyVerified).toBe(true);
});
