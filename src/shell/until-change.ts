import { CHART_DATA } from '../core/chart-world';
import { state } from '../core/state';
import { displayRevision } from './revision';

/**
 * Remembers each answer until the career or the industry changes. For lists that take long to work out and that several
 * screens ask for.
 */
export function untilChange<Asked extends [key?: unknown], Answer>(
  work: (...asked: Asked) => Answer,
): (...asked: Asked) => Answer {
  const answers = new Map<unknown, Answer>();
  let basis: readonly unknown[] = [];
  return (...asked) => {
    const [key] = asked;
    const today = [state, CHART_DATA, state.week, displayRevision.value];
    if (today.some((each, place) => each !== basis[place])) answers.clear();
    basis = today;
    if (!answers.has(key)) answers.set(key, work(...asked));
    return answers.get(key)!;
  };
}
