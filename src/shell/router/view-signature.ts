import { state } from '../../core/state';
import { viewOf } from '../features';
import type { ViewName } from './views';

/**
 * A short text that changes whenever the contents of a view do. If it is the same as at the last drawing, the view
 * isn't drawn again.
 */
export function viewSignature(view: ViewName, revision: number): string {
  const { songs, projects, posts, videos, merch, reviews } = state;
  return [
    revision,
    state.week,
    ...[songs, projects, posts, videos, merch, reviews].map(({ length }) => length),
    state.fans,
    state.cash,
    state.buzz,
    state.netWorth,
    state.careerLevel,
    viewOf(view)?.follows?.(),
  ].join('|');
}
