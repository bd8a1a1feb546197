/*
 * Draws the dashboard card for an active tour, and nothing if there is none. It derives all its
 * figures from the schedule on each render: the pending stops give the next concert, the others
 * fill the ring. A click opens the touring page.
 */
import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { viewOf } from '../../shell/features';
import { Icon } from '../../ui/icon';
import { ProgressRing } from '../../ui/progress-ring';
import { RowText } from '../../ui/row-text';

/** Shows the next concert of a tour on the dashboard, with the expected number of visitors. */
export function TourCard() {
  const { tour, week } = state;
  if (!tour.active) return null;
  const { schedule, phase } = tour;
  // The filter returns a new array, so the sort leaves the schedule in the state in its own order.
  // Undefined once no stop is pending, which turns the card to "Tour finished".
  const next = schedule.filter(isPending).sort((one, other) => one.scheduledWeek - other.scheduledWeek)[0];
  // With 10 stops of which 7 are pending, 3 are done and the ring is filled to 0.3. The ring below
  // never drops under 0.02, so a new tour still shows a sliver, and an empty schedule doesn't
  // divide by zero.
  const done = schedule.length - schedule.filter(isPending).length;
  // In week 12 a stop in week 14 gives 2. Without a next stop the result is meaningless, but then
  // it isn't shown.
  const weeks = (next?.scheduledWeek ?? 0) - week;
  // Stays undefined without a next stop or its inventory, which hides the seats. Zero is a real
  // figure and is shown.
  const sold = next?.inventory?.lines.reduce((sum, line) => sum + line.sold, 0);
  const when = weeks <= 0 ? 'this week' : weeks === 1 ? 'next week' : sentence`in ${weeks} weeks`;
  return (
    <section class="card relative mb-2 flex items-center gap-3.5 py-3">
      <ProgressRing
        size={46}
        thickness={4}
        parts={[
          { share: Math.max(0.02, done / Math.max(1, schedule.length)), colour: 'var(--color-violet)' },
        ]}
      >
        <Icon name="ticket" class="text-[15px] text-ink-2" />
      </ProgressRing>
      <RowText onClick={() => open('touring')}>
        <span class="block truncate font-[680]">
          {next ? `${next.city}, ${inLanguage(when)}` : 'Tour finished'}
        </span>
        <span class="small block">
          {!next
            ? 'Time to wrap it up'
            : phase === 'selling'
              ? viewOf('touring')?.calls?.() || 'Tickets on sale'
              : 'On the road'}
          {next &&
            sold !== undefined &&
            ` · ${formatNumber(sold)} of ${formatNumber(next.maxCapacity)} seats sold`}
        </span>
      </RowText>
      <Icon name="chevron-right" class="text-ink-3 text-small" />
    </section>
  );
}
