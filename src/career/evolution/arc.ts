import { addNewest } from '../../core/add-newest';
import type { ArcPoint, CareerEvolution } from '../../core/record/career-evolution';
import { state } from '../../core/state';

/** For careers older than this record, only the last year is known. */
export const firstArc = (): ArcPoint[] =>
  state.soundifyWeeks.filter(isMonth).map(({ week, listeners }) => ({ week, listeners }));

/** Every fourth week becomes a point that is kept for the whole career. */
const isMonth = ({ week }: { week: number }): boolean => week % 4 === 0;

/** Adds the week to the curve. */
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
