/** What a clip shows. Its views are multiplied by this factor. */
export const CONCEPTS = {
  Performance: 1.08,
  Story: 0.94,
  Dance: 1.16,
  Studio: 0.9,
  Lyric: 0.96,
} as const;

/** How the clip is filmed. Its views are also multiplied by this factor. */
export const STYLES = {
  Raw: 1,
  Cinematic: 1.09,
  Retro: 0.96,
  'High energy': 1.13,
} as const;

export type Concept = keyof typeof CONCEPTS;
export type Style = keyof typeof STYLES;

/** In seconds. The length has no effect on the views. */
export const LENGTHS = [15, 30, 60] as const;
