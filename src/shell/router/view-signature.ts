import { state } from '../../core/state';
import { viewOf } from '../features';
import type { ViewName } from './views';

/**
 * What a view's contents depend on, cheap to compute. A view whose signature has not changed since it was drawn
 * is shown as it stands.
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
