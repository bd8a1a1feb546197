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
  /** The page of the song or album. Albums by other artists and songs known in one country only open their artist. */
  to: Destination;
}

const SIZE = 50;

/** The charts agree with those of all other apps. Only the viral chart exists nowhere else. */
export function chartRows(ranks: Ranks, key: ChartKey): ChartRow[] {
  const { hot100, top200 } = state.chartHistory;
  if (ranks === 'album') return rowsOf(top200.at(-1), 'album');
  if (key === 'global') return rowsOf(hot100.at(-1), 'song');
  const { country } = CHARTS[key];
  return rowsOf(
    key === 'viral'
      ? getRegionalChartSnapshot(country, key, `${key}_${state.week}`)
      : getRegionalChartSnapshot(country),
    'song',
  );
}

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
      to: isPlayer ? pageOfOwn(ranks, id) : known.has(id) ? ['song', { id }] : ['artist', { name: artist }],
    };
  });
}

/** The player may have deleted an album since the chart was printed. Its row then opens their artist page. */
function pageOfOwn(ranks: Ranks, id: string): Destination {
  const work = ranks === 'song' ? songWith(id) : projectWith(id);
  return work ? [ranks, { id: Number(id) }] : ['home', {}];
}
