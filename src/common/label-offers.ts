import { state } from '../core/state';
import { LABELS, type RecordLabel } from '../data/labels.data';

/** Who wants to sign the player, the greatest first. Offers don't expire. */
export const incomingOffers = (): RecordLabel[] => LABELS.filter(({ minBuzz }) => state.buzz >= minBuzz);
