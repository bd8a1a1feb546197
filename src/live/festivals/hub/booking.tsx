/*
 * Draws the application section of a festival's page. An open application gets its own section
 * with the two possible answers and the odds. Any other state, including none at all, gets a
 * coloured box whose two texts come from `wordsFor`. `Booking` works out once whether the show can
 * be entered and passes that on, so the text and the button can't disagree.
 */
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { fesDecline, fesSubmit } from '../apply';
import { fesApplyWeek, fesDecisionWeek, weeksAway } from '../calendar';
import type { Festival } from '../catalogue.data';
import { fesNightOpen } from '../night/night';
import { fesOdds } from '../pull';
import { type FestivalEntry, isBooked, isUnanswered } from '../record';
import { fesStatusChip } from '../status';
import css from './hub.module.css';

interface BookingProps {
  festival: Festival;
  entry: FestivalEntry | null;
}

/** The state of this year's application, and what the player can do about it now. */
export function Booking({ festival, entry }: BookingProps) {
  const { id, venue, city } = festival;
  // This branch returns first, which is why `wordsFor` has no case for 'open'. A new early exit or
  // a reordering has to keep that in mind, because 'open' would otherwise fall into its default
  // text.
  if (entry?.status === 'open') {
    return (
      <section aria-label="Your application" class="mt-4 grid gap-2">
        <MainButton onClick={() => fesSubmit(id)}>Submit for Consideration</MainButton>
        <p class="small text-center">→ {fesOdds(festival)}% chance at your level</p>
        <PlainButton onClick={() => fesDecline(id)}>Pass on this year</PlainButton>
      </section>
    );
  }
  // Without an entry there is no chip to take a colour from, so a neutral grey stands in.
  const tint = entry ? fesStatusChip(entry).tint : '#8b8b95';
  // Keeps the entry itself rather than a boolean, so that the slot can be read from it below
  // without another null check.
  const booked = entry && isBooked(entry) ? entry : null;
  // Either condition is enough. A booking that is already 'awaiting_night' counts as live whatever
  // the calendar says, while one that is merely accepted needs the festival to be zero weeks away.
  const isLive = booked !== null && (booked.status === 'awaiting_night' || weeksAway(festival) === 0);
  const [title, line] = wordsFor(festival, entry, isLive);
  return (
    <section aria-label="Your application" class={css.standing} style={{ '--tint': tint }}>
      <b class="block">{title}</b>
      {booked && <p class={css.slot}>{booked.slot ?? 'Undercard'}</p>}
      <p class="small mt-1">{line}</p>
      {isLive && (
        <div class="mt-3 grid gap-2 text-center">
          <MainButton onClick={() => fesNightOpen(id)}>Head to the Festival</MainButton>
          <p class="small">
            <bdi>{venue}</bdi>, {city}
          </p>
        </div>
      )}
    </section>
  );
}

function wordsFor(
  festival: Festival,
  entry: FestivalEntry | null,
  isLive: boolean,
): readonly [title: string, line: string] {
  const reopens = `Applications reopen in week ${fesApplyWeek(festival)}.`;
  const away = weeksAway(festival);
  switch (entry?.status) {
    case 'submitted':
      // The one status 'submitted' covers two situations. Only an application that can still get
      // an answer shows the week of the decision; the other one points to the next window instead.
      return isUnanswered(entry)
        ? ['You never got an answer', `The bill was settled while you were away. ${reopens}`]
        : [
            'Submitted — awaiting the bill',
            `Bookers confirm in week ${fesDecisionWeek(festival)}. Buzz and chart position between now and then still count.`,
          ];
    case 'accepted':
    case 'awaiting_night':
      // `isLive` goes before the countdown, so an 'awaiting_night' entry says that the gates are
      // open even if `away` isn't 0. Otherwise 1 gives "Gates in 1 week." and 3 gives "Gates in 3
      // weeks."
      return [
        'You are on the bill',
        isLive ? 'Gates are open. It is this week.' : `Gates in ${away} ${away === 1 ? 'week' : 'weeks'}.`,
      ];
    case 'rejected':
      return ['Not on this year’s bill', `${reopens} Standing is built across years.`];
    case 'declined':
      return ['You passed this year', 'They noticed.'];
    case 'performed':
    case 'flopped':
      // The result is tested before the status, so a no-show gets its own title under either
      // status. Without a slot, the line falls back to 'Festival set'.
      return [
        entry.result === 'no-show'
          ? "You didn't show up"
          : entry.status === 'performed'
            ? 'You performed here'
            : 'Your set is complete',
        `${entry.slot ?? 'Festival set'} · ${entry.year}`,
      ];
    // Reached when there is no entry, since `entry?.status` is then undefined, and also by a
    // status without a case above.
    default:
      return [
        `Applications open in week ${fesApplyWeek(festival)}`,
        'You will get an email when the window opens.',
      ];
  }
}
