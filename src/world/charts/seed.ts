/*
 * Invents a whole industry of 200 songs, 200 albums and 150 artists. `initChartData` builds the
 * lists place by place and joins the figures of each entry with an id that no stored chart uses. A
 * song gets its tier from its place and then an artist of that tier, while albums and artists
 * start from a pool artist and derive the tier from the name. The lists must be in `CHART_DATA`
 * before the last step, which raises low figures there.
 */
import { uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartAlbum, ChartArtist, ChartSong, ChartWeek, ReachTier } from '../../core/record/chart';
import { state } from '../../core/state';
import { anySongTitle, ideaForTitle, newTitles } from '../../data/titles';
import { idsOnArtistChart, personOf } from '../artists/edits';
import { giveFaces } from '../artists/faces';
import { ARTIST_POOL, namesOf, type PoolArtist } from '../artists/pool';
import {
  npcAlbumWeeklyRange,
  npcArtistFromTier,
  npcReachTier,
  npcWeeklyRange,
  type Range,
} from '../artists/reach-tier';
import { tellCoversApart } from './covers';
import { rebalanceNPCChartData } from './repair-world';

const FANS: Record<ReachTier, Range> = {
  superstar: [30_000_000, 80_000_000],
  major: [2_000_000, 10_000_000],
  mid: [100_000, 900_000],
  indie: [5_000, 95_000],
};

const BUZZ: Record<ReachTier, Range> = {
  superstar: [5_000, 13_000],
  major: [800, 3_800],
  mid: [100, 700],
  indie: [10, 110],
};

/** Replaces all songs, albums and artists of the chart world. Stored charts stay. */
export function initChartData(): void {
  const { hot100, top200, artists } = state.chartHistory;
  const ids = {
    song: newIds('npc_song_', hot100),
    album: newIds('npc_album_', top200),
    artist: newIds('npc_artist_', artists),
  };
  const idsToday = idsOnArtistChart();
  const songs: ChartSong[] = [];
  const albums: ChartAlbum[] = [];
  const songTitle = newTitles(anySongTitle);
  const albumTitle = newTitles(() => ideaForTitle('album'));
  for (let place = 0; place < 200; place++) {
    songs.push({ id: ids.song(place), title: songTitle(), ...song(place) });
    albums.push({ id: ids.album(place), title: albumTitle(), ...album(place) });
  }
  tellCoversApart(songs);
  tellCoversApart(albums);
  Object.assign(CHART_DATA, { songs, albums });
  CHART_DATA.artists = Array.from({ length: 150 }, (_, place) => {
    const seeded = artist(place);
    // An artist whose person has an id on the artist chart keeps it, so the weeks and peak can
    // continue. The others get a new id.
    return { id: idsToday.get(personOf(seeded)) ?? ids.artist(place), ...seeded };
  });
  giveFaces(CHART_DATA.artists);
  rebalanceNPCChartData();
}

/** New ids must not appear on a stored chart, or the new entry would inherit the weeks and peak of an old one. */
function newIds(kind: string, printed: readonly ChartWeek[]): (place: number) => string {
  let first = 0;
  for (const { id } of printed.flat()) {
    // Ids of another kind become NaN. Comparisons with NaN are false, so the next line passes over
    // them.
    const number = String(id).startsWith(kind) ? Number(String(id).slice(kind.length)) : Number.NaN;
    // If `npc_song_7` is the highest id stored, the new ones start at `npc_song_8`.
    if (number >= first) first = number + 1;
  }
  return (place) => `${kind}${first + place}`;
}

function tierOfPlace(place: number): ReachTier {
  if (place < 10) return 'superstar';
  if (place < 40) return 'major';
  return place < 100 ? 'mid' : 'indie';
}

function song(place: number): Omit<ChartSong, 'id' | 'title'> {
  const tier = tierOfPlace(place);
  const debut = uniform(...npcWeeklyRange(tier));
  const age = whole(0, 27);
  // A song loses 7% a week, so after ten weeks about 48% of its debut is left.
  const now = Math.floor(debut * 0.93 ** age);
  // Counts each week, the first included, as 80% of the debut: at age 4, the total is four times
  // the debut.
  const streams = Math.floor(debut * (age + 1) * 0.8);
  return {
    artist: npcArtistFromTier(tier),
    cover: null,
    isPlayer: false,
    tier,
    weeklyStreams: Math.max(300_000, now),
    streams,
    totalStreams: streams,
    chartScore: Math.max(10_000, now),
    weeksOnChart: Math.max(1, age),
    peakRank: age < 2 ? place + 1 : Math.max(1, place + 1 - whole(0, 9)),
    lastRank: null,
    rank: place + 1,
  };
}

/**
 * Places beyond the end of the pool start again at its beginning. With an empty pool the index is
 * NaN, so the stand-by artist is used.
 */
const artistAt = (place: number): PoolArtist =>
  ARTIST_POOL[place % ARTIST_POOL.length] ?? { original: 'Artist', name: 'Artist' };

function album(place: number): Omit<ChartAlbum, 'id' | 'title'> {
  const { name } = artistAt(place);
  const tier = npcReachTier(name);
  const age = whole(0, 19);
  const units = Math.max(500, Math.floor(uniform(...npcAlbumWeeklyRange(tier)) * 0.94 ** age));
  return {
    artist: name,
    cover: null,
    isPlayer: false,
    tier,
    weeklyUnits: units,
    chartScore: units,
    releaseWeek: Math.max(1, state.week - age),
    weeksOnChart: Math.max(1, age),
    peakRank: place + 1,
    lastRank: null,
    rank: place + 1,
  };
}

function artist(place: number): Omit<ChartArtist, 'id'> {
  const names = namesOf(artistAt(place));
  const tier = npcReachTier(names.name);
  // One draw serves both the fans and the weekly streams, so artists with more fans tend to be
  // played more.
  const fans = uniform(...FANS[tier]);
  return {
    ...names,
    pic: '',
    isPlayer: false,
    tier,
    totalFans: Math.floor(fans),
    buzz: Math.floor(uniform(...BUZZ[tier])),
    weeklyStreams: Math.floor(fans * uniform(0.35, 0.9)),
    chartScore: 0,
    peakRank: place + 1,
    weeksOnChart: Math.max(1, whole(0, 29)),
    lastRank: null,
    rank: place + 1,
  };
}
