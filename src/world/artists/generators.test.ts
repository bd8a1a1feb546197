import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { blankCareer } from '../../core/record/career';
import { replaceState, state } from '../../core/state';
import { newTitles, worksOf } from '../../data/titles';
import { npcDraw, npcHandleHash } from './artist-name';
import { buildNPCBoard, getNPCGameStats } from './career-stats';
import { generateNPCDiscography } from './discography';
import { FAKE_ARTISTS, foundArtistPool, resetArtistPool } from './pool';
import { getNPCProfile } from './profile';
import { npcReachTier } from './reach-tier';

beforeEach(() => {
  replaceState(blankCareer());
  resetArtistPool();
  replaceChartWorld(emptyChartWorld());
});

it('draws as doubles do, so that known artists keep their figures', () => {
  expect(npcHandleHash('TestArtist')).toBe(1_056_618_137);
  expect([0, 1].map((index) => npcDraw(1_056_618_137, index))).toEqual([1_203_277_056, 259_058_176]);
});

it.each([
  ['', 'mid'],
  [undefined, 'mid'],
  ['aaa', 'mid'],
  ['Test Artist', 'indie'],
  ['Elliott Marchetti', 'superstar'],
  ['sunny ONITSHA!', 'major'],
  ['Quiet Neighbour', 'indie'],
])('the reach of "%s" is %s', (name, tier) => {
  expect(npcReachTier(name)).toBe(tier);
});

it('gives a name always the same profile', () => {
  expect(getNPCProfile('abc')).toMatchObject({
    verified: false,
    followers: 45_829,
    following: 541,
    genre: 'K-Pop',
    city: 'New York',
    bio: 'Built different. K-Pop artist.',
  });
});

it('only those who are known speak of success', () => {
  const boasts = FAKE_ARTISTS.map(getNPCProfile).filter(({ bio }) => /platinum|award|nominated/i.test(bio));
  expect(boasts.length).toBeGreaterThan(20);
  expect(boasts.filter(({ verified }) => !verified)).toEqual([]);
});

it('gives a name always the same catalogue', () => {
  const { albums, singles } = generateNPCDiscography('abc');
  expect(albums.map((album) => album.year)).toEqual([2024 - 11 + 5, 2024 - 11]);
  expect(singles.length).toBeGreaterThanOrEqual(3);
  expect(singles.map((single) => single.streams)).toEqual(
    singles.map((single) => single.streams).sort((one, other) => other - one),
  );
  expect(generateNPCDiscography('abc')).toEqual({ albums, singles });
});

it('nobody has a title twice, and no two artists share one', () => {
  foundArtistPool(FAKE_ARTISTS.slice(0, 150));
  const works = FAKE_ARTISTS.map(generateNPCDiscography);
  const songs = works.flatMap(({ singles }) => singles.map(({ title }) => title.replace(/ \(feat.*/, '')));
  const albums = works.flatMap((work) => work.albums.map(({ title }) => title));
  for (const titles of [songs, albums]) {
    expect(titles.length).toBeGreaterThan(400);
    expect(new Set(titles).size).toBe(titles.length);
  }
  const ofCharts = new Set([...Array(500)].map(newTitles('song', [])));
  expect(songs.filter((title) => ofCharts.has(title))).toEqual([]);
});

it('nobody takes the title of a song that the player has begun', () => {
  useCareer(career({ songCreationDraft: { title: 'The Horse Knows' } as never }));
  const newTitle = newTitles('song', worksOf('song'), 1);
  const titles = new Set(Array.from({ length: 300 }, newTitle));
  expect(titles.size).toBe(300);
  expect(titles).not.toContain('The Horse Knows');
});

it('what is on the charts comes first on the page of its artist', () => {
  const [name] = FAKE_ARTISTS;
  const before = generateNPCDiscography(name!);
  const row = { artist: name, cover: 'c.jpg', isPlayer: false };
  CHART_DATA.songs = [
    { ...row, id: 'a', title: 'Falling', chartScore: 5, streams: 9e9, weeksOnChart: 60 },
    { ...row, id: 'b', title: 'Number One', chartScore: 90, streams: 7, weeksOnChart: 2 },
    { ...row, id: 'c', title: 'Of Others', chartScore: 99, artist: 'Somebody Else' },
  ] as never;
  CHART_DATA.albums = [{ ...row, id: 'd', title: 'New', chartScore: 1, weeklyUnits: 2 }] as never;
  const { singles, albums } = generateNPCDiscography(name!);
  const year = state.date.getFullYear();
  expect(singles.slice(0, 2)).toMatchObject([
    { title: 'Number One', streams: 7, cover: 'c.jpg' },
    { title: 'Falling', year: year - 2 },
  ]);
  expect(albums[0]).toMatchObject({ title: 'New', year });
  expect([singles.slice(2), albums.slice(1)]).toEqual([before.singles, before.albums]);
});

it('gives a name always the same career in figures', () => {
  expect(getNPCGameStats('abc')).toMatchObject({
    isVerified: false,
    catalogStreams: 385_940_128,
    bestSingleStreams: 8_731_960,
    peakWeeklyStreams: 1_258_565,
    weeksAtNo1: 2,
    fans: 226_008,
    chirpFollowers: 219_565,
    tourRevenue: 482_235,
    merchRevenue: 109_103,
    topPostLikes: 2_047,
    fastestTo100M: null,
  });
  expect(getNPCGameStats('abc def ghi')).toMatchObject({
    isVerified: true,
    catalogStreams: 3_275_062_204,
    consecutiveNo1: 6,
    soldOutShows: 42,
    merchRevenue: 393_029,
    fastestTo100M: 7,
  });
});

it('a leaderboard passes over those who have none of it', () => {
  const fastest = buildNPCBoard('fastestTo100M', 0, true, (stats) => `${stats.fastestTo100M} weeks`);
  expect(fastest).toHaveLength(10);
  expect(fastest[0]).toMatchObject({ score: 2, label: '2 weeks' });
  expect(buildNPCBoard('consecutiveNo1', 999).length).toBeLessThan(500);
});
