import type { Words } from '../../../common/worded';
import { formatCompact } from '../../../core/format';
import type { ChartSong } from '../../../core/record/chart';
import { type Chart, momentOf, nextTo } from './chart-occasion';
import { CHART_STORIES } from './chart-stories.data';
import { artistName } from './file-story';
import type { Wording } from './wording';

interface ChartReport {
  kind: string;
  wordings: readonly Wording[];
  words: Words;
  /** The difference in streams to the song beside it. */
  gap: number | undefined;
}

/** What there is to say about a song near the top of this week's Hot 100. `before` holds earlier charts, the latest first. */
export function chartReport(row: ChartSong, chart: Chart, before: readonly Chart[]): ChartReport {
  const rank = Number(row.rank);
  const next = nextTo(row, chart);
  const gap = next && Math.abs(next.weeklyStreams - row.weeklyStreams);
  const { occasion, weeks, rival } = momentOf(row, chart, before);
  return {
    kind: occasion,
    wordings: CHART_STORIES[occasion],
    words: {
      artist: nameOn(row),
      title: row.title,
      rank,
      weeks,
      last: row.lastRank ?? 0,
      run: row.weeksOnChart,
      rest: chart.length - rank,
      weekly: formatCompact(row.weeklyStreams),
      gap: formatCompact(gap ?? 0),
      rival: rival ? nameOn(rival) : '',
      rivalTitle: rival?.title ?? '',
    },
    gap,
  };
}

const nameOn = ({ isPlayer, artist }: ChartSong): string => (isPlayer ? artistName() : artist);
