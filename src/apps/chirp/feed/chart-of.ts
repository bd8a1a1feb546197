import type { ChartCardRow, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

type ChartName = NonNullable<ChirpPost['chartType']>;

/** The chart accounts show theirs whatever a post says. */
const ACCOUNTS: Partial<Record<string, ChartName>> = { Hot100Charts: 'hot100', B200Updates: 'top200' };

/** The chart that a post shows: the one it was posted with, or for a post of this week the newest. */
export function chartOf(post: ChirpPost): { name: ChartName; rows: readonly ChartCardRow[] } | null {
  const name = post.chartType ?? ACCOUNTS[post.handle];
  if (!name) return null;
  const isNew = post.week === state.week;
  const rows = post.chartSnapshot ?? (isNew ? state.chartHistory[name].at(-1) : null);
  return rows?.length ? { name, rows: rows as readonly ChartCardRow[] } : null;
}
