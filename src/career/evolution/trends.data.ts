/** Names of trends by genre. */
export const TREND_NAMES = {
  Pop: 'Glossy Pop Revival',
  'Hip-Hop': 'Rap Culture Wave',
  'R&B': 'Late-Night R&B',
  Afrobeats: 'Global Afro Wave',
  Rock: 'Guitar Music Return',
  Electronic: 'Electronic Rush',
  Country: 'Country Crossover',
  Latin: 'Latin Global Wave',
  Alternative: 'Alternative Breakout',
  Dance: 'Dancefloor Revival',
} as const;

export type TrendGenre = keyof typeof TREND_NAMES;

export const CE_GENRES = Object.keys(TREND_NAMES) as TrendGenre[];

/** Words that identify a genre. Without an entry, the genre's own name is used. */
export const SIGNS: Partial<Record<TrendGenre, readonly string[]>> = {
  'Hip-Hop': ['hip', 'rap', 'trap', 'drill'],
  'R&B': ['r&b', 'soul'],
  Afrobeats: ['afro', 'amapiano'],
  Electronic: ['elect', 'edm', 'dance', 'house'],
  Dance: ['elect', 'edm', 'dance', 'house'],
};
