export const weekName = (week: number): string => `Week ${Math.max(1, Math.floor(week))}`;
export const weeksLong = (weeks: number): string => (weeks === 1 ? '1 week' : `${weeks} weeks`);
export const inPercent = (share: number): string => `${Math.round(100 * share)}%`;
