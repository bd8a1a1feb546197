import { CHART_DATA } from '../../../core/chart-world';
import type { ChartAlbum, ChartSong } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { projectWith, songWith } from '../../../music/catalog/find';
import { type CountryChartRow, getRegionalChartSnapshot } from '../../../world/charts/country-charts';
import { chartRowKey } from '../../../world/charts/standing';
import type { Destination } from '../way';
import { CHARTS, type ChartKey, type Ranks } from './charts.data';

export interface ChartRow {
  title: string;
  artist: string;
  cover: string | null;
  /** Whether the song or album has moved up or down since last week. Null if it hasn't moved. */
  move: 'up' | 'down' | null;
  /** The page of the song, or of the album or its artist. Null for songs that are known in one country only. */
  to: Destination | null;
}

const SIZE = 50;

/** Soundify counts for itself: its song charts are others than those of the countries. */
export const chartRows = (ranks: Ranks, key: ChartKey): ChartRow[] =>
  ranks === 'album'
    ? rowsOf(state.chartHistory.top200.at(-1), 'album')
    : rowsOf(getRegionalChartSnapshot(CHARTS[key].country, key, `${key}_${state.week}`), 'song');

type Entry = ChartSong | ChartAlbum | CountryChartRow;

function rowsOf(chart: readonly Entry[] = [], ranks: Ranks): ChartRow[] {
  const known = new Set(ranks === 'song' ? CHART_DATA.songs.map(chartRowKey) : []);
  return chart.slice(0, SIZE).map((row, place) => {
    const { title, artist, cover, isPlayer, lastRank } = row;
    const id = 'chartScore' in row ? chartRowKey(row) : String(row.id);
    return {
      title,
      artist,
      cover,
      move: !lastRank || lastRank === place + 1 ? null : lastRank > place + 1 ? 'up' : 'down',
      to: isPlayer
        ? pageOfOwn(ranks, id)
        : ranks === 'album'
          ? ['artist', { name: artist }]
          : known.has(id)
            ? ['song', { id }]
            : null,
    };
  });
}

/** The player may have deleted an album since the chart was printed. Its row then opens their artist page. */
function pageOfOwn(ranks: Ranks, id: string): Destination {
  const work = ranks === 'song' ? songWith(id) : projectWith(id);
  return work ? [ranks, { id: Number(id) }] : ['home', {}];
}
