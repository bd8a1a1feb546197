/*
 * Offers two moves to a simulated player: buying a random luxury piece and selling an owned one.
 * Each idea returns nothing when it doesn't apply, or else its price and the action to tap.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { LUXURY_DB } from './catalogue.data';
import { buyLuxuryAsset, luxuryResale, owned, priceOf, sellLuxuryAsset } from './luxury';

export const choices: Ideas = {
  'buy something dear': () => {
    const model = pick(Object.values(LUXURY_DB).flat())!;
    if (owned(model.id)) return;
    return { on: model.name, price: priceOf(model), isOnce: true, tap: () => buyLuxuryAsset(model.id) };
  },
  'sell something dear': () => {
    // One time in five at most. `false` and a missing asset both end at the next line.
    const asset = chance(0.2) && pick(state.assets);
    if (!asset) return;
    // Selling costs no cash. The proceeds stand in `pays`, worked out by the same function that
    // the sale uses.
    const price = { bookedAs: 'exchange' } as const;
    const tap = () => sellLuxuryAsset(asset.id);
    return { on: asset.name, price, pays: luxuryResale(asset), isOnce: true, tap };
  },
};
