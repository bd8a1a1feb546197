import { isRecorded } from '../../common/news';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';

/** What they say about the artist, else about the others: those who moved on the chart before those who stayed. */
export function storyOfTheWeek(): NewsItem | undefined {
  const stories = state.news.filter(isRecorded);
  const fresh = stories.filter(({ week }) => week === `Week ${state.week}`);
  const chart = state.chartHistory.hot100.at(-1) ?? [];
  const moved = fresh.filter(({ refId }) =>
    chart.some(({ id, rank, lastRank }) => String(id) === String(refId) && rank !== lastRank),
  );
  const others = moved.length > 0 ? moved : fresh;
  // The first places are always reported in the same order, so each has its turn.
  return fresh.find(({ isPlayer }) => isPlayer) ?? others[state.week % others.length] ?? stories[0];
}
