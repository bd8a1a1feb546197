import { keepInCareer } from '../../../core/keep-in-career';

/** A theme for songs, and how many people want to hear about it this week. */
export interface TrendTheme {
  name: string;
  icon: string;
  color: string;
  /** From 10 to 100. */
  popularity: number;
}

interface TrendFields {
  /** This week's themes, the most wanted first, and the week they were drawn for. */
  weeklyThemeTrends: TrendTheme[];
  lastTrendUpdate?: number;
}

declare module '../../../core/record/career' {
  interface Career extends TrendFields {}
}

keepInCareer<TrendFields>({
  weeklyThemeTrends: { least: { name: '', icon: '', color: '', popularity: 10 } },
});
