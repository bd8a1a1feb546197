import { sameId } from '../../core/ids';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { tracksOf, type Work } from './target';

export interface Climb {
  song: Song;
  /** Last week's place, or null if the song wasn't on the chart. */
  from: number | null;
  to: number;
}

/**
 * The place on last week's Hot 100 that a song would have had with these additional streams. For an album, its biggest
 * song. Null if it would have missed the chart.
 */
export function climbOf(work: Work, streams: number): Climb | null {
  const tracks = tracksOf(work);
  const songs = tracks.flatMap(({ song }) => song ?? []);
  const [first, ...others] = songs;
  if (!first) return null;
  const song = others.reduce((best, each) => (each.weeklyStreams > best.weeklyStreams ? each : best), first);
  const chart = state.chartHistory.hot100.at(-1) ?? [];
  const reached = song.weeklyStreams + streams / tracks.length;
  const to = 1 + chart.filter((row) => !sameId(row.id, song.id) && row.chartScore > reached).length;
  const from = chart.find((row) => sameId(row.id, song.id))?.rank ?? null;
  return to > 100 ? null : { song, from, to };
}
