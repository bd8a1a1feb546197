import { trimNews } from '../../../common/news';
import { CHART_DATA } from '../../../core/chart-world';
import { count } from '../../../core/numbers';
import type { ChartSong } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { chartRowKey } from '../../../world/charts/standing';
import { MOVES, PLACES } from './chart-texts.data';
import { fileStory, inTurn } from './file-story';

const REPORTS = 3;
const LIMIT = 60;

/** Once a week, when the charts are out: who of the others leads the Hot 100. */
export function generateWorldNews(): void {
  if (state._factualNewsWeek === state.week) return;
  state._factualNewsWeek = state.week;
  const chart = state.chartHistory.hot100.at(-1) ?? [];
  for (const row of chart.filter(({ isPlayer }) => !isPlayer).slice(0, REPORTS)) reportRow(row);
  trimNews(LIMIT);
}

function reportRow(row: ChartSong): void {
  const { id, artist, rank } = row;
  const key = chartRowKey(row);
  const song = CHART_DATA.songs.find((each) => !each.isPlayer && chartRowKey(each) === key) ?? row;
  const title = `“${row.title}”`;
  fileStory({
    headline: `${artist}: ${title} ${headlineMove(row)}`,
    body: (turn) => {
      const place = inTurn(PLACES, turn)({ title, artist, rank: Number(rank) });
      const move = moveOf(row);
      return move ? `${place}, ${inTurn(MOVES[move], turn)(Number(row.lastRank))}.` : `${place}.`;
    },
    source: 'Chart Report',
    isPlayer: false,
    artist,
    refType: 'npcSong',
    refId: id,
    facts: {
      title: row.title,
      rank: Number(rank),
      weeklyStreams: count(row.weeklyStreams),
      totalStreams: count(song.streams),
      ...(song.weeklyDigitalSales !== undefined && { digitalSales: count(song.weeklyDigitalSales) }),
    },
  });
}

/** Nothing when there is no earlier chart to compare with. */
function moveOf({ rank, lastRank }: ChartSong): keyof typeof MOVES | null {
  if (state.chartHistory.hot100.length < 2) return null;
  if (!lastRank) return 'new';
  const climbed = lastRank - Number(rank);
  return climbed > 0 ? 'up' : climbed < 0 ? 'down' : 'same';
}

/** A place is reached once. After that the number of its week on the chart keeps headlines apart. */
function headlineMove(row: ChartSong): string {
  const place = `#${row.rank}`;
  const week = `in week ${row.weeksOnChart} on the chart`;
  const move = moveOf(row);
  if (move === 'same') return `holds ${place} ${week}`;
  if (move === 'down') return `slips to ${place} ${week}`;
  return wasThere(row) ? `is back at ${place} ${week}` : `reaches ${place} this week`;
}

function wasThere(row: ChartSong): boolean {
  const key = chartRowKey(row);
  const before = state.chartHistory.hot100.slice(0, -1);
  return before.some((chart) =>
    chart.some((each) => Number(each.rank) <= Number(row.rank) && chartRowKey(each) === key),
  );
}
