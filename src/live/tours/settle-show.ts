import { checkPrice, type Price, pay, receive } from '../../common/price';
import { uniform } from '../../core/chance';
import { sameId } from '../../core/ids';
import { orZero, within } from '../../core/numbers';
import { updateUI } from '../../core/page';
import type { Tour } from '../../core/record/tour';
import {
  isPending,
  isPlayed,
  type ShowSettlement,
  type TicketLedger,
  type TourStop,
} from '../../core/record/tour-stop';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { attendance, sectionsOf } from './attendance';
import {
  getTourShowEnergyCost,
  getTourWeeklyShowLimit,
  hasStaff,
  moraleLost,
  productionOf,
} from './equipment';
import { sellAtStand } from './merch-stand';
import { cvtUpdateTourMilestones } from './milestones';
import { titled } from './refuse';
import { triggerTourRandomEvent } from './road-events';
import { nextStopIndex } from './schedule';
import { setlistOf, setlistStrength } from './setlist';
import { cents } from './tickets/cents';
import { inventoryLedger } from './tickets/inventory';
import { ticketLedger } from './tickets/ledger';
import { LABEL_SHARE_OF_SHOWS, settlement } from './tickets/settlement';

/** What a show costs the player. */
export function showPrice(tour: Tour): Price {
  const energy = getTourShowEnergyCost(tour);
  return { energy, tooTired: ['Exhausted', `You need ${energy} Energy to perform.`] };
}

/** The crew can't play another show this week. Screens show this on a card of its own. */
export class CrewNeedsRest extends Refusal {}

/** Refuses if the show can't be played now. If the player is also too tired, the message is about that. */
export function checkShow(id: unknown): { tour: Tour; stop: TourStop } {
  const { tour, week } = state;
  if (!tour.active) throw new Refusal('Not On Tour', 'You are not currently on an active tour.');
  checkPrice(showPrice(tour));
  const stop = tour.schedule.find((date) => sameId(date.id, id));
  if (!stop) throw new Refusal('Error', 'No show found at this stop.');
  if (tour.phase === 'selling') {
    throw new Refusal('Tickets on sale', 'Launch the performing phase before playing a show.');
  }
  if (stop.scheduledWeek > week) {
    throw new Refusal('Upcoming Show', 'Advance to the scheduled week or reschedule this show.');
  }
  if (isPlayed(stop)) throw new Refusal('Already Done', 'This show is already completed.');
  if (!isPending(stop)) throw new Refusal('Cancelled', 'This show has been cancelled.');
  titled('Ticket setup', () => checkTickets(tour, stop));
  const limit = getTourWeeklyShowLimit(tour);
  if (tour.showsThisWeek >= limit) {
    const played = `You've done ${limit} shows this week.`;
    throw new CrewNeedsRest('Week Limit Reached', `${played} Advance to the next week to keep performing.`);
  }
  return { tour, stop };
}

const checkTickets = (tour: Tour, { maxCapacity }: TourStop): TicketLedger =>
  ticketLedger({
    capacity: maxCapacity,
    tiers: sectionsOf(tour),
    price: tour.setup.ticketPrice || 50,
    overrides: tour.salePriceOverrides,
    fillRate: 0,
    buzz: 0,
  });

