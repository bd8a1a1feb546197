/*
 * Warns about two kinds of tour dates: those after the foreseen end of the artist's life, and
 * pending ones whose week has passed. Both components compare scheduledWeek with the current week,
 * render nothing if no date matches, and share the card in Note.
 */
import { foreseenEnd } from '../../common/lifetime';
import { isPending, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { counted } from '../../music/catalog/counted';
import { Icon } from '../../ui/icon';

type Dates = readonly Pick<TourStop, 'scheduledWeek'>[];

/** Says which dates the artist won't live to play, once the doctor knows it. */
export function DatesAtRisk({ dates }: { dates: Dates }) {
  // Undefined means that no end is known, so no date counts as lost.
  const weeks = foreseenEnd();
  // In week 100 with 8 weeks left, a show in week 108 can still be played, and one in week 109 is
  // lost.
  const lost =
    weeks === undefined ? 0 : dates.filter(({ scheduledWeek }) => scheduledWeek > state.week + weeks).length;
  if (lost === 0) return null;
  return (
    <Note icon="heart-crack">
      Your doctor doesn't expect you to live to see{' '}
      {lost === dates.length ? 'these dates' : `the last ${counted(lost, 'date')}`}.
    </Note>
  );
}

/** Says that dates wait whose week has gone by, as after a time in prison. */
export function DatesLeftBehind({ dates }: { dates: readonly TourStop[] }) {
  // A date in the current week isn't late yet.
  const late = dates.filter(
    (stop) => isPending(stop) && stop.scheduledWeek > 0 && stop.scheduledWeek < state.week,
  );
  if (late.length === 0) return null;
  return (
    <Note icon="clock-rotate-left">
      <b>{late.length === 1 ? '1 date waited for you.' : sentence`${late.length} dates waited for you.`}</b>{' '}
      The tickets are still good, and you can play two shows a week.
    </Note>
  );
}

const Note = ({ icon, children }: { icon: string; children: preact.ComponentChildren }) => (
  <p class="card my-3 flex items-center gap-3 text-[14px]">
    <Icon name={icon} class="text-gold" /> <span class="min-w-0">{children}</span>
  </p>
);
