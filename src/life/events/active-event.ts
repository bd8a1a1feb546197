import { live } from '../../core/live';
import type { EventType } from './event-types.data';

/** The invitation that the player has opened, until the event is over. */
export const activeEvent = live<EventType | null>(null);
