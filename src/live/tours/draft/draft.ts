import { keepInCareer } from '../../../core/keep-in-career';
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
import type { ScaleId } from '../scales';

/** A tour before it exists. It waits in the career until it is launched or given up. */
export interface TourDraft
  extends Pick<TourPlan, 'cover' | 'format' | 'reach' | 'partner' | 'saleWeeks' | 'autoRun'>,
    Pick<TourPlan, 'setlistName' | 'setlistOrder'>,
    Pick<TourSetup, 'transport' | 'production' | 'staff'> {
  title: string;
  scale: ScaleId;
  /** In the order in which they were booked. */
  stops: PlannedStop[];
  ticketTiers: TicketSection[];
  lineup: TourLineupAct[];
  merchItemIds: string[];
  step: 1 | 2 | 3;
  /** The nights as they were before the tour became a residency. */
  routeBefore?: PlannedStop[];
  /** Its nights are still those that the game has proposed: they may follow the bill. */
  isProposed?: boolean;
  /** Paid while planning: whatever becomes of the plan, the player keeps it. */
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

const nights = {
  ...stops,
  least: { city: '', venue: '', venueId: '', maxCapacity: 0, venueCapacity: 0, scheduledWeek: 0 },
  ownIds: true,
} as const;

keepInCareer<PlanningFields>(
  {
    'tourDraft.stops': nights,
    'tourDraft.routeBefore': nights,
    'tourDraft.setlistOrder': { holds: 'songIds' },
    'tourDraft.staff': { holds: 'texts' },
    'tourDraft.ticketTiers': { least: { id: '', name: '', pct: 0, price: 0 } },
    'tourDraft.lineup': lineupAct,
    'tourDraft.merchItemIds': { holds: 'texts' },
  },
  () => ({ tourDraft: null }),
);

/** Changes the open plan. Nothing happens where there is none. */
export function changePlan(change: Partial<TourDraft>): void {
  if (!state.tourDraft) return;
  state.tourDraft = { ...state.tourDraft, ...change };
  updateUI();
}
