import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { EmptyState } from '../../../ui/empty-state';
import { PlainButton } from '../../../ui/plain-button';
import { anticipation, ce3ConfirmEarlyReturn } from '../breaks/break';
import { inChapters } from '../breaks/timeline';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weeksLong } from '../words';

/** Asks before the player ends a break early, and shows the cost. */
export function EarlyReturn() {
  const { break: pause } = cvtEnsureCareerEvolution();
  const confirm = () => {
    ce3ConfirmEarlyReturn();
    closeBottomSheet();
  };
  return (
    <div class="rests-first">
      <p class="figure text-[24px]">{weeksLong(pause.remainingWeeks)} to go</p>
      <p class="mt-2.5 text-ink-2">
        If you come back now, fans will only be {inPercent(anticipation(pause))} as excited as they could be.
      </p>
      <div class="mt-4">
        <PlainButton danger onClick={confirm}>
          CONFIRM EARLY RETURN
        </PlainButton>
      </div>
    </div>
  );
}

/** What happened during the break. Quiet weeks in a row are one line. */
export function BreakTimeline() {
  const { events } = cvtEnsureCareerEvolution().break;
  if (events.length === 0) {
    return (
      <EmptyState icon="moon" title="No break yet">
        You'll see here what happens while you're away.
      </EmptyState>
    );
  }
  return (
    <ol>
      {inChapters(events).map(({ title, line }, place) => (
        <li key={place} class="border-line border-b py-3 last:border-0">
          <p class="font-[640]">{title}</p>
          <p class="small mt-0.5">{line}</p>
        </li>
      ))}
    </ol>
  );
}
