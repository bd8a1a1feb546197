import { state } from '../../core/state';
import { type CountryChartRow, generateRegionalData } from './country-chart';
import { getSongRegionalChartStreams } from './country-streams';

interface DrawnChart {
  /** The player's figures that it was drawn for. */
  signature: string;
  rows: readonly CountryChartRow[];
}

/** The charts of this week that somebody has looked at. */
const REGIONAL_CHARTS = new Map<string, DrawnChart>();
let drawnInWeek = 0;

/**
 * The Top 50 of a country. It is drawn when it is first asked for, and stays as it is until the week ends or the
 * player's figures change.
 */
export function getRegionalChartSnapshot(
  countryCode: string,
  specialType: string | null = null,
  cacheKey: string | null = null,
): readonly CountryChartRow[] {
  if (drawnInWeek !== state.week) invalidateRegionalChartCache();
  drawnInWeek = state.week;

  const key = cacheKey ?? [countryCode, state.week, specialType].filter(Boolean).join('_');
  const signature = regionalChartSignature(countryCode);
  const drawn = REGIONAL_CHARTS.get(key);
  if (drawn?.signature === signature) return drawn.rows;
  const rows = generateRegionalData(countryCode, specialType);
  REGIONAL_CHARTS.set(key, { signature, rows });
  return rows;
}

function regionalChartSignature(countryCode: string): string {
  return state.songs
    .filter(({ status }) => status === 'released')
    .map((song) =>
      [song.id, getSongRegionalChartStreams(song, countryCode), song.weeklyStreams || 0].join(':'),
    )
    .sort()
    .join('|');
}

/** All country charts are drawn anew when they are next asked for. */
export function invalidateRegionalChartCache(): void {
  REGIONAL_CHARTS.clear();
}

export function forgetCountryChart(countryCode: string): void {
  REGIONAL_CHARTS.delete(`${countryCode}_${state.week}`);
}
