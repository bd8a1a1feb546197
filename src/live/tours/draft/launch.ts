/*
 * Turns the plan in `state.tourDraft` into a tour on sale, and works out its price, its cover and
 * the player's share of the gate on the way. `launchTour` checks the plan, builds the whole tour
 * and takes the cash before it replaces the draft in `state`. Merch and songs are looked up by id
 * while the tour is built, so entries that no longer exist don't get into it.
 */
import { type Price, pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { nextId } from '../../../core/ids';
import { sumOf } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { makeTour, type Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { calendarOf } from '../route/tour-date';
import { createInventory } from '../tickets/inventory';
import { linkTourMerch } from '../tour-merch';
import { TOUR_REGIONS } from '../venues/venue';
import { venueWithId } from '../venues/venue-catalogue';
import { checkLaunch } from './checks';
import { TOUR_SCALES } from './choices.data';
import { saleWeeksOf, type TourDraft } from './draft';
import { quote } from './quote';

/**
 * Charges the same quote that the tour keeps as `prepaidSetup`. The rehearsal cost isn't part of
 * it and only counts in the tour's `upfrontCost`.
 */
export const launchPrice = (plan: TourDraft): Price => ({
  cash: quote(plan).total,
  activity: 'tour',
  bookedAs: 'Tour Setup',
  of: plan.title.trim(),
  tooPoor: ['Cannot launch tour', 'Not enough cash for the prepaid setup.'],
});

/** Pays for the plan and puts the tour on sale. */
export function launchTour(): void {
  const plan = state.tourDraft;
  if (!plan) return;
  // The result is ignored, so this can stop a launch only by throwing. It has to come before the
  // payment, or a refused plan would cost money.
  checkLaunch(plan);
  const tour = tourFrom(plan, `tour-${nextId()}`);
  pay(launchPrice(plan));
  state.tour = tour;
  state.tourDraft = null;
  linkTourMerch(tour);
  showToast('Tour Launched', sentence`${tour.name} is now on sale!`, 'success');
  updateUI();
}

/** The chosen artwork, or else the player's picture. */
export const coverOf = ({ cover }: TourDraft): string => cover || state.avatar || '';

/** The player's share of what the artists get. All headliners share it equally; other acts are paid a fee. */
const gateShare = ({ lineup }: TourDraft): number =>
  1 / (1 + lineup.filter(({ role }) => role === 'headline').length);

/** The tour that a plan becomes. */
function tourFrom(plan: TourDraft, id: string): Tour {
  const { title, stops, lineup, ticketTiers, setlistName, format, reach, partner, autoRun } = plan;
  const prepaidSetup = quote(plan);
  // Taken from the first stop in the plan's own order, which needn't be the earliest show.
  // Undefined if no region matches.
  const region = TOUR_REGIONS.find((row) => row.id === stops[0]?.regionId);
  const { name, cost, capacity } = TOUR_SCALES[plan.scale];
  const products = new Set(state.merch.map((item) => String(item.id)));
  const merchItemIds = plan.merchItemIds.filter((item) => products.has(item));
  // Leads from the id as text to the id as stored, so a setlist entry matches whether it is a
  // number or a string. Entries without a song are dropped.
  const songs = new Map(state.songs.map((song) => [String(song.id), song.id]));
  return makeTour({
    id,
    schemaVersion: 3,
    launchWeek: state.week,
    name: typedOr(title, 'Untitled Tour'),
    cover: coverOf(plan),
    format,
    reach,
    partner,
    autoRun,
    saleWeeks: saleWeeksOf(plan),
    region,
    setup: {
      scale: { id: plan.scale, name, cost, capacity },
      region,
      transport: plan.transport,
      production: plan.production,
      staff: [...plan.staff],
      merch: merchItemIds.length > 0,
      merchItemIds,
    },
    ticketTiers: structuredClone(ticketTiers),
    setlistName,
    setlistOrder: plan.setlistOrder.flatMap((song) => songs.get(String(song)) ?? []),
    lineup: structuredClone(lineup),
    playerGateShare: gateShare(plan),
    opener:
      lineup.length > 0
        ? { name: lineup.map((act) => act.name).join(', '), buzz: sumOf(lineup, ({ buzz }) => buzz) }
        : null,
    prepaidSetup,
    upfrontCost: prepaidSetup.total + plan.rehearsalCost,
    rehearsalLevel: plan.rehearsalLevel,
    rehearsedWeek: plan.rehearsedWeek,
    schedule: scheduleOf(plan, id),
    totalStops: stops.length,
  });
}

/**
 * Ids are numbered after sorting: stops in weeks 14, 12 and 13 end in 2, 0 and 1. `outlook` sorts
 * by the same week to match its nights to the planned stops by place, so both orders must stay
 * alike.
 */
const scheduleOf = ({ stops, ticketTiers }: TourDraft, tourId: string): TourStop[] =>
  [...stops]
    .sort((one, other) => one.scheduledWeek - other.scheduledWeek)
    .map(({ type, ...stop }, place) => ({
      ...stop,
      id: `${tourId}-${place}`,
      venueCapacity: venueWithId(stop.venueId)?.cap ?? stop.venueCapacity,
      status: 'scheduled',
      performed: false,
      calendar: calendarOf(stop.scheduledWeek),
      inventory: createInventory(stop.maxCapacity, ticketTiers),
    }));
