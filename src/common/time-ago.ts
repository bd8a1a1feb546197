import { state } from '../core/state';

/** How long ago a week of the game was, as the apps write it under what was posted: "3 weeks ago". */
export function timeAgo(week: number): string {
  const weeks = state.week - week;
  if (!(weeks > 0)) return 'Just now';
  const months = Math.floor(weeks / 4);
  const years = Math.floor(months / 12);
  const [amount, unit] = years ? [years, 'year'] : months ? [months, 'month'] : [weeks, 'week'];
  return `${amount} ${unit}${amount === 1 ? '' : 's'} ago`;
}
