import { CHART_DATA } from '../../core/chart-world';
import { finder } from '../../core/ids';
import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { isCountedByService, type PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { untilChange } from '../../shell/until-change';
import { getRegionalChartSnapshot, getSongRegionalChartStreams } from './country-charts';
import { chartRowKey } from './standing';

/** A song on a chart of the streaming app Tunix. */
export interface TunixChartRow {
  id: number | string;
  title: string;
  artist: string;
  cover: string | null;
  isPlayer: boolean;
  rank: number;
  streams: number;
  /** Streams on Tunix last week, in the country of the chart. */
  weeklyStreams: number;
}

const LONGEST = 100;

/** The part of all streams that is played on Tunix, where nobody has counted it. */
const TUNIX_PART = 0.2;

type Streamed = { streams: number; platStreams?: PlatformStreams };

/** All streams of a song on Tunix so far. */
export function tunixStreams({ streams, platStreams }: Streamed): number {
  return Math.floor(isCountedByService(platStreams) ? count(platStreams.apple) : count(streams) * TUNIX_PART);
}

function shareOf(song: Streamed): number {
  const total = count(song.streams);
  return total > 0 ? Math.min(1, tunixStreams(song) / total) : TUNIX_PART;
}

/** Last week's streams on Tunix: the same part as of all streams since the release. */
export const tunixWeekly = (song: Streamed & { weeklyStreams: number }): number =>
  Math.floor(count(song.weeklyStreams) * shareOf(song));

/** The player's songs that can be heard on Tunix: all that are out, and everything on an album that is. */
export function songsOnTunix(): Song[] {
  const albums = new Set(state.projects.filter(isReleased).map(({ id }) => String(id)));
  return state.songs.filter((song) => isReleased(song) || albums.has(String(song.project)));
}

/**
 * The Top 100 of a country, or of the whole world without one. Countries have at most 50 songs. The order differs from
 * the other charts, because each song has its own part of listeners on Tunix.
 */
export const tunixChart = untilChange((country?: string): readonly TunixChartRow[] =>
  (country === undefined ? worldwide() : inCountry(country))
    .filter(({ weeklyStreams }) => weeklyStreams > 0)
    .sort((one, other) => other.weeklyStreams - one.weeklyStreams)
    .slice(0, LONGEST)
    .map((row, place) => ({ ...row, rank: place + 1 })),
);

type Contender = Omit<TunixChartRow, 'rank'>;

function worldwide(): Contender[] {
  const plays = songsOnTunix().map((song) => ({ song, weeklyStreams: tunixWeekly(song) }));
  const best = plays.sort((one, other) => other.weeklyStreams - one.weeklyStreams).slice(0, LONGEST);
  const mine = best.map(({ song, weeklyStreams }) => ({
    id: song.id,
    title: song.title,
    artist: song.artist || state.name,
    cover: song.coverArt,
    isPlayer: true,
    streams: tunixStreams(song),
    weeklyStreams,
  }));
  const others = CHART_DATA.songs.filter(({ isPlayer }) => !isPlayer);
  return [
    ...mine,
    ...others.map((song) => ({
      id: song.id ?? chartRowKey(song),
      title: song.title,
      artist: song.artist,
      cover: song.coverArt || song.cover,
      isPlayer: false,
      streams: tunixStreams(song),
      weeklyStreams: tunixWeekly(song),
    })),
  ];
}

function inCountry(country: string): Contender[] {
  const songWith = finder(songsOnTunix());
  return getRegionalChartSnapshot(country).map((row): Contender => {
    const { id, title, artist, cover, isPlayer } = row;
    const song = isPlayer ? songWith(id) : undefined;
    const weeklyStreams = song
      ? Math.floor(getSongRegionalChartStreams(song, country) * shareOf(song))
      : Math.floor(count(row.weeklyStreams) * TUNIX_PART);
    return { id, title, artist, cover, isPlayer, streams: tunixStreams(song ?? row), weeklyStreams };
  });
}
