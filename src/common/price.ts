import { energyCost } from '../core/energy';
import { formatMoney } from '../core/format';
import { orZero } from '../core/numbers';
import { Refusal } from '../core/refusal';
import { state } from '../core/state';
import { book } from './ledger';
import type { LEDGER_ICONS } from './ledger.data';

type Words = readonly [title: string, message: string];

/** What something takes from the player. Its button, its refusal, its forecast and its tests read this one value. */
export interface Price {
  /** Dollars. */
  cash?: number;
  /** Points of energy. None are taken while energy is unlimited. */
  energy?: number;
  /** The game's own words for whoever lacks it. */
  tooPoor?: Words;
  tooTired?: Words;
  /** Where the ledger counts the dollars, and the work or person they are for. */
  bookedAs?: keyof typeof LEDGER_ICONS;
  of?: string;
}

/** What the player lacks for it, as a refusal says it. Null for whoever can pay. */
export function whatIsLacking({ cash = 0, energy = 0, tooPoor, tooTired }: Price): Words | null {
  if (cash > 0 && !(state.cash >= cash)) {
    return tooPoor ?? ['Not enough cash', `You need ${formatMoney(cash)}.`];
  }
  const need = energyCost(energy);
  if (need > 0 && !(state.energy >= need)) return tooTired ?? ['Exhausted', `You need ${need} energy.`];
  return null;
}

/** Takes the price and books it, or refuses and takes nothing. Call it last of all that may refuse. */
export function pay(price: Price): void {
  const { cash = 0, energy = 0, bookedAs, of } = price;
  if (!(cash >= 0 && energy >= 0 && Number.isFinite(cash))) throw new Error(`No price: ${cash}, ${energy}`);
  const lacking = whatIsLacking(price);
  if (lacking) throw new Refusal(...lacking);
  state.cash = orZero(state.cash) - cash;
  state.energy -= energyCost(energy);
  if (bookedAs && cash > 0) book(bookedAs, -cash, { of });
}
