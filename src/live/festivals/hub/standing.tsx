/*
 * Turns the player's entry for a festival into a small panel with a title, a line of text and, for
 * a booked act, the slot. `wordsFor` picks the words by status, and `Standing` draws nothing if it
 * gets no title back. Both only read the entry and the calendar, so the waiting times are worked
 * out again at each draw.
 */
import { fesApplyWeek, fesDecisionWeek, untilFestivalWeek, weeksAway } from '../calendar';
import type { Festival } from '../catalogue.data';
import { isNightOn } from '../is-night-on';
import { type FestivalEntry, isUnanswered } from '../record';
import { fesStatusChip } from '../status';
import css from './hub.module.css';

interface StandingProps {
  festival: Festival;
  entry: FestivalEntry | null;
}

/** The state of this year's application. While the player can still apply, `ApplyDock` shows the rest. */
export function Standing({ festival, entry }: StandingProps) {
  const [title, line] = wordsFor(festival, entry);
  if (!title) return null;
  // A missed year gets the same gray as no entry at all. The two share their words as well.
  const tint = entry && entry.status !== 'missed' ? fesStatusChip(entry).tint : '#8b8b95';
  // TypeScript follows this constant back to `entry`, so the slot below can be read without
  // another null check.
  const isBooked = entry?.status === 'accepted' || entry?.status === 'awaiting_night';
  return (
    <section aria-label="Your application" class={css.standing} style={{ '--tint': tint }}>
      <b class="block">{title}</b>
      {isBooked && <p class={css.slot}>{entry.slot ?? 'Undercard'}</p>}
      <p class="small mt-1">{line}</p>
    </section>
  );
}

function wordsFor(festival: Festival, entry: FestivalEntry | null): [title?: string, line?: string] {
  const reopens = untilFestivalWeek(fesApplyWeek(festival));
  const away = weeksAway(festival);
  switch (entry?.status) {
    case 'open':
      return [];
    case 'submitted':
      if (isUnanswered(entry))
        return [
          'You never got an answer',
          `The bill was settled while you were away. Applications reopen ${reopens}.`,
        ];
      return [
        'Submitted — awaiting the bill',
        `Bookers confirm ${untilFestivalWeek(fesDecisionWeek(festival))}. Buzz and chart position between now and then still count.`,
      ];
    case 'accepted':
    case 'awaiting_night':
      return [
        'You are on the bill',
        isNightOn(festival, entry)
          ? 'Gates are open. It is this week.'
          : `Gates in ${away} ${away === 1 ? 'week' : 'weeks'}.`,
      ];
    case 'rejected':
      return ['Not on this year’s bill', `Applications reopen ${reopens}. Standing is built across years.`];
    case 'declined':
      return ['You passed this year', 'They noticed.'];
    case 'performed':
    case 'flopped':
      // The no-show is tested before the status, because `missFestivals` stores it as `flopped`.
      // Tested later, it would read as a completed set.
      return [
        entry.result === 'no-show'
          ? "You didn't show up"
          : entry.status === 'performed'
            ? 'You performed here'
            : 'Your set is complete',
        `${entry.slot ?? 'Festival set'} · ${entry.year}`,
      ];
    // Reached without an entry, when the status is undefined, and with `missed`.
    default:
      return [`Applications open ${reopens}`, 'You will get an email when the window opens.'];
  }
}
