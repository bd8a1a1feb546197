import { weeksAway } from './calendar';
import type { Festival } from './catalogue.data';
import { type FestivalEntry, isBooked } from './record';

/** Whether the player can go to the festival now. */
export const isNightOn = (festival: Festival, entry: FestivalEntry | null): boolean =>
  entry !== null && isBooked(entry) && (entry.status === 'awaiting_night' || weeksAway(festival) === 0);
