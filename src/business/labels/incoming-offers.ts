import { state } from '../../core/state';
import { LABELS, type RecordLabel } from '../../data/labels.data';

/** Labels that want to sign the player, the biggest first. Their offers don't expire. */
export const incomingOffers = (): RecordLabel[] => LABELS.filter(({ minBuzz }) => state.buzz >= minBuzz);
