import type { TrendTheme } from './record';

const theme = (name: string, icon: string, color: string): Omit<TrendTheme, 'popularity'> => ({
  name,
  icon,
  color,
});

/** The themes that can be in demand. If two are equal, the first one wins. */
export const TREND_THEMES = [
  theme('Love', 'heart', '#f472b6'),
  theme('Heartbreak', 'heart-crack', '#c4a3f5'),
  theme('Flexing', 'money-bill-wave', '#4ade80'),
  theme('Party', 'champagne-glasses', '#facc15'),
  theme('Depression', 'cloud-rain', '#60a5fa'),
  theme('Social', 'users', '#22d3ee'),
  theme('Diss Track', 'skull', '#f87171'),
  theme('Nostalgia', 'clock-rotate-left', '#fb923c'),
  theme('Hope', 'sun', '#fde68a'),
  theme('Rebellion', 'hand-fist', '#dc2626'),
] as const;

/** Themes that are in demand in a certain month, with January as 0. Other months have none. */
export const SEASONAL_THEMES: Readonly<Record<number, string>> = {
  1: 'Love',
  5: 'Rebellion',
  6: 'Party',
  9: 'Diss Track',
  10: 'Nostalgia',
  11: 'Hope',
};

export const TREND_NAMES: readonly string[] = [
  'New Beginnings',
  "Valentine's",
  'Lucky Vibes',
  'Spring Break',
  "Mother's Love",
  'Pride & Freedom',
  'Summer Party',
  'Heatwave',
  'Nostalgia',
  'Spooky Season',
  'Gratitude',
  'Holiday Spirit',
];
