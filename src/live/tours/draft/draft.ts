import { nextId } from '../../../core/ids';
import { keepInCareer } from '../../../core/keep-in-career';
import { within } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import {
  lineupAct,
  type TicketSection,
  type TourLineupAct,
  type TourPlan,
  type TourSetup,
} from '../../../core/record/tour';
import { stops } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import type { PlannedStop } from '../route/planned-stop';
import { type ScaleId, scaleOfHall } from '../scales';
import { FIRST_SECTIONS } from './choices.data';

/** The steps in which a tour is planned, in their order. */
export const STEPS = ['show', 'route', 'review'] as const;
export type Step = (typeof STEPS)[number];

/** A planned tour. It is stored until the player launches it or gives it up. */
export interface TourDraft
  extends Pick<TourPlan, 'cover' | 'format' | 'reach' | 'partner' | 'saleWeeks' | 'autoRun'>,
    Pick<TourPlan, 'setlistName' | 'setlistOrder'>,
    Pick<TourSetup, 'transport' | 'production' | 'staff'> {
  /** Tells a plan from the next one. */
  id?: number;
  title: string;
  scale: ScaleId;
  /** In the order in which they were booked. */
  stops: PlannedStop[];
  ticketTiers: TicketSection[];
  lineup: TourLineupAct[];
  merchItemIds: string[];
  /** The number of the current step, from 1. */
  step: number;
  /** The week in which the plan was begun, until the player closes it. */
  openedWeek?: number;
  /** Rehearsals are paid during planning. The player keeps them even if the plan is given up. */
  rehearsalLevel: number;
  rehearsedWeek?: number;
  rehearsalCost: number;
}

interface PlanningFields {
  tourDraft: TourDraft | null;
}

declare module '../../../core/record/career' {
  interface Career extends PlanningFields {}
}

keepInCareer<PlanningFields>(
  {
    'tourDraft.stops': {
      ...stops,
      least: { city: '', venue: '', venueId: '', maxCapacity: 0, venueCapacity: 0, scheduledWeek: 0 },
      ownIds: true,
    },
    'tourDraft.setlistOrder': { holds: 'songIds' },
    'tourDraft.staff': { holds: 'texts' },
    'tourDraft.ticketTiers': { least: { id: '', name: '', pct: 0, price: 0 } },
    'tourDraft.lineup': lineupAct,
    'tourDraft.merchItemIds': { holds: 'texts' },
  },
  () => ({ tourDraft: null }),
);

/** An empty plan. `format` is the player's role. */
export const newPlan = (format: TourDraft['format'] = 'headline'): TourDraft => ({
  id: nextId(),
  title: '',
  cover: null,
  format,
  reach: 'regional',
  partner: '',
  scale: 'small',
  transport: 'bus',
  production: 'basic',
  staff: [],
  saleWeeks: 2,
  autoRun: false,
  setlistName: '',
  setlistOrder: [],
  stops: [],
  ticketTiers: FIRST_SECTIONS.map((section) => ({ ...section })),
  lineup: [],
  merchItemIds: [],
  step: 1,
  rehearsalLevel: 0,
  rehearsalCost: 0,
});

/** An empty field counts as one week. */
export const saleWeeksOf = ({ saleWeeks }: Pick<TourDraft, 'saleWeeks'>): number => within(1, saleWeeks, 8);

/** Changes the open plan, if there is one. */
export function changePlan(change: Partial<TourDraft>): void {
  if (!state.tourDraft) return;
  state.tourDraft = { ...state.tourDraft, ...change };
  updateUI();
}

/** The plan with more dates. The first new one says for which size of venues it is. Festivals don't count. */
export const withNights = (plan: TourDraft, nights: readonly PlannedStop[]): TourDraft => ({
  ...plan,
  stops: [...plan.stops, ...nights],
  scale: (nights[0] && scaleOfHall(nights[0].type)) ?? plan.scale,
});
