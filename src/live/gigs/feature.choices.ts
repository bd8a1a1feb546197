/*
 * Offers a random local gig as a choice, with its price and the action that plays it.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { LOCAL_GIGS, performTourAction } from './gigs';

export const choices: Ideas = {
  'play a small gig': () => {
    // Drawn once, so title, price and tap belong to the same gig.
    const gig = pick(LOCAL_GIGS)!;
    return { on: gig.title, price: gig.price, earns: true, tap: () => performTourAction(gig.id) };
  },
};
