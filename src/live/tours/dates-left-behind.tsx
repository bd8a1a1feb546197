/*
 * Shows a note with the number of pending tour dates whose week has passed, or nothing if there
 * are none.
 */
import { isPending, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';

/** Says that dates wait whose week has gone by, as after a time in prison. */
export function DatesLeftBehind({ dates }: { dates: readonly TourStop[] }) {
  // In week 30, a pending date of week 29 is late and one of week 30 is not. A scheduledWeek of 0
  // never counts.
  const late = dates.filter(
    (stop) => isPending(stop) && stop.scheduledWeek > 0 && stop.scheduledWeek < state.week,
  );
  if (late.length === 0) return null;
  return (
    <p class="card my-3 flex items-center gap-3 text-[14px]">
      <Icon name="clock-rotate-left" class="text-gold" />
      <span class="min-w-0">
        <b>{late.length === 1 ? '1 date waited for you.' : sentence`${late.length} dates waited for you.`}</b>{' '}
        The tickets are still good, and you can play two shows a week.
      </span>
    </p>
  );
}
