import { addNewest } from '../../core/add-newest';
import type { ArcPoint, CareerEvolution } from '../../core/record/career-evolution';
import { state } from '../../core/state';

/** Of a career that is longer than this record, the last year is known. */
export const firstArc = (): ArcPoint[] =>
  state.soundifyWeeks.filter(isMonth).map(({ week, listeners }) => ({ week, listeners }));

/** Every fourth week stays for as long as the career lasts. */
const isMonth = ({ week }: { week: number }): boolean => week % 4 === 0;

/** The week joins the curve of the career. */
export function drawArc({ break: pause, comebackPlan }: CareerEvolution, wasAway: boolean): void {
  const { week, listeners } = state;
  if (!isMonth(state)) return;
  addNewest('careerEvolution.arc', {
    week,
    listeners,
    ...((wasAway || pause.active) && { isAway: true }),
    ...(week - (comebackPlan.launchedWeek ?? -4) < 4 && { isComeback: true }),
  });
}
