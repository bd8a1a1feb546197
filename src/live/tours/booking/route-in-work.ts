import { inWork } from '../../../core/in-work';
import type { PlannedStop } from '../route/planned-stop';
import type { VenueType } from '../venues/venue';
import type { BookingMode } from './target';

export interface RouteChoice {
  count: number;
  type: VenueType;
  /** The share of seats that are opened, in percent. */
  percent: number;
  showsPerWeek: number;
  restEvery: number;
  startWeek: number;
  countries: readonly string[];
}

/** The choices for a new route, and the dates found for it. */
export interface Batch {
  mode: BookingMode;
  choice: RouteChoice;
  dates: readonly PlannedStop[];
}

export const USUAL = { count: 10, percent: 100, showsPerWeek: 2, restEvery: 6 } as const;

/** The route that the player is finding dates for. */
export const batch = inWork<Batch>();

export function changeDates(change: (dates: readonly PlannedStop[]) => readonly PlannedStop[]): void {
  if (batch.value) batch.set({ ...batch.value, dates: change(batch.value.dates) });
}
