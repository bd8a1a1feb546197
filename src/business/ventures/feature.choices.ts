/*
 * Offers the testing code things a player could do with businesses right now. Each entry reads the
 * current state and returns what it acts on, mostly with a price or a gain, and a `tap` that calls
 * the game's own function. An entry that finds nothing to do returns a falsy value. Amounts are
 * fixed when the idea is built, not when it is tapped.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { BUSINESS_TYPES } from './business-kinds.data';
import { acceptBuyout, declineBuyout, fightLawsuit, settleLawsuit, waitingDecision } from './decisions';
import {
  addCapital,
  collectable,
  collectProfit,
  confirmBuyBusiness,
  foundingPrice,
  roomFor,
  saleValue,
  sellBusiness,
  upgradeBusiness,
  upgradePrice,
} from './ventures';

export const choices: Ideas = {
  'found a business': () => {
    const kind = pick(BUSINESS_TYPES);
    return {
      on: kind.name,
      price: foundingPrice(kind),
      // An empty name makes the game fall back on `My` and the kind's name.
      tap: () => confirmBuyBusiness(kind, ''),
    };
  },
  'add capital': () => {
    const business = pick(state.investments);
    // A quarter of the room, so repeated taps approach the limit slowly. Room below 4 gives 0, and
    // then there is no idea.
    const amount = business ? Math.floor(roomFor(business) / 4) : 0;
    return (
      business &&
      amount > 0 && {
        on: business.name,
        price: { cash: amount, bookedAs: 'exchange' },
        tap: () => addCapital(business, amount),
      }
    );
  },
  'collect profit': () => {
    // Profit below one whole dollar rounds down to 0, so such a business is passed over.
    const business = state.investments.find((each) => collectable(each) > 0);
    const amount = business ? collectable(business) : 0;
    return (
      business && {
        on: business.name,
        pays: amount,
        isOnce: true,
        tap: () => collectProfit(business, amount),
      }
    );
  },
  'upgrade a business': () => {
    const business = pick(state.investments);
    // Read now, so that the tap asks for exactly the next level. At level 10 that tap ends in a
    // `Refusal`.
    const level = business?.level ?? 0;
    return (
      business && {
        on: business.name,
        price: upgradePrice(business),
        isOnce: true,
        tap: () => upgradeBusiness(business, level + 1),
      }
    );
  },
  'decide for a business': () => {
    const decision = waitingDecision();
    if (!decision) return;
    const { business } = decision;
    if (decision.what === 'lawsuit') {
      const { settlement, loss } = decision;
      // Drawn here rather than in the tap, which leaves only the court's own luck open.
      const settles = chance(0.5);
      // What a lost case costs depends on luck.
      return {
        on: business.name,
        earns: true,
        isOnce: true,
        tap: () => (settles ? settleLawsuit(business, settlement) : fightLawsuit(business, loss)),
      };
    }
    const { offer } = decision;
    if (chance(0.3)) return { on: business.name, tap: declineBuyout };
    // The gain is the offer plus capital and whole profit, the same sum that `sellBusiness` books.
    return {
      on: business.name,
      price: { bookedAs: 'exchange' },
      pays: saleValue(business, offer),
      isOnce: true,
      tap: () => acceptBuyout(business, offer),
    };
  },
  'sell a business': () => {
    // Needs at least four businesses, so a sale from here leaves three or more.
    const business = state.investments.length > 3 && pick(state.investments);
    return (
      business && {
        on: business.name,
        price: { bookedAs: 'exchange' },
        pays: saleValue(business),
        isOnce: true,
        tap: () => sellBusiness(business),
      }
    );
  },
};
