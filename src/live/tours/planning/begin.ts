import { refuseOnBreak } from '../../../common/career-guard';
import { refuseWhileFilming } from '../../../common/filming';
import { within } from '../../../core/numbers';
import { open, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { Refusal, whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { FEWEST_SONGS } from '../draft/checks';
import { TOUR_FORMATS } from '../draft/choices.data';
import { changePlan, type TourDraft } from '../draft/draft';
import { reachOf, withStops } from '../draft/nights';
import { bestHouses, proposedAgain, proposePlan } from '../draft/propose';
import { partnerFor } from '../lineup/offers';
import type { PlannedStop } from '../route/planned-stop';

/** Refuses if the player can't plan a tour now. */
function checkPlanning(): void {
  refuseOnBreak('tour');
  refuseWhileFilming();
  const { cooldown = 0 } = state.tour;
  if (cooldown > 0) {
    const left =
      cooldown === 1 ? '1 week until the next tour.' : sentence`${cooldown} weeks until the next tour.`;
    throw new Refusal('Crew resting', left);
  }
  if (state.songs.filter(isReleased).length < FEWEST_SONGS) {
    throw new Refusal('Build your catalog', 'You need five released songs to tour.');
  }
}

export const whyNoTour = (): string | null => whyNot(checkPlanning);

/** Opens the unfinished plan, or a new one. `format` is the role that the player wants. */
export function planTour(format?: TourDraft['format']): void {
  if (state.tour.active) {
    open('touring');
    return;
  }
  checkPlanning();
  const waiting = state.tourDraft;
  if (waiting) changePlan(bringForward(waiting));
  else state.tourDraft = proposePlan(format);
  updateUI();
  open('tour-planner');
  if (waiting && format && format !== waiting.format) askForFormat(waiting, format);
}

/** Asks before the role in an unfinished plan is changed. */
function askForFormat({ title, format: before }: TourDraft, format: TourDraft['format']): void {
  const nameOf = (id: TourDraft['format']) => TOUR_FORMATS.find((each) => each.id === id)!.label;
  const stays = format === 'residency' ? ' All its nights will be at one venue.' : '';
  confirmSheet(
    sentence`${title.trim() || 'This tour'} is planned as: ${nameOf(before)}.${stays}`,
    () => chooseFormat(format),
    {
      title: `Change your plan to: ${nameOf(format)}?`,
      yesLabel: 'Change the plan',
      noLabel: 'Keep it as it is',
      danger: false,
    },
  );
}

/** After years, the venues and songs of an old plan no longer fit, so a new one is suggested. Rehearsals are kept. */
export function planAnother(): void {
  const before = state.tourDraft;
  if (!before) return;
  checkPlanning();
  const { rehearsalLevel, rehearsedWeek, rehearsalCost } = before;
  state.tourDraft = { ...proposePlan(), rehearsalLevel, rehearsedWeek, rehearsalCost };
  planTour();
}

/** With these roles, a tour has fewer shows, or all of them in one city. */
const OTHER_ROUTES: readonly TourDraft['format'][] = ['promo', 'residency'];

/**
 * Changes the role. If the player has chosen the dates, a residency moves them all to the venue of the first one, and
 * changing back restores the other cities. Otherwise, dates that suit the new role are suggested.
 */
export function chooseFormat(format: TourDraft['format']): void {
  const plan = state.tourDraft;
  if (!plan || plan.format === format) return;
  changePlan({ format, partner: partnerFor({ ...plan, format }) });
  const { stops } = plan;
  if (plan.isProposed) {
    if (OTHER_ROUTES.some((role) => role === format || role === plan.format)) {
      changePlan(proposedAgain(state.tourDraft!));
    }
  } else if (format === 'residency') {
    changePlan({ routeBefore: stops });
    moveNights(() => stops[0]);
  } else if (plan.format === 'residency' && plan.routeBefore) {
    moveNights((night) => plan.routeBefore!.find(({ id }) => id === night.id));
  }
}

/** Moves every show to another venue in the same week. */
function moveNights(hallFor: (night: PlannedStop) => PlannedStop | undefined): void {
  const plan = state.tourDraft!;
  const stops = plan.stops.map((night) => {
    const { id, scheduledWeek } = night;
    return { ...(hallFor(night) ?? night), id, scheduledWeek };
  });
  if (stops.some(({ venueId }, place) => venueId !== plan.stops[place]!.venueId)) {
    changePlan({ ...withStops(plan, stops), reach: reachOf(stops) });
  }
}

/** If weeks have passed since the plan was made, all dates move forward by the same number of weeks. */
function bringForward({ stops, saleWeeks }: TourDraft): Partial<TourDraft> {
  const late = state.week + saleWeeks - firstWeek(stops);
  return late > 0 ? { stops: moved(stops, late) } : {};
}

const firstWeek = (stops: TourDraft['stops']): number =>
  Math.min(...stops.map(({ scheduledWeek }) => scheduledWeek));

const moved = (stops: TourDraft['stops'], weeks: number): TourDraft['stops'] =>
  stops.map((stop) => ({ ...stop, scheduledWeek: stop.scheduledWeek + weeks }));

/**
 * Sets the weeks of ticket sales, from 1 to 8. If the route begins right after them, it moves along. If not, it only
 * moves if necessary.
 */
export function setSaleWeeks(weeks: number): void {
  const plan = state.tourDraft;
  if (!plan) return;
  const saleWeeks = within(1, weeks, 8);
  const followsSale = firstWeek(plan.stops) === state.week + plan.saleWeeks;
  const stops = followsSale ? moved(plan.stops, saleWeeks - plan.saleWeeks) : plan.stops;
  changePlan({ saleWeeks, stops, ...bringForward({ ...plan, stops, saleWeeks }) });
}

/** Suggests dates and venues that fit the player's fame and money. */
export function suggestRoute(): void {
  if (state.tourDraft) changePlan(bestHouses(state.tourDraft));
}
