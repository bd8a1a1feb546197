import { type Price, pay } from '../../common/price';
import { formatNumber } from '../../core/format';
import { updateUI } from '../../core/page';
import type { Tour } from '../../core/record/tour';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';

/** A tour or a plan. */
type Rehearsed = Pick<Tour, 'rehearsalLevel' | 'rehearsedWeek' | 'lineup'>;

const MOST_REHEARSALS = 3;

/** Every act in the lineup makes it more expensive. */
export function rehearsalPrice({ lineup = [] }: Rehearsed): Price & { cash: number } {
  const cash = 5_000 + 1_000 * lineup.length;
  const lacking = ['Rehearsal budget', `You need $${formatNumber(cash)} and 10 energy.`] as const;
  return { cash, energy: 10, bookedAs: 'Tour Rehearsal', tooPoor: lacking, tooTired: lacking };
}

function checkRehearsal({ rehearsalLevel, rehearsedWeek }: Rehearsed): void {
  if (rehearsedWeek === state.week) {
    throw new Refusal('Already rehearsed', 'One rehearsal per game week.', 'info');
  }
  if (rehearsalLevel >= MOST_REHEARSALS) {
    throw new Refusal('Show ready', 'Maximum three rehearsal levels.', 'info');
  }
}

/** Improves all shows of the tour or of the plan. */
export function rehearse(): void {
  const { tour, tourDraft } = state;
  const show = tour.active ? tour : tourDraft;
  if (!show) return;
  checkRehearsal(show);
  const price = rehearsalPrice(show);
  pay(price);
  show.rehearsalLevel += 1;
  show.rehearsedWeek = state.week;
  if (tour.active) tour.upfrontCost += price.cash;
  else if (tourDraft) tourDraft.rehearsalCost += price.cash;
  updateUI();
}

/** Offers a rehearsal for the tour or for the plan. It is the only thing that is paid during planning. */
export function askToRehearse(): void {
  const { tour, tourDraft } = state;
  const show = tour.active ? tour : tourDraft;
  if (!show) return;
  checkRehearsal(show);
  confirmSheet(
    sentence`$${formatNumber(rehearsalPrice(show).cash)} and 10 energy. Each level adds 3 review points, up to 9. One session per game week.`,
    rehearse,
    { title: 'REHEARSE YOUR SHOW', yesLabel: 'Book rehearsal', noLabel: 'Not now', danger: false },
  );
}