/** Plays a show: pays out the tickets and changes fans, buzz and the crew's mood. Opens no screen. */
export function settleShow(id: unknown): TourStop {
  const { tour, stop } = checkShow(id);
  // The tickets may use up a sale.
  refuseUnread();
  const strength = setlistStrength(setlistOf(tour, stop));
  const ticket = ticketsOf(tour, stop, strength);
  pay(showPrice(tour));
  const luck = uniform(0.6, 1);
  const stand = sellAtStand(tour, ticket.ticketsSold, luck);
  const ledger = settlement(ticket, { ...termsOf(tour, strength), luck, ...stand });
  Object.assign(stop, resultOf(tour, stop, ledger), {
    merchUnitsSold: stand.units,
    reviewScore: reviewOf(tour, strength, stop.guests?.length ?? 0),
  });
  receive({ cash: ledger.net, bookedAs: 'Tour Show', of: stop.city });
  moveCareer(tour, ticket.ticketsSold, strength);
  tour.earnings = cents(tour.earnings + ledger.net);
  if (stop.inventory) stop.inventory.settled = true;
  state.liveReputation = Math.min(
    100,
    Math.round(state.liveReputation * 0.8 + orZero(stop.reviewScore) * 0.2),
  );
  cvtUpdateTourMilestones(tour, stop);
  tour.currentStopIndex = nextStopIndex(tour);
  triggerTourRandomEvent(tour);
  updateUI();
  return stop;
}

/** The tickets sold in advance. For dates from older careers, they are worked out now. */
function ticketsOf(tour: Tour, stop: TourStop, strength: number): TicketLedger {
  const isFlashSale = tour.flashSaleUsed === true && !tour.flashSaleClaimed;
  const ticket = stop.inventory
    ? inventoryLedger(stop.inventory)
    : attendance({ tour, stop, strength, isFlashSale });
  if (isFlashSale) tour.flashSaleClaimed = true;
  return ticket;
}

/** Acts who only play a part of the evening get less of the ticket income. */
const ROLE_SHARES: Partial<Record<Tour['format'], number>> = { opening: 0.35, support: 0.55 };

/** How the ticket income is divided. */
function termsOf(tour: Tour, strength: number) {
  const { format, lineup, playerGateShare } = tour;
  // Older careers have no list of the acts on a shared tour.
  const role = format === 'coheadline' && !lineup ? 0.75 : (ROLE_SHARES[format] ?? 1);
  return {
    artistShare: (0.38 + Math.min(0.1, strength * 0.1)) * role,
    playerShare: playerGateShare || 1,
    tech: hasStaff(tour, 'tech') ? 1.05 : 1,
    labelRate: state.label.signed ? LABEL_SHARE_OF_SHOWS : 0,
  };
}

function moveCareer(tour: Tour, tickets: number, strength: number): void {
  const stylist = hasStaff(tour, 'stylist');
  const fans = Math.floor(tickets * (0.025 + strength * 0.035 + (stylist ? 0.01 : 0)));
  state.fans += fans;
  tour.fansGained += fans;
  state.buzz += Math.max(1, Math.floor(productionOf(tour).buzzBonus * 2 + (stylist ? 2 : 0)));
  tour.morale = Math.max(0, tour.morale - moraleLost(tour));
  tour.showsThisWeek += 1;
}

function resultOf(tour: Tour, { maxCapacity }: TourStop, ledger: ShowSettlement): Partial<TourStop> {
  const { ticketsSold, ticketGross } = ledger.ticket;
  return {
    status: 'completed',
    ledger,
    ticketsSold,
    ticketGross,
    netEarnings: ledger.net,
    merchRevenue: ledger.merchGross - ledger.merchCost,
    fillRate: maxCapacity > 0 ? Math.round((ticketsSold / maxCapacity) * 100) : 0,
    showWeek: state.week,
    production: productionOf(tour).name,
    opener: tour.opener?.name ?? null,
  };
}

/** The score of a show, from 50 to 100. It depends on the songs, rehearsals, guests, the crew and luck. */
function reviewOf(tour: Pick<Tour, 'setup' | 'rehearsalLevel'>, strength: number, guests: number): number {
  const score =
    58 +
    strength * 22 +
    (productionOf(tour).buzzBonus - 1) * 10 +
    Math.min(9, tour.rehearsalLevel * 3) +
    Math.min(5, guests * 2) +
    (hasStaff(tour, 'tech') ? 5 : 0) +
    (hasStaff(tour, 'stylist') ? 3 : 0) +
    uniform(-4, 4);
  return within(50, Math.round(score), 100);
}
