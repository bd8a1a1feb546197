/** Each first word goes with each last word. */
export const FIRST_WORDS = ['Big', 'Lil', 'Young', 'King', 'Saint', 'Major', 'Grand'] as const;
export const LAST_WORDS = ['Static', 'Lantern', 'Quartz', 'Almanac', 'Monsoon', 'Compass', 'Velour'] as const;
