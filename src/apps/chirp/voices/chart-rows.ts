import { sameId } from '../../../core/ids';
import type { ChartAlbum, ChartSong, ChartWeek } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { chartRowKey } from '../../../world/charts/standing';

export type ChartRow = ChartSong | ChartAlbum;

/** Whose row it is, as posts write the name. Where the player is a guest it is the host's. */
export function artistOf(row: ChartRow): string {
  if (row.isPlayer) return hostOf(row) || state.name || 'You';
  return row.artist || ('artistName' in row && row.artistName) || 'Unknown';
}

/** Guests stand in the title: only such songs are looked up. */
function hostOf({ id, title }: ChartRow): string | undefined {
  if (!title.includes(`(feat. ${state.name})`)) return undefined;
  return state.songs.find((song) => song.guestFeature && sameId(song.id, id))?.artist;
}

export const isSame = (one: ChartRow | undefined, other: ChartRow): boolean =>
  one !== undefined && chartRowKey(one) === chartRowKey(other);

/** Whether a row stood on one of these charts. Who has all its streams from this week was nowhere before. */
export function stoodOn(row: ChartRow, charts: readonly ChartWeek<ChartRow>[]): boolean {
  if ('streams' in row && row.streams <= row.weeklyStreams) return false;
  return charts.some((chart) => chart.some((other) => isSame(other, row)));
}

/** A picture that posts may keep. Uploaded ones stay with their song. */
export const shippedCover = ({ cover }: Pick<ChartRow, 'cover'>): string | null =>
  cover?.startsWith('data:') ? null : cover || null;
