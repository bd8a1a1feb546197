import { sameId } from '../../core/ids';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { tracksOf, type Work } from './target';

export interface Climb {
  song: Song;
  /** Last week's place, or null if the song wasn't on the chart. */
  from: number | null;
  /** The place with the additional streams, or null if they wouldn't have been enough. */
  to: number | null;
  /** The streams of the last song on the chart. */
  least: number;
}

const PLACES = 100;

/**
 * What these additional streams would have meant on last week's Hot 100. For an album, its biggest song counts. Null if
 * there is no chart yet.
 */
export function climbOf(work: Work, streams: number): Climb | null {
  const tracks = tracksOf(work);
  const [first, ...others] = tracks.flatMap(({ song }) => song ?? []);
  const chart = state.chartHistory.hot100.at(-1) ?? [];
  const last = chart.at(-1);
  if (!first || !last) return null;
  const song = others.reduce((best, each) => (each.weeklyStreams > best.weeklyStreams ? each : best), first);
  const row = chart.find(({ id }) => sameId(id, song.id));
  const reached = (row?.chartScore ?? song.weeklyStreams) + streams / tracks.length;
  const to = 1 + chart.filter((other) => other !== row && other.chartScore > reached).length;
  return { song, from: row?.rank ?? null, to: to > PLACES ? null : to, least: last.chartScore };
}
