import { isRecorded } from '../../common/news';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';

/**
 * The headline for the dashboard: news about the player or, if there is none, about artists who moved on the charts.
 */
export function storyOfTheWeek(): NewsItem | undefined {
  const stories = state.news.filter(isRecorded);
  const fresh = stories.filter(({ week }) => week === `Week ${state.week}`);
  const chart = state.chartHistory.hot100.at(-1) ?? [];
  const moved = fresh.filter(({ refId }) =>
    chart.some(({ id, rank, lastRank }) => String(id) === String(refId) && rank !== lastRank),
  );
  const others = moved.length > 0 ? moved : fresh;
  // The news always starts with the top places, so rotate to show others, too.
  const own = fresh.find(({ isPlayer }) => isPlayer);
  // Once an award night is over, its results come instead of the invitation.
  const latest = own?.source === 'Events' ? fresh.find(({ source }) => source === 'Events') : own;
  return latest ?? others[state.week % others.length] ?? stories[0];
}
