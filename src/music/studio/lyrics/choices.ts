/** How a lyric can sound, with what the lists call it. */
export const MOODS = {
  Heartbroken: 'Heartbroken & Sad',
  Flexing: 'Flexing & Rich',
  Romantic: 'Romantic & Love',
  Party: 'Party & Hype',
  Angry: 'Angry & Aggressive',
  Inspiring: 'Inspiring & Hopeful',
} as const;

export const STYLES = {
  Simple: 'Simple & Catchy',
  Complex: 'Complex & Lyrical',
  Repetitive: 'Repetitive Hook',
} as const;

export type Mood = keyof typeof MOODS;
export type Style = keyof typeof STYLES;
