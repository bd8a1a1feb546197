import { state } from '../../../core/state';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { EmptyState } from '../../../ui/empty-state';
import { PlainButton } from '../../../ui/plain-button';
import { anticipation, ce3ConfirmEarlyReturn, weeksAway } from '../breaks/break';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, inWeeks, weekName } from '../words';
import { ComebackForecast } from './comeback-forecast';

/** Asks before the player ends a break early, and shows the cost. */
export function EarlyReturn() {
  const { break: pause } = cvtEnsureCareerEvolution();
  const confirm = () => {
    ce3ConfirmEarlyReturn();
    closeBottomSheet();
  };
  return (
    <div class="rests-first">
      <p class="label">Break decision</p>
      <p class="figure mt-2.5 text-[24px]">{inWeeks(pause.remainingWeeks)} remaining</p>
      <p class="mt-2.5 text-ink-2">
        Buzz will not decrease. Ending now keeps {inPercent(anticipation(pause))} of the planned comeback
        anticipation.
      </p>
      <div class="mt-3">
        <ComebackForecast title="A comeback now" weeksAway={weeksAway(pause)} kept={anticipation(pause)} />
        <ComebackForecast
          title="After the whole break"
          weeksAway={pause.plannedWeeks}
          week={state.week + pause.remainingWeeks}
        />
      </div>
      <div class="mt-4">
        <PlainButton danger onClick={confirm}>
          CONFIRM EARLY RETURN
        </PlainButton>
      </div>
    </div>
  );
}

export function BreakTimeline() {
  const { events } = cvtEnsureCareerEvolution().break;
  return (
    <>
      <p class="label">Activity history</p>
      {events.length === 0 && (
        <EmptyState icon="moon" title="No break events yet">
          Weekly recovery and public reactions will appear here.
        </EmptyState>
      )}
      <ol class="mt-2">
        {events.map(({ week, title, detail }, place) => (
          <li key={place} class="border-line border-b py-3 last:border-0">
            <p class="font-[640]">{title}</p>
            <p class="small mt-0.5">
              {weekName(week)} · {detail}
            </p>
          </li>
        ))}
      </ol>
    </>
  );
}
