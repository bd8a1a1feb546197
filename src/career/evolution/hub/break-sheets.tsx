/*
 * Holds two sheets for the break pane: one confirms an early return, the other lists what happened
 * during the break. Both read the break from the career evolution record when they are drawn.
 */
import { counted } from '../../../common/counted';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { EmptyState } from '../../../ui/empty-state';
import { PlainButton } from '../../../ui/plain-button';
import { anticipation, ce3ConfirmEarlyReturn } from '../breaks/break';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weekName } from '../words';

/** Asks before the player ends a break early, and shows the cost. */
export function EarlyReturn() {
  // The remaining weeks and the share that is kept come from the break as it stands now, so the
  // player sees the cost before anything changes.
  const { break: pause } = cvtEnsureCareerEvolution();
  const confirm = () => {
    ce3ConfirmEarlyReturn();
    closeBottomSheet();
  };
  return (
    <div class="rests-first">
      <p class="label">EARLY RETURN</p>
      <p class="figure mt-2 text-[24px]">{sentence`${counted(pause.remainingWeeks, 'week')} remaining`}</p>
      <p class="mt-2.5 text-ink-2">
        {sentence`Buzz will not decrease. Ending now keeps ${inPercent(anticipation(pause))} of the planned comeback anticipation.`}
      </p>
      <div class="mt-4">
        <PlainButton danger onClick={confirm}>
          CONFIRM EARLY RETURN
        </PlainButton>
      </div>
    </div>
  );
}

/** What happened during the break. */
export function BreakTimeline() {
  // The finished break opens this sheet too, so the events have to stay in the record after the
  // break ends.
  const { events } = cvtEnsureCareerEvolution().break;
  if (events.length === 0) {
    return (
      <EmptyState icon="moon" title="No break events yet">
        Weekly recovery and public reactions will appear here.
      </EmptyState>
    );
  }
  // Events carry no id and several can fall in one week, so their place serves as the key. The
  // rows hold no state that could end up on the wrong event.
  return (
    <ol>
      {events.map(({ week, title, detail }, place) => (
        <li key={place} class="border-line border-b py-3 last:border-0">
          <p class="font-[640]">{title}</p>
          <p class="small mt-0.5">
            {weekName(week)} · {detail}
          </p>
        </li>
      ))}
    </ol>
  );
}
