import { trimNews } from '../../../common/news';
import { CHART_DATA } from '../../../core/chart-world';
import { count } from '../../../core/numbers';
import type { ChartSong } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { type Chart, isSame } from './chart-occasion';
import { chartReport } from './chart-report';
import { fileStory } from './file-story';

const REPORTS = 3;
const LIMIT = 60;

/** Reports once a week which other artist is number 1 of the Hot 100. Call it when the charts are out. */
export function generateWorldNews(): void {
  if (state._factualNewsWeek === state.week) return;
  state._factualNewsWeek = state.week;
  const [chart = [], ...before] = state.chartHistory.hot100.toReversed();
  for (const row of chart.filter(({ isPlayer }) => !isPlayer).slice(0, REPORTS)) {
    reportRow(row, chart, before);
  }
  trimNews(LIMIT);
}

function reportRow(row: ChartSong, chart: Chart, before: readonly Chart[]): void {
  const { id, artist, title } = row;
  const song = CHART_DATA.songs.find((each) => !each.isPlayer && isSame(each, row)) ?? row;
  const { gap, ...report } = chartReport(row, chart, before);

  fileStory({
    ...report,
    source: 'Chart Report',
    isPlayer: false,
    artist,
    refType: 'npcSong',
    refId: id,
    facts: {
      title,
      rank: Number(row.rank),
      weeklyStreams: count(row.weeklyStreams),
      totalStreams: count(song.streams),
      ...(song.weeklyDigitalSales !== undefined && { digitalSales: count(song.weeklyDigitalSales) }),
      gap,
      lastWeeklyStreams: before[0]?.find((each) => isSame(each, row))?.weeklyStreams,
    },
  });
}
