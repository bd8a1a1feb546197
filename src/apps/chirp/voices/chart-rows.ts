import type { ChartAlbum, ChartSong, ChartWeek } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { chartRowKey } from '../../../world/charts/standing';

export type ChartRow = ChartSong | ChartAlbum;

/** The artist of a row, as posts write the name. */
export function artistOf(row: ChartRow): string {
  if (row.isPlayer) return state.name || 'You';
  return row.artist || ('artistName' in row && row.artistName) || 'Unknown';
}

export const isSame = (one: ChartRow | undefined, other: ChartRow): boolean =>
  one !== undefined && chartRowKey(one) === chartRowKey(other);

/** Whether a row was on one of these charts. A song whose streams are all from this week can't have been. */
export function stoodOn(row: ChartRow, charts: readonly ChartWeek<ChartRow>[]): boolean {
  if ('streams' in row && row.streams <= row.weeklyStreams) return false;
  return charts.some((chart) => chart.some((other) => isSame(other, row)));
}

/** A cover that posts can store. Uploaded covers are too large and stay with their song. */
export const shippedCover = ({ cover }: Pick<ChartRow, 'cover'>): string | null =>
  cover?.startsWith('data:') ? null : cover || null;
