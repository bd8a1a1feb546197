import { state } from '../../../core/state';
import { getRegionalChartSnapshot } from '../../../world/charts/country-charts';
import type { Destination } from '../way';
import { CHARTS, type ChartKey, type Ranks } from './charts.data';

export interface ChartRow {
  title: string;
  artist: string;
  cover: string | null;
  /** Whether the song or album has moved up or down since last week. Null if it hasn't moved. */
  move: 'up' | 'down' | null;
  /** Works of the player open their own page, all others the page of their artist. */
  to: Destination;
}

const SIZE = 50;

export const chartRows = (ranks: Ranks, key: ChartKey): ChartRow[] =>
  ranks === 'album' ? albumRows() : songRows(key);

function songRows(key: ChartKey): ChartRow[] {
  return getRegionalChartSnapshot(CHARTS[key].country, key, `${key}_${state.week}`).map(
    ({ id, title, artist, cover, isPlayer }) => ({
      title,
      artist,
      cover,
      move: null,
      to: isPlayer ? ['song', { id }] : ['artist', { name: artist }],
    }),
  );
}

/** The latest printed album chart, including the player's albums. */
function albumRows(): ChartRow[] {
  const chart = state.chartHistory.top200.at(-1) ?? [];
  return chart.slice(0, SIZE).map(({ id, title, artist, cover, isPlayer, lastRank }, place) => ({
    title,
    artist,
    cover,
    move: !lastRank || lastRank === place + 1 ? null : lastRank > place + 1 ? 'up' : 'down',
    to: isPlayer ? ['album', { id: Number(id) }] : ['artist', { name: artist }],
  }));
}
