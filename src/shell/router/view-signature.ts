import { state } from '../../core/state';
import type { ViewName } from './views';

/**
 * What a view's contents depend on, cheap to compute. A view whose signature has not changed since it was drawn
 * is shown as it stands.
 */
export function viewSignature(view: ViewName, revision: number): string {
  const { week, songs, projects, posts, videos, merch, reviews, fans, cash, buzz, netWorth, careerLevel } =
    state;
  const lengths = [songs, projects, posts, videos, merch, reviews].map((list) => list?.length ?? 0);
  const figures = [fans, cash, buzz, netWorth, careerLevel].map((figure) => figure ?? 0);
  return [
    revision,
    week ?? 0,
    ...lengths,
    ...figures,
    view === 'skills' ? JSON.stringify(state.skills ?? {}) : '',
    view === 'finance' ? `${state.transactions?.length ?? 0}:${state.investments?.length ?? 0}` : '',
  ].join('|');
}
