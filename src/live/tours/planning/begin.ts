import { refuseOnBreak } from '../../../common/career-guard';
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
import { bestHouses, proposePlan } from '../draft/propose';
import { partnerFor } from '../lineup/offers';
import type { PlannedStop } from '../route/planned-stop';

/** Refuses whoever can't plan a tour now. */
function checkPlanning(): void {
  refuseOnBreak('tour');
  const { cooldown = 0 } = state.tour;
  if (cooldown > 0) throw new Refusal('Crew resting', `${cooldown} weeks until the next tour.`);
  if (state.songs.filter(isReleased).length < FEWEST_SONGS) {
    throw new Refusal('Build your catalog', 'You need five released songs to tour.');
  }
}

export const whyNoTour = (): string | null => whyNot(checkPlanning);

/** Opens the plan that was left, or a new one. A `format` is the role that the player wants to have on it. */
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

/** A look at another role changes nothing in a plan that waits. */
function askForFormat({ title, format: before }: TourDraft, format: TourDraft['format']): void {
  const nameOf = (id: TourDraft['format']) => TOUR_FORMATS.find((each) => each.id === id)!.label;
  const stays = format === 'residency' ? ' All its nights will be in one hall.' : '';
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

/** Years later the halls and songs of an old plan don't fit any more. What was rehearsed does. */
export function planAnother(): void {
  const before = state.tourDraft;
  if (!before) return;
  checkPlanning();
  const { rehearsalLevel, rehearsedWeek, rehearsalCost } = before;
  state.tourDraft = { ...proposePlan(), rehearsalLevel, rehearsedWeek, rehearsalCost };
  planTour();
}

/** A residency stays in the hall of its first night. Whoever thinks better of it goes to the other cities again. */
export function chooseFormat(format: TourDraft['format']): void {
  const plan = state.tourDraft;
  if (!plan || plan.format === format) return;
  changePlan({ format, partner: partnerFor({ ...plan, format }) });
  const { stops } = plan;
  if (format === 'residency') {
    changePlan({ routeBefore: stops });
    moveNights(() => stops[0]);
  } else if (plan.format === 'residency') {
    moveNights((night) => plan.routeBefore?.find(({ id }) => id === night.id));
  }
}

/** Each night keeps its week. */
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

/** Weeks have passed since the plan was left: its dates keep their distances and come after the sale. */
function bringForward({ stops, saleWeeks }: TourDraft): Partial<TourDraft> {
  const late = state.week + saleWeeks - firstWeek(stops);
  return late > 0 ? { stops: moved(stops, late) } : {};
}

const firstWeek = (stops: TourDraft['stops']): number =>
  Math.min(...stops.map(({ scheduledWeek }) => scheduledWeek));

const moved = (stops: TourDraft['stops'], weeks: number): TourDraft['stops'] =>
  stops.map((stop) => ({ ...stop, scheduledWeek: stop.scheduledWeek + weeks }));

/** Between 1 and 8. A route that begins right after the sale goes on doing so; another one only makes room. */
export function setSaleWeeks(weeks: number): void {
  const plan = state.tourDraft;
  if (!plan) return;
  const saleWeeks = within(1, weeks, 8);
  const followsSale = firstWeek(plan.stops) === state.week + plan.saleWeeks;
  const stops = followsSale ? moved(plan.stops, saleWeeks - plan.saleWeeks) : plan.stops;
  changePlan({ saleWeeks, stops, ...bringForward({ ...plan, stops, saleWeeks }) });
}

/** The nights and houses that somebody with the player's means would choose. */
export function suggestRoute(): void {
  if (state.tourDraft) changePlan(bestHouses(state.tourDraft));
}
