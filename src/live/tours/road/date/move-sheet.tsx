/*
 * Moves a pending date to another week. The stepper changes local state only, and `checkMove` is
 * asked about each chosen week before the button calls `moveDate`.
 */
import { useState } from 'preact/hooks';
import { whyNot } from '../../../../core/refusal';
import { state } from '../../../../core/state';
import { sentence } from '../../../../i18n/sentence';
import { closeBottomSheet } from '../../../../shell/overlays/sheet';
import { MainButton } from '../../../../ui/main-button';
import { targetOf } from '../../booking/target';
import { WeekStepper } from '../../route/week-stepper';
import { checkMove, moveDate, pendingDate } from '../change-dates';

export function MoveSheet({ id }: { id: string }) {
  const found = pendingDate(id);
  const earliest = targetOf('active')?.earliestWeek ?? state.week;
  // A missing date or week counts as 0, so the stepper then starts at the earliest week.
  const now = found?.stop.scheduledWeek ?? 0;
  // With an earliest week of 12, a show in week 9 starts at 12 and one in week 15 stays at 15. In
  // the second case the button shows an obstacle until another week is chosen.
  const [week, setWeek] = useState(Math.max(earliest, now));
  if (!found) return null;
  const move = () => {
    moveDate(id, week);
    closeBottomSheet();
  };
  return (
    <>
      <p class="small">
        {sentence`${found.stop.city} · ${found.stop.venue}. Tickets will be valid on the new date.`}
      </p>
      <div class="py-3">
        <WeekStepper label="Move to game week" week={week} earliest={earliest} onChange={setWeek} />
      </div>
      <MainButton
        icon="calendar-check"
        obstacle={week === now ? "It's already in that week" : whyNot(() => checkMove(id, week))}
        onClick={move}
      >
        Reschedule
      </MainButton>
    </>
  );
}
