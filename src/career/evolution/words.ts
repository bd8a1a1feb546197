/**
 * Turns numbers into short labels: weeks below 1 read “Week 1”, and a share of 0.256 reads “26%”.
 */
export const weekName = (week: number): string => `Week ${Math.max(1, Math.floor(week))}`;
export const inPercent = (share: number): string => `${Math.round(100 * share)}%`;
