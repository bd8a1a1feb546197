import { songCredit } from '../../common/credits';
import { CHART_DATA } from '../../core/chart-world';
import { finder } from '../../core/ids';
import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { untilChange } from '../../shell/until-change';
import { heardLastWeek } from '../../sim/model/listening';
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
  /** Streams on Tunix last week, in the country of the chart. */
  weeklyStreams: number;
}

const LONGEST = 100;

/** The part of other artists' streams that are played on Tunix. For the player's songs it is counted. */
export const TUNIX_PART = 0.2;

/** Last week's streams of a song of the player on Tunix, in one country or in all. */
function tunixStreamsOf(song: Song, country?: string): number {
  const everywhere = heardLastWeek(song).apple;
  if (country === undefined || !(song.weeklyStreams > 0)) return everywhere;
  return Math.floor((getSongRegionalChartStreams(song, country) * everywhere) / song.weeklyStreams);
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
  const plays = state.songs.filter(isReleased).map((song) => ({ song, weeklyStreams: tunixStreamsOf(song) }));
  const best = plays.sort((one, other) => other.weeklyStreams - one.weeklyStreams).slice(0, LONGEST);
  const mine = best.map(({ song, weeklyStreams }) => ({
    id: song.id,
    title: song.title,
    artist: songCredit(song),
    cover: song.coverArt,
    isPlayer: true,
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
      weeklyStreams: Math.floor(count(song.weeklyStreams) * TUNIX_PART),
    })),
  ];
}

function inCountry(country: string): Contender[] {
  const songWith = finder(state.songs);
  return getRegionalChartSnapshot(country).map((row): Contender => {
    const { id, title, artist, cover, isPlayer } = row;
    const song = isPlayer ? songWith(id) : undefined;
    const weeklyStreams = song
      ? tunixStreamsOf(song, country)
      : Math.floor(count(row.weeklyStreams) * TUNIX_PART);
    return { id, title, artist, cover, isPlayer, weeklyStreams };
  });
}
