import { addPostToFeed } from '../../common/posts';
import { addNewest } from '../../core/add-newest';
import { afterThe } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { FinishedTour } from '../../core/record/past-tour';
import type { Tour } from '../../core/record/tour';
import { isPending, isPlayed, type TourStop } from '../../core/record/tour-stop';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { confirmSheet } from '../../shell/overlays/question';
import { cvtPrepareHeavyAction } from '../../shell/performance/prepare-heavy-action';
import { cvtFinalizeTourMilestones } from './milestones';
import { refundInventory } from './tickets/inventory';
import { clearActiveTourMerchLinks } from './tour-merch';

/** How many weeks the crew rests after a tour. */
const REST = { finished: 10, cancelled: 5 };

/** Ends the tour and adds it to the archive. Returns its entry, or null if there is no tour. */
export function finishActiveTour(): FinishedTour | null {
  const { tour } = state;
  if (!tour.active) return null;
  if (tour.schedule.some(isPending)) {
    throw new Refusal('Dates remaining', 'Perform or cancel remaining shows first.');
  }
  cvtPrepareHeavyAction();
  // Count the milestones before the tour is in the archive, or it could be counted twice.
  cvtFinalizeTourMilestones(tour);
  const entry = finishedTour(tour);
  addNewest('tourHistory', entry);
  rest(tour, REST.finished);
  addPostToFeed(
    state.name,
    `Just wrapped up the ${afterThe(tour.name)}! Thank you to all my fans! \u2764\uFE0F #TourLife`,
  );
  showToast('Notification', 'Tour Completed Successfully');
  updateUI();
  return entry;
}

export function askToCancelTour(): void {
  if (!state.tour.active) return;
  confirmSheet(
    'All upcoming dates will be cancelled. Recorded ticket receipts are refunded by the promoter. Your completed-show earnings stay intact; prepaid guarantees, crew, travel and venue costs are not returned. −5 buzz and live reputation.',
    cancelRemainingTour,
    { title: 'CANCEL THE REMAINING TOUR?', yesLabel: 'Confirm tour cancellation', noLabel: 'Keep the tour' },
  );
}

/** Cancels all remaining dates and ends the tour. Fans remember this for a while. */
export function cancelRemainingTour(): void {
  const { tour } = state;
  if (!tour.active) return;
  for (const stop of tour.schedule.filter(isPending)) cancelStop(stop);
  addNewest('tourHistory', {
    ...tour,
    schedule: withoutSales(tour.schedule),
    active: false,
    cancelled: true,
    year: state.date.getFullYear(),
    cities: tour.schedule.filter(isPlayed).length,
  });
  rest(tour, REST.cancelled);
  state.buzz = Math.max(0, state.buzz - 5);
  state.liveReputation = Math.max(0, state.liveReputation - 5);
  updateUI();
}

/** Cancels a date. Ticket buyers get their money back, but the player doesn't. */
export function cancelStop(stop: TourStop): void {
  if (stop.inventory) refundInventory(stop.inventory);
  stop.status = 'cancelled';
  stop.cancelledWeek = state.week;
}

function rest(tour: Tour, cooldown: number): void {
  clearActiveTourMerchLinks(tour);
  state.tour = { active: false, cooldown, log: [] };
}

/** The entry of a tour in the archive. */
export const finishedTour = (tour: Tour, year = state.date.getFullYear()): FinishedTour => {
  const { setup } = tour;
  return {
    name: tour.name,
    type: tour.type,
    format: tour.format,
    reach: tour.reach,
    partner: tour.partner,
    upfrontCost: tour.upfrontCost,
    prepaidSetup: tour.prepaidSetup,
    lineup: tour.lineup,
    playerGateShare: tour.playerGateShare,
    region: tour.region,
    earnings: tour.earnings,
    fansGained: tour.fansGained,
    cities: tour.totalStops,
    year,
    cover: tour.cover,
    schedule: withoutSales(tour.schedule),
    setlistName: tour.setlistName,
    setlistOrder: tour.setlistOrder,
    staff: setup.staff,
    transport: setup.transport,
    production: setup.production,
    merch: setup.merch,
    merchItemIds: setup.merchItemIds ?? [],
    merchEarnings: tour.merchEarnings,
    merchGross: tour.merchGross,
    merchUnitsSold: tour.merchUnitsSold,
    opener: tour.opener ?? null,
    liveAlbumRecorded: tour.liveAlbumRecorded === true,
    concertFilmRecorded: tour.concertFilmRecorded === true,
  };
};

/**
 * Drops the weekly sales figures, which only matter during the tour and would be stored for ever. What a played show has
 * sold is in its ledger.
 */
const withoutSales = (schedule: readonly TourStop[]): TourStop[] =>
  schedule.map((stop) => {
    const { inventory, ...rest } = stop;
    if (!inventory) return stop;
    if (stop.ledger) return rest;
    return {
      ...stop,
      inventory: { ...inventory, lines: inventory.lines.map((line) => ({ ...line, batches: [] })) },
    };
  });
