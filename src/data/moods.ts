/** The moods of the people who sit across the table, from the friendliest to the worst. There is a face for each. */
export const MOODS = ['eager', 'interested', 'hesitant', 'offended', 'leaving'] as const;

export type Mood = (typeof MOODS)[number];

/** The face alone, which is laid over the picture of a person who is drawn without one. */
export const moodFace = (mood: Mood): string => `assets/executives/${mood}.svg`;
