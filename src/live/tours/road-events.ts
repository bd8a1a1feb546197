/*
 * Draws at most one random incident for a show and applies it to money, tour morale and buzz at
 * once, while the message follows later. Staff on the tour lower the odds or rule out certain
 * incidents.
 */
import { charge } from '../../common/price';
import { chance, pick } from '../../core/chance';
import { showToast } from '../../core/page';
import type { Tour } from '../../core/record/tour';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { hasStaff } from './equipment';
import type { TourStaffRole } from './equipment.data';

interface RoadEvent {
  text: string;
  cash?: number;
  morale?: number;
  buzz?: number;
  /** It doesn't happen with this member of staff. */
  preventedBy?: TourStaffRole;
}

/**
 * The amounts in the texts are written by hand, so change them together with the fields. At least
 * one event must have no preventedBy, or a full crew could leave nothing to pick.
 */
const EVENTS: readonly RoadEvent[] = [
  { text: 'Tour bus broke down! Repair cost $500.', cash: 500, morale: -5 },
  { text: 'Groupies snuck backstage! +5 Buzz.', buzz: 5, preventedBy: 'security' },
  { text: 'Local radio interview. +10 Buzz.', buzz: 10 },
  { text: 'Sound system failure during set. -5 Buzz.', buzz: -5, preventedBy: 'tech' },
];

/** Sometimes something happens around a show. */
export function triggerTourRandomEvent(tour: Tour): void {
  if (!chance(hasStaff(tour, 'manager') ? 0.12 : 0.3)) return;
  const possible = EVENTS.filter(({ preventedBy }) => !preventedBy || !hasStaff(tour, preventedBy));
  const { text, cash = 0, morale = 0, buzz = 0 } = pick(possible)!;
  charge({ cash, bookedAs: 'Tour Repair' });
  // Morale stops at 0: a tour at 3 that loses 5 ends at 0.
  tour.morale = Math.max(0, tour.morale + morale);
  state.buzz = Math.max(0, state.buzz + buzz);
  later(1_000, () => showToast('Tour Event', text));
}
