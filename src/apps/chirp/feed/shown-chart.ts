import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import type { ChartCardRow, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../../data/pictures';
import { artistOf } from '../voices/chart-rows';

export interface ChartCard {
  chart: 'hot100' | 'top200';
  week: number;
  rows: readonly ChartCardRow[];
}

const ROWS = 5;

/** The chart that a post shows instead of a picture, if it has one. */
export function chartOf({ chartType, chartSnapshot, handle, week }: ChirpPost): ChartCard | undefined {
  const chart = chartType ?? CHARTS[handle];
  if (!chart) return undefined;
  // Older posts stored no rows. Only for posts of this week is the latest chart still the one they meant.
  const printed = week === state.week ? state.chartHistory[chart].at(-1) : undefined;
  const rows =
    chartSnapshot ?? printed?.map((row) => ({ ...row, rank: row.rank!, artist: artistOf(row) })) ?? [];
  return rows.length > 0 ? { chart, week: week ?? state.week, rows: rows.slice(0, ROWS) } : undefined;
}

const CHARTS: Readonly<Record<string, ChartCard['chart']>> = {
  [SPECIAL_ACCOUNTS.hot100.handle]: 'hot100',
  [SPECIAL_ACCOUNTS.b200.handle]: 'top200',
};

/** The player's row shows their current artwork. No other row ever shows it. */
export function coverOnCard({ isPlayer, cover, title, artist }: ChartCardRow, chart: ChartCard['chart']) {
  const { songs, projects } = state;
  if (isPlayer) {
    const works = chart === 'hot100' ? songs : projects;
    return works.find((work) => work.title === title)?.coverArt ?? cover;
  }
  const isPlayers = (work: { coverArt: string | null }) => work.coverArt === cover;
  const isForeign = cover && (cover.startsWith('data:') || songs.some(isPlayers) || projects.some(isPlayers));
  return isForeign ? stockCover(`${artist}:${title}`) : cover;
}

/** The same work always gets the same stock cover. */
function stockCover(work: string): string {
  let hash = 7;
  for (const letter of work) hash = (hash * 31 + letter.charCodeAt(0)) % 2 ** 32;
  return chartCover((hash % TOTAL_CHART_IMAGES) + 1);
}
