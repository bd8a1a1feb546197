import { pick, whole } from '../../../core/chance';
import { open, showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { openSongCreator } from '../enter';
import type { TrendTheme } from './record';
import { SEASONAL_THEMES, TREND_NAMES, TREND_THEMES } from './trends.data';
import './record';

/** The title for this month in the studio. It can differ from the theme that is really in demand. */
export const getSeasonalTrendName = (month: number): string => TREND_NAMES[month] ?? 'Viral Trends';

export function generateWeeklyThemes(): TrendTheme[] {
  const seasonal = SEASONAL_THEMES[state.date.getMonth()];
  const viral = pick(TREND_THEMES).name;
  return TREND_THEMES.map((theme) => {
    const lift = (theme.name === seasonal ? 40 : 0) + (theme.name === viral ? 30 : 0);
    return { ...theme, popularity: Math.min(100, whole(10, 49) + lift + whole(0, 9)) };
  });
}

/** Opens this week's themes. They are drawn the first time the player looks. */
export function openTrendingThemes(): void {
  if (state.lastTrendUpdate !== state.week || state.weeklyThemeTrends.length === 0) {
    state.lastTrendUpdate = state.week;
    state.weeklyThemeTrends = generateWeeklyThemes();
  }
  state.weeklyThemeTrends.sort((one, other) => other.popularity - one.popularity);
  open('market-forecast');
}

/** This week's demand for a theme. Undefined if the player hasn't looked at the themes. */
function demandFor(name: string | undefined): TrendTheme | undefined {
  if (state.lastTrendUpdate !== state.week) return undefined;
  return state.weeklyThemeTrends.find((theme) => theme.name === name);
}

/** Whether a song with this theme gets a bonus: if the demand is very high, or the highest this week. */
export function isInDemand(name: string | undefined): boolean {
  const theme = demandFor(name);
  return theme !== undefined && (theme.popularity > 80 || theme === state.weeklyThemeTrends[0]);
}

/** Starts a song with this theme. If there is an unfinished song, the player is asked about it first. */
export function startThemedSong({ name, popularity }: TrendTheme): void {
  if (openSongCreator(false, { themes: [name], themeDemand: popularity })) {
    showToast('Theme Selected', `${name}: ${popularity}% Popularity`, 'info');
  }
}
