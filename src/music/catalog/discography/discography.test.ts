/*
 * Pins how songs and projects turn into eras, discography sections, health labels, vault lists and
 * chart bars. The tests of lists write straight into the shared state and then call functions that
 * read it, so the career has to be in place first and the songs before the expectations. Many
 * fixtures sit right at a limit or are stored out of order, so that a wrong comparison or a
 * missing sort shows up.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { barsOf } from './bar-chart';
import { collaborations, discography, eraOf, partnersOf } from './discography';
import { healthOf, VAULT_FILTERS, vaultSongs } from './track-vault';

// Age is counted from this week, and a new career for each test keeps the songs written into state
// by one test from reaching the next.
beforeEach(() => {
  useCareer(career({ week: 40 }));
});

// Both fan limits are exclusive: 10,000,000 is still Prime, and 2,000,000 falls through to buzz,
// where 501 is enough and 500 is not.
test.each([
  [10_000_001, 0, 'Legacy Era'],
  [10_000_000, 0, 'Prime Era'],
  [2_000_000, 501, 'Breakout Era'],
  [1_000, 500, 'Underground Era'],
])('%d fans and a buzz of %d are the %s', (fans, buzz, name) => {
  expect(eraOf({ fans, buzz }).name).toBe(name);
});

test('the discography sorts what is out into albums, singles and work with others', () => {
  const older = project({ status: 'released', releasedWeek: 9 });
  // Made second but released in week 4, before the other's week 9: the latest project goes by the
  // higher id, not by the week.
  const newer = project({ status: 'released', releasedWeek: 4 });
  const joint = { jointAlbum: true, jointAlbumName: 'Two Rivers', project: older.id };
  state.projects = [newer, older, project()];
  // East and West point to different projects yet land on one joint album, because only its name
  // counts: 40 + 60 gives 100 streams. East is stored first, so the track numbers have to put West
  // ahead.
  state.songs = [
    song({ title: 'Coming', status: 'scheduled', streams: 900, ...joint }),
    song({ title: 'Nameless', streams: 50, jointAlbum: true, jointAlbumName: '' }),
    song({
      title: 'East',
      trackNumber: 2,
      streams: 40,
      collabArtist: { name: 'Bo Lind' },
      isFeature: true,
      ...joint,
    }),
    song({ title: 'Guest', streams: 10, isFeature: true, collabArtist: { name: 'Cleo' } }),
    song({ title: 'Solo', streams: 10 }),
    song({ title: 'West', trackNumber: 1, streams: 60, ...joint, project: newer.id }),
  ];
  const { popular, latestProject, recentSingle, jointAlbums, features } = discography();
  // Coming has 900 streams but is not out yet, so West leads with 60.
  expect(popular.map(({ title }) => title)).toEqual(['West', 'Nameless', 'East']);
  expect(latestProject).toBe(newer);
  // Nameless is stored earlier, but its joint album flag rules it out as a single even though the
  // album has no name.
  expect(recentSingle?.title).toBe('Guest');
  expect(features.map(({ title }) => title)).toEqual(['Guest']);
  expect(jointAlbums).toMatchObject([{ title: 'Two Rivers', partner: 'Bo Lind', streams: 100 }]);
  expect(jointAlbums[0]!.tracks.map(({ title }) => title)).toEqual(['West', 'East']);
});

// At week 40 a song from week 36 is 4 weeks old and no longer NEW. A hit keeps its label up to an
// age of 24, so week 16 is HIT and week 15 is STABLE. The event 'mega_hit' doesn't count here and
// leaves the label to the age.
test.each([
  [{ releasedWeek: null }, 'NEW'],
  [{ releasedWeek: 37 }, 'NEW'],
  [{ releasedWeek: 36 }, 'ACTIVE'],
  [{ releasedWeek: 28 }, 'STABLE'],
  [{ releasedWeek: 12 }, 'AGING'],
  [{ releasedWeek: 16, releaseEvent: 'hit' }, 'HIT'],
  [{ releasedWeek: 15, releaseEvent: 'hit' }, 'STABLE'],
  [{ releasedWeek: 36, releaseEvent: 'mega_hit' }, 'ACTIVE'],
  [{ status: 'scheduled', releaseEvent: 'hit' }, 'VAULT'],
] as const)('%j is %s', (fields, health) => {
  expect(healthOf(song(fields)).name).toBe(health);
});

test('the vault knows every song, and keeps the order of equals', () => {
  state.songs = [
    song({ title: 'a', streams: 5, quality: 60 }),
    song({ title: 'b', streams: 9, quality: 60, releaseEvent: 'hit' }),
    song({ title: 'c', status: 'unreleased', physicalOnly: true, quality: 90 }),
    song({ title: 'd', status: 'delisted', quality: 60 }),
    song({ title: 'e', status: 'unreleased', quality: 50 }),
  ];
  const counts = VAULT_FILTERS.map(([id, , pick]) => [id, pick(state.songs).length]);
  // The delisted d counts as unreleased, while c is physical only and appears under 'all' alone.
  expect(Object.fromEntries(counts)).toEqual({ all: 5, released: 2, unreleased: 2, hits: 1 });
  const titles = (sort: 'streams' | 'quality' | 'newest') =>
    vaultSongs({ filter: 'all', sort }).map(({ title }) => title);
  // The songs a, b and d share a quality of 60 and keep their stored order. If the first sort had
  // changed state.songs itself, b would come before a in the second list.
  expect([titles('streams'), titles('quality'), titles('newest')]).toEqual([
    ['b', 'a', 'c', 'd', 'e'],
    ['c', 'a', 'b', 'd', 'e'],
    ['e', 'd', 'c', 'b', 'a'],
  ]);
});

test('a collaboration names the partner, or else everybody who was hired', () => {
  const hired = ['Cleo', 'Dag'].map((name) => ({ name, price: 10 }));
  state.songs = [song(), song({ collabs: hired, collabArtist: { name: 'Cleo' } }), song({ collabs: hired })];
  // The song without partners is left out, and a named partner wins over the list of those hired.
  expect(collaborations().map(partnersOf)).toEqual(['Cleo', 'Cleo, Dag']);
  const joint = {
    jointAlbum: true,
    jointAlbumName: 'All Hands',
    collabs: hired,
    collabArtist: { name: 'Cleo' },
  };
  state.songs = [song(joint), song({ ...joint, isFeature: true, collabs: [], collabArtist: { name: 'Ed' } })];
  // On the player's own joint track the hired guests go before collabArtist, so Dag is not lost.
  // On a guest verse the partner is collabArtist.
  expect(state.songs.map(partnersOf)).toEqual(['Cleo, Dag', 'Ed']);
  expect(discography().jointAlbums).toMatchObject([{ partner: 'Cleo, Dag, Ed' }]);
});

test('an album is as high as the songs that point to it', () => {
  const [loud, bestOf, ahead] = [
    project({ status: 'released' }),
    project({ status: 'released', isCompilation: true }),
    project(),
  ] as const;
  state.projects = [bestOf, loud, ahead];
  // Without streams each released album still gets a height of 100; the project that is not out
  // gets no bar.
  expect(barsOf('album').map(({ height }) => height)).toEqual([100, 100]);
  state.songs = [
    song({ title: 'Lead', streams: 300, project: ahead.id }),
    song({ title: 'Cut', streams: 100, project: loud.id }),
    song({ title: 'Held', streams: 50, project: loud.id, status: 'delisted' }),
  ];
  // The compilation lists Cut, but Cut's own project field names the other album, so its streams
  // count there and the compilation stays at 0.
  bestOf.songs = [state.songs[1]!.id];
  // These heights fit a floor of 100 plus 240 times the share of the top song: Cut has 100 of 300
  // streams, so 100 + 80 = 180.
  expect(barsOf('song').map(({ title, height }) => [title, height])).toEqual([
    ['Lead', 340],
    ['Cut', 180],
  ]);
  // Held is delisted and has no bar of its own, yet its 50 streams still count for its album: 100
  // + 50 = 150.
  expect(barsOf('album').map(({ id, streams, height }) => [id, streams, height])).toEqual([
    [loud.id, 150, 340],
    [bestOf.id, 0, 100],
  ]);
});
