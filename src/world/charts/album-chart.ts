import { chance, uniform, whole } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { ChartAlbum, ChartWeek, ChartWorld, ReachTier } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import { ideaForTitle, newTitles } from '../../data/titles';
import { ownSongsByAlbum } from '../../sim/model/album-songs';
import { npcAlbumWeeklyRange, npcArtistFromTier, npcReachTier } from '../artists/reach-tier';
import { tellCoversApart } from './covers';
import { bestFirst, chartRowKey, filledUp, findLastWeekStats, ranked } from './standing';

const SIZE = 200;
const MOST_ALBUMS = 320;
/** Albums with fewer weekly units than this are dropped. */
const FORGOTTEN = 200;

const WEEKLY_LOSS: Record<ReachTier, number> = { superstar: 0.05, major: 0.07, mid: 0.1, indie: 0.13 };

/** Moves the albums of the industry on by one week. Returns the album chart from them and the player's albums. */
export function generateTop200(
  career: Career,
  world: ChartWorld,
): { chart: ChartWeek<ChartAlbum>; albums: ChartAlbum[] } {
  const albums = world.albums
    .filter((album) => !album.isPlayer)
    .map((album) => weekLater(album, career.week));
  const isAlive = (album: ChartAlbum) => album.chartScore > FORGOTTEN;
  const contenders = [...playerAlbumRows(career), ...albums.filter(isAlive), ...debuts(career, world)];
  const dropouts = albums.filter((album) => !isAlive(album));
  const sorted = filledUp(contenders, dropouts, SIZE).sort(bestFirst);

  tellCoversApart(sorted);
  // Albums of the industry store their own weeks and peak, so that no charted week is lost.
  const chart = ranked(sorted, SIZE, (row) =>
    row.isPlayer
      ? findLastWeekStats(career.chartHistory.top200, chartRowKey(row))
      : { rank: row.rank, weeks: row.weeksOnChart || 0, peak: row.peakRank ?? 201 },
  );
  for (const [place, { rank, lastRank, peakRank, weeksOnChart }] of chart.entries()) {
    Object.assign(sorted[place]!, { rank, lastRank, peakRank, weeksOnChart });
  }
  const remembered = sorted.filter((album) => !album.isPlayer && isAlive(album));
  const kept = [...world.albums.filter((album) => album.isPlayer), ...remembered];
  return {
    chart,
    albums: kept
      .sort((one, other) => (other.weeklyUnits ?? 0) - (one.weeklyUnits ?? 0))
      .slice(0, MOST_ALBUMS),
  };
}

function weekLater(album: ChartAlbum, week: number): ChartAlbum {
  const tier = album.tier ?? npcReachTier(album.artist);
  const units = Math.max(0, album.weeklyUnits || 0) * (1 - WEEKLY_LOSS[tier]) * uniform(0.97, 1.03);
  const age = week - (album.releaseWeek ?? week);
  const floor = npcAlbumWeeklyRange(tier)[0] * (age < 12 ? 0.3 : age < 30 ? 0.12 : 0);
  return { ...album, ...sold(Math.floor(Math.max(units, floor))) };
}

const sold = (units: number) => ({ weeklyUnits: units, units, chartScore: units });

function debuts(career: Career, { albums }: ChartWorld): ChartAlbum[] {
  const { week } = career;
  const taken = new Set(albums.map(({ id }) => id));
  const newTitle = newTitles(() => ideaForTitle('album'), albums);
  return Array.from({ length: whole(2, 4) }, (_, place) => ({
    id: `npc_album_debut_${week}_${place}`,
    place,
  }))
    .filter(({ id }) => !taken.has(id))
    .map(({ id, place }) => {
      const tier = place === 0 ? 'superstar' : chance(0.45) ? 'major' : chance(0.65) ? 'mid' : 'indie';
      const artist = npcArtistFromTier(tier);
      return {
        id,
        title: newTitle(),
        artist,
        cover: null,
        isPlayer: false,
        tier,
        ...sold(Math.floor(uniform(...npcAlbumWeeklyRange(tier)))),
        releaseWeek: week,
        weeksOnChart: 0,
        peakRank: 201,
        lastRank: null,
        rank: null,
      };
    });
}

/** How many streams count as one album unit. */
const STREAMS_PER_UNIT = 400;
const LEAST_UNITS = 100;

/** The player's albums with enough units to chart, as rows without a rank. */
function playerAlbumRows(career: Career): ChartAlbum[] {
  const songs = ownSongsByAlbum(career.songs);
  return career.projects
    .filter(isReleased)
    .map((album): ChartAlbum => {
      const tracks = songs.get(String(album.id)) ?? [];
      const streams = tracks.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
      // New songs have no streams yet in the week of their release. A compilation has no songs of its own.
      const isHeard = streams > 0 || tracks.length === 0;
      const units = isHeard ? albumUnits(career, album, streams) : 0;
      return {
        id: album.id,
        title: album.title,
        artist: career.name,
        cover: album.coverArt,
        isPlayer: true,
        chartScore: units,
        units,
        rank: null,
        lastRank: null,
        peakRank: 201,
        bestRank: album.bestRank,
        weeksOnChart: 0,
      };
    })
    .filter(({ chartScore }) => chartScore > LEAST_UNITS);
}

/**
 * What an album sells in a week. Fans buy it in the week of its release, or in the next one if its first streams are only
 * counted then.
 */
function albumUnits({ fans, buzz, week }: Career, album: Project, streams: number): number {
  const age = week - releaseWeekOf(album);
  const isFirstChart = album.chartRun.every((point) => point.week === week);
  let units = Math.floor(streams / STREAMS_PER_UNIT);
  if (age === 0 || (age === 1 && isFirstChart)) units += fans * 0.25 + buzz * 150;
  if (age <= 2) units = Math.floor(units * 1.5);
  return Math.floor(units * uniform(0.9, 1.1));
}
