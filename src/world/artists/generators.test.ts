/*
 * Pins the figures that are worked out from an artist's name: hash, draws, reach, genre, profile,
 * catalogue and career. The expected numbers are exact because nothing of this is stored: a
 * changed formula or a reordered table would give known artists another life.
 */
import { beforeEach, expect, it } from 'vitest';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { blankCareer } from '../../core/record/career';
import { replaceState } from '../../core/state';
import { ARTIST_PACKS } from '../../data/artist-packs';
import { npcDraw, npcHandleHash } from './artist-name';
import { buildNPCBoard, getNPCGameStats } from './career-stats';
import { generateNPCDiscography } from './discography';
import { resetArtistPool } from './pool';
import { getNPCProfile, npcGenre } from './profile';
import { npcReachTier } from './reach-tier';

beforeEach(() => {
  // Career, artist pool and chart world are shared by all modules, so each test starts with fresh
  // ones.
  replaceState(blankCareer());
  resetArtistPool();
  replaceChartWorld(emptyChartWorld());
});

it('draws as doubles do, so that known artists keep their figures', () => {
  expect(npcHandleHash('TestArtist')).toBe(1_056_618_137);
  // The product for the first draw is about 1.17e18, beyond 2^53, where neighbouring doubles are
  // 256 apart. The result is therefore a multiple of 256, and exact integers would give another
  // one.
  expect([0, 1].map((index) => npcDraw(1_056_618_137, index))).toEqual([1_203_277_056, 259_058_176]);
});

// A name that no list knows gets its tier from its hash modulo 100, with "mid" below 35. "aaa"
// hashes to 96,321, so 21 makes it mid, while "Test Artist" ends in 37 and is indie. "sunny
// ONITSHA!" is in neither handle list and gets its tier from the roster, which ignores case and
// punctuation.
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
  // An artist who isn't verified has 10,000 followers plus a draw below 490,000. Here draw 5 is
  // 647,815,829, which leaves 35,829 and gives 45,829.
  expect(getNPCProfile('abc')).toMatchObject({
    verified: false,
    followers: 45_829,
    following: 541,
    genre: 'K-Pop',
    city: 'New York',
    bio: 'Built different. K-Pop artist.',
  });
});

it.each([
  ['Tycoon Reese', 'Rap'],
  ['tycoon  reese', 'Rap'],
  ['Nine Elms', 'Grime'],
  ...ARTIST_PACKS.rap_legends!.artists.map((name) => [name, 'Hip-Hop']),
])('%s plays %s, whoever asks', (name, genre) => {
  expect(npcGenre(name!)).toBe(genre);
});

it('gives a name always the same catalogue', () => {
  const { albums, singles } = generateNPCDiscography('abc');
  expect(albums.map((album) => album.year)).toEqual([2024 - 11 + 5, 2024 - 11]);
  expect(singles.length).toBeGreaterThanOrEqual(3);
  // `map` makes a new array for `sort`, so the catalogue itself isn't reordered before it is
  // compared.
  expect(singles.map((single) => single.streams)).toEqual(
    singles.map((single) => single.streams).sort((one, other) => other - one),
  );
  expect(generateNPCDiscography('abc')).toEqual({ albums, singles });
});

it.each([
  [
    'abc',
    {
      isVerified: false,
      catalogStreams: 385_940_128,
      bestSingleStreams: 45_579_571,
      peakWeeklyStreams: 6_569_531,
      weeksAtNo1: 2,
      fans: 226_008,
      chirpFollowers: 219_565,
      netWorth: 4_196_894,
      tourRevenue: 482_235,
      awardsWon: 1,
      merchRevenue: 109_103,
      topPostLikes: 2_047,
      fastestTo100M: null,
    },
  ],
  [
    'abc def ghi',
    {
      isVerified: true,
      catalogStreams: 3_275_062_204,
      bestSingleStreams: 243_824_139,
      peakWeeklyStreams: 30_705_109,
      consecutiveNo1: 6,
      netWorth: 95_905_036,
      soldOutShows: 42,
      merchRevenue: 393_029,
      fastestTo100M: 7,
    },
  ],
])('the career of %s is the same in every game', (name, figures) => {
  expect(getNPCGameStats(name)).toMatchObject(figures);
});

it('a leaderboard passes over those who have none of it', () => {
  const fastest = buildNPCBoard('fastestTo100M', 0, true, (stats) => `${stats.fastestTo100M} weeks`);
  expect(fastest).toHaveLength(10);
  expect(fastest[0]).toMatchObject({ score: 2, label: '2 weeks' });
  // The pool is reset to its 618 built-in names, so a board below 500 shows that artists were left
  // out.
  expect(buildNPCBoard('consecutiveNo1', 999).length).toBeLessThan(500);
});
