import { trimNews } from '../../../common/news';
import { CHART_DATA } from '../../../core/chart-world';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { ChartSong } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { type Chart, isSame, momentOf, nextTo } from './chart-occasion';
import { CHART_STORIES } from './chart-stories.data';
import { artistName, fileStory } from './file-story';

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
  const rank = Number(row.rank);
  const song = CHART_DATA.songs.find((each) => !each.isPlayer && isSame(each, row)) ?? row;
  const next = nextTo(row, chart);
  const gap = next && Math.abs(next.weeklyStreams - row.weeklyStreams);
  const { occasion, weeks, rival } = momentOf(row, chart, before);

  fileStory({
    kind: occasion,
    wordings: CHART_STORIES[occasion],
    words: {
      artist,
      title,
      rank,
      weeks,
      last: row.lastRank ?? 0,
      run: row.weeksOnChart,
      rest: chart.length - rank,
      weekly: formatCompact(row.weeklyStreams),
      gap: formatCompact(gap ?? 0),
      rival: rival?.isPlayer ? artistName() : (rival?.artist ?? ''),
      rivalTitle: rival?.title ?? '',
    },
    source: 'Chart Report',
    isPlayer: false,
    artist,
    refType: 'npcSong',
    refId: id,
    facts: {
      title,
      rank,
      weeklyStreams: count(row.weeklyStreams),
      totalStreams: count(song.streams),
      ...(song.weeklyDigitalSales !== undefined && { digitalSales: count(song.weeklyDigitalSales) }),
      gap,
      lastWeeklyStreams: before[0]?.find((each) => isSame(each, row))?.weeklyStreams,
    },
  });
}
