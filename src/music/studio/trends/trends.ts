import { pick, whole } from '../../../core/chance';
import { open, showToast } from '../../../core/page';
import type { TrendTheme } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { openSongCreator } from '../enter';
import { SEASONAL_THEMES, TREND_NAMES, TREND_THEMES } from './trends.data';

/** What the month is about, as the studio announces it. The theme that it lifts is another matter. */
export const getSeasonalTrendName = (month: number): string => TREND_NAMES[month] ?? 'Viral Trends';

export function generateWeeklyThemes(): TrendTheme[] {
  const seasonal = SEASONAL_THEMES[state.date.getMonth()];
  const viral = pick(TREND_THEMES).name;
  return TREND_THEMES.map((theme) => {
    const lift = (theme.name === seasonal ? 40 : 0) + (theme.name === viral ? 30 : 0);
    return { ...theme, popularity: Math.min(100, whole(10, 49) + lift + whole(0, 9)) };
  });
}

/** The forecast is drawn when somebody asks for it, once a week. */
export function openTrendingThemes(): void {
  if (state.lastTrendUpdate !== state.week || state.weeklyThemeTrends.length === 0) {
    state.lastTrendUpdate = state.week;
    state.weeklyThemeTrends = generateWeeklyThemes();
  }
  state.weeklyThemeTrends.sort((one, other) => other.popularity - one.popularity);
  open('market-forecast');
}

/** How many want to hear about it this week, as far as the forecast was read. */
function demandFor(name: string | undefined): TrendTheme | undefined {
  if (state.lastTrendUpdate !== state.week) return undefined;
  return state.weeklyThemeTrends.find((theme) => theme.name === name);
}

/** Whether a song about it is lifted when it comes out: what everybody wants, and what most want this week. */
export function isInDemand(name: string | undefined): boolean {
  const theme = demandFor(name);
  return theme !== undefined && (theme.popularity > 80 || theme === state.weeklyThemeTrends[0]);
}

export type Demand = 'viral' | 'trending' | 'niche';

/** What the forecast says about the song that is being made. */
export function demandOf(name: string | undefined): Demand | null {
  const theme = demandFor(name);
  if (!theme) return null;
  return theme.popularity > 80 ? 'viral' : theme.popularity > 50 ? 'trending' : 'niche';
}

/** A new song about it. Nothing is chosen while an older one waits for its end. */
export function startThemedSong({ name, popularity }: TrendTheme): void {
  if (openSongCreator(false, { themes: [name] })) {
    showToast('Theme Selected', `${name}: ${popularity}% Popularity`, 'info');
  }
}
