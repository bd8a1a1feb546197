import type { ChartAlbum, ChartSong } from '../../../core/record/chart';
import { state } from '../../../core/state';

export type ChartRow = ChartSong | ChartAlbum;

/** The artist of a row, as posts write the name. */
export function artistOf(row: ChartRow): string {
  if (row.isPlayer) return state.name || 'You';
  return row.artist || ('artistName' in row && row.artistName) || 'Unknown';
}

/** A cover that posts can store. Uploaded covers are too large and stay with their song. */
export const shippedCover = ({ cover }: Pick<ChartRow, 'cover'>): string | null =>
  cover?.startsWith('data:') ? null : cover || null;
