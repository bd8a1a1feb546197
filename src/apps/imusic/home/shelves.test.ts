/*
 * Checks `homeShelves` against small made-up careers and chart worlds: the mixing of the player's
 * songs with those of others, the labels and badges, and the empty store. Each test sets the chart
 * world and the career first, because the shelves read both from shared state.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { replaceChartWorld } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { homeShelves } from './shelves';

/**
 * The player is among the artists on purpose: 25 go in and only the 24 rivals may come out on the
 * shelves.
 */
const artists = ['Vera Lune', ...Array.from({ length: 24 }, (_, place) => `Rival ${place}`)].map(
  (name, place) => ({ name, pic: '', isPlayer: place === 0 }) as ChartArtist,
);
const titles = (items: readonly { title: string }[]) => items.map(({ title }) => title);

it("puts the player's music after each fourth song of others, and invents none in their name", () => {
  replaceChartWorld({ songs: [], albums: [], artists });
  // Streams fall from 100 to 71 while the release weeks rise from 1 to 30. The best-selling song
  // is thus the oldest, and a mix-up of the two orders would show.
  const songs = Array.from({ length: 30 }, (_, place) =>
    song({ title: `Mine ${place}`, streams: 100 - place, releasedWeek: place + 1 }),
  );
  const album = project({ title: 'Tides', status: 'released' });
  useCareer(career({ week: 34, songs, projects: [album] }));
  const { recentHits, arrivals, heroes, featured, viral } = homeShelves('1');

  // 24 rivals with three singles each make 72 songs, and every fourth is followed by one of the
  // player's: 72 / 4 = 18.
  expect(titles(recentHits)).toHaveLength(72 + 18);
  expect(recentHits[0]!.artist).toBe('Rival 0');
  expect(titles([recentHits[4]!, recentHits[9]!])).toEqual(['Mine 0', 'Mine 1']);
  const own = recentHits.filter(({ artist }) => artist === 'Vera Lune');
  expect(own.map(({ to }) => to)).toEqual(songs.slice(0, 18).map(({ id }) => ({ song: id })));
  // The 14 singles of rivals leave three places for own songs, at 4, 9 and 14. The fourth song
  // goes to the end, at 17. Week 34 less release week 30 is 4, still new; less 27 it is 7.
  expect([arrivals[4], arrivals[17]]).toMatchObject([
    { title: 'Mine 29', badges: ['NEW'] },
    { title: 'Mine 26', badges: [] },
  ]);
  expect([heroes.length, heroes[4]?.title, heroes[4]?.label]).toEqual([6, 'Tides', 'EP']);
  expect(featured.map(({ label, line, to }) => [label, line, to])).toEqual([
    ['iMusic Editors Pick', 'Featuring Vera Lune', { artist: 'Rival 0' }],
    ['Hot Right Now', 'The biggest songs this week', { artist: 'Rival 1' }],
    ['Chart Climbers', 'Rising fast on iMusic', { artist: 'Rival 2' }],
  ]);
  expect(titles(viral)).not.toEqual(titles(recentHits));
  // The same seed has to give the same order again.
  expect(titles(homeShelves('1').viral)).toEqual(titles(viral));
});

it('counts all tracks that an album sells, also those of other releases', () => {
  replaceChartWorld({ songs: [], albums: [], artists: [] });
  const [first, second] = [song({ title: 'One' }), song({ title: 'Two' })];
  const best = project({
    type: 'Compilation',
    status: 'released',
    genre: 'Pop',
    songs: [first.id, second.id],
    participatingArtists: ['Vera Lune', 'Ida Marlow'],
  });
  useCareer(career({ songs: [first, second], projects: [best] }));
  expect(homeShelves('1').heroes[0]).toMatchObject({
    line: '2 tracks · Pop',
    artist: 'Vera Lune',
  });
});

// Released in week 9 and seen in week 13, the hit is exactly four weeks old, the last age that
// counts as new.
it('gives the first banner to a hit of the player, which can be new and a hit at once', () => {
  replaceChartWorld({ songs: [], albums: [], artists });
  const hit = song({ title: 'Big', releaseEvent: 'mega_hit', releasedWeek: 9, streams: 1_500, genre: 'Pop' });
  useCareer(career({ week: 13, songs: [song({ streams: 9e9 }), hit] }));
  const { featured, arrivals, heroes } = homeShelves('1');
  expect(featured[0]).toMatchObject({ line: '"Big" — Vera Lune', to: { song: hit.id } });
  expect(arrivals.find(({ title }) => title === 'Big')?.badges).toEqual(['NEW', 'HIT']);
  expect(heroes.at(-1)).toMatchObject({ label: 'Smash Hit', line: 'Pop · 1.5K streams' });
});

it('is empty without any music', () => {
  replaceChartWorld({ songs: [], albums: [], artists: [] });
  useCareer(career());
  // `Object.values` also reads the getters, so the lower shelves are computed and checked too.
  expect(Object.values(homeShelves('1')).flat()).toEqual([]);
});
