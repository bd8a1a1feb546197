/*
 * Draws the listeners from the stored arc plus one live point for the present, or a line of text
 * while there have been none.
 */
import { state } from '../../../core/state';
import { Curve } from '../../../ui/curve';
import { cvtEnsureCareerEvolution } from '../record';
import { weekName } from '../words';

/** The monthly listeners over the whole career. Breaks are shaded. */
export function ArcCurve() {
  const { arc, break: pause } = cvtEnsureCareerEvolution();
  // Stored points from the current week on are dropped, so the present appears once: in week 40,
  // points for 36 and 40 become 36 and the live one. That point also means the list is never
  // empty.
  const points = [...arc.filter(({ week }) => week < state.week), { ...state, isAway: pause.active }];
  if (points.every(({ listeners }) => !listeners)) {
    return <p class="small mt-3">Your career's curve starts with your first listeners.</p>;
  }
  const wasAway = points.some(({ isAway }) => isAway);
  return (
    <>
      <Curve
        values={points.map(({ listeners }) => listeners)}
        shaded={points.map(({ isAway = false }) => isAway)}
        label="Monthly listeners, month by month"
        lines={2}
        marksPeak
        colour="var(--color-violet-light)"
      />
      <p class="small mt-2.5 flex justify-between gap-3 text-ink-3">
        <span>{weekName(points[0]!.week)}</span>
        {wasAway && <span>shaded: on a break</span>}
        <span>Now</span>
      </p>
    </>
  );
}
