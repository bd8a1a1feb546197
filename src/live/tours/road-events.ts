import { charge } from '../../common/price';
import { chance, pick } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { showToast } from '../../core/page';
import type { Tour } from '../../core/record/tour';
import type { TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import type { TourStaffRole } from '../../data/tours';
import { hasStaff } from './equipment';

interface RoadEvent {
  text: string;
  cost?: number;
  /** A share of the ticket income, because damage is more expensive at larger shows. */
  damage?: number;
  morale?: number;
  buzz?: number;
  isBad?: true;
  /** The member of staff who can prevent it. */
  preventedBy?: TourStaffRole;
}

const EVENTS: readonly [RoadEvent, ...RoadEvent[]] = [
  { text: 'Tour bus broke down! Repair cost $500.', cost: 500, morale: -5, isBad: true },
  { text: 'Groupies snuck backstage! +5 Buzz.', buzz: 5, preventedBy: 'security' },
  { text: 'Local radio interview. +10 Buzz.', buzz: 10 },
  { text: 'Sound system failure during set. -5 Buzz.', buzz: -5, isBad: true, preventedBy: 'tech' },
  { text: 'Fans rushed the stage!', damage: 0.04, morale: -5, isBad: true, preventedBy: 'security' },
];

/** The chance that something happens around a show. */
const EVENT_CHANCE = 0.3;
/** A tour manager prevents some of the bad events, but none of the good ones. */
const SAVED_BY_MANAGER = 0.6;

type Equipped = Pick<Tour, 'setup'>;

/** Whether somebody in the crew prevents this event. No other event happens instead. */
const isPrevented = (tour: Equipped, { preventedBy }: RoadEvent): boolean =>
  preventedBy !== undefined && hasStaff(tour, preventedBy);

/** Sometimes something happens around a show. Its cost is a cost of the tour. */
export function triggerTourRandomEvent(tour: Tour, { city, ticketGross = 0 }: TourStop): void {
  if (!chance(EVENT_CHANCE)) return;
  const event = pick(EVENTS);
  if (isPrevented(tour, event) || (event.isBad && hasStaff(tour, 'manager') && chance(SAVED_BY_MANAGER)))
    return;
  const { text, damage = 0, morale = 0, buzz = 0 } = event;
  // Whoever only gets a part of the ticket income also pays only that part of the damage.
  const cost = event.cost ?? Math.round(ticketGross * damage * (tour.partOfGate ?? 1));
  charge({ cash: cost, bookedAs: 'Tour Repair' });
  tour.upfrontCost += cost;
  tour.morale = Math.max(0, tour.morale + morale);
  state.buzz = Math.max(0, state.buzz + buzz);
  const told = damage > 0 ? `${text} Repairs cost ${formatMoney(cost)}.` : text;
  later(1_000, () => showToast('Tour Event', told));
  // On automatic tours, the player reads about it in the weekly review.
  state.stageNights = [...state.stageNights, { place: city, news: told }];
}
