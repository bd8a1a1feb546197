import { state } from '../core/state';

/** How long ago a week of the game was, as the apps write it under what was posted: "3 weeks ago". */
export function timeAgo(week: number): string {
  const weeks = state.week - week;
  if (!(weeks > 0)) return 'Just now';
  const months = Math.floor(weeks / 4);
  const years = Math.floor(months / 12);
  if (years > 0) return `${years} year${years === 1 ? '' : 's'} ago`;
  if (months > 0) return `${months} month${months === 1 ? '' : 's'} ago`;
  return `${weeks} week${weeks === 1 ? '' : 's'} ago`;
}
