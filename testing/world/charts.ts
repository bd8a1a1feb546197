/*
 * Generates weekly charts of songs, albums and artists, filled with invented competitors. In each
 * week, one row per chart is then turned into the player's by writing over its identity. The
 * numbers of a row fall with its rank, so each chart is in order without sorting.
 */
import type { Career } from '../../src/core/record/career';
import type {
  ChartAlbum,
  ChartArtist,
  ChartEntry,
  ChartHistory,
  ChartSong,
  ChartWeek,
} from '../../src/core/record/chart';
import { artistPicture } from '../../src/data/pictures';
import type { Dice } from './dice';
import { ARTISTS, shippedCover, title } from './names';

/** Full charts for this many weeks. In each of them the player has one row, at this rank. */
export function chartHistory(
  dice: Dice,
  { name, songs, projects }: Pick<Career, 'name' | 'songs' | 'projects'>,
  weeks: number,
  rank: number,
): ChartHistory {
  const history: ChartHistory = { hot100: [], top200: [], artists: [] };
  // Songs that have never charted have no peak and are left out.
  const hits = songs.filter(({ peakRank }) => peakRank);
  const albums = projects.filter(({ status }) => status === 'released');
  // Only the identity is replaced. Rank, score and streams stay those of the invented row, so the
  // player's row still fits between its neighbours.
  const mine = { artist: name, isPlayer: true };
  for (let week = 0; week < weeks; week++) {
    // The hits take turns week by week. Without any hit, the index is NaN and the result
    // undefined, so the song and artist charts keep their invented rows.
    const hit = hits[week % hits.length];
    const album = albums[week % albums.length];
    const hot100 = rows(100, (place) => songRow(dice, place));
    const top200 = rows(200, (place) => albumRow(dice, place));
    const artists = rows(100, (place) => artistRow(dice, place));
    if (hit) Object.assign(hot100[rank - 1]!, mine, { id: hit.id, title: hit.title, cover: hit.coverArt });
    if (album)
      Object.assign(top200[rank - 1]!, mine, { id: album.id, title: album.title, cover: album.coverArt });
    if (hit)
      Object.assign(artists[rank - 1]!, { id: 'player', name, isPlayer: true, pic: 'assets/avatar.svg' });
    history.hot100.push(hot100);
    history.top200.push(top200);
    history.artists.push(artists);
  }
  return history;
}

/**
 * Ranks start at 1, while the array starts at 0. That is why the player's row is found at rank -
 * 1.
 */
const rows = <Row extends ChartEntry>(count: number, row: (rank: number) => Row): ChartWeek<Row> =>
  Array.from({ length: count }, (_, place) => row(place + 1));

/**
 * About one row in ten is a new entry, with no last rank and a single week on the chart. The
 * others moved by up to eight places, but never above 1. The peak is the better of the two ranks.
 */
function standing(dice: Dice, rank: number, chartScore: number): ChartEntry {
  const lastRank = dice.chance(0.1) ? null : Math.max(1, rank + dice.whole(-8, 8));
  const weeksOnChart = lastRank ? dice.whole(2, 40) : 1;
  return {
    isPlayer: false,
    tier: 'major',
    chartScore,
    rank,
    lastRank,
    peakRank: Math.min(rank, lastRank ?? rank),
    weeksOnChart,
    _npcReachV2: true,
  };
}

function songRow(dice: Dice, rank: number): ChartSong {
  // Rank 1 gets 30,000,000 streams and rank 100 gets 882,352. The same number serves as the chart
  // score.
  const weeklyStreams = Math.floor(90_000_000 / (rank + 2));
  return {
    id: `npc_song_${dice.whole(0, 300)}`,
    title: title(dice),
    artist: dice.pick(ARTISTS),
    cover: shippedCover(dice),
    weeklyStreams,
    streams: weeklyStreams * 9,
    totalStreams: weeklyStreams * 8,
    weeklyDigitalSales: Math.floor(weeklyStreams / 400),
    itunesBuys: Math.floor(weeklyStreams / 50),
    ...standing(dice, rank, weeklyStreams),
  };
}

function albumRow(dice: Dice, rank: number): ChartAlbum {
  // From 300,000 units at rank 1 down to 4,455 at rank 200.
  const units = Math.floor(900_000 / (rank + 2));
  return {
    id: `npc_album_${dice.whole(0, 320)}`,
    title: title(dice),
    artist: dice.pick(ARTISTS),
    cover: shippedCover(dice),
    weeklyUnits: units,
    units,
    releaseWeek: dice.whole(400, 480),
    ...standing(dice, rank, units),
  };
}

/**
 * Name, picture and id depend on the rank alone, so the same artist holds the same place every
 * week. The list of names must reach index 100, and its first name isn't used.
 */
function artistRow(dice: Dice, rank: number): ChartArtist {
  const totalFans = Math.floor(80_000_000 / (rank + 1));
  return {
    id: `npc_artist_${rank}`,
    name: ARTISTS[rank]!,
    pic: artistPicture(rank),
    totalFans,
    buzz: dice.whole(300, 13_000),
    weeklyStreams: Math.floor(totalFans * 0.6),
    ...standing(dice, rank, totalFans),
  };
}
