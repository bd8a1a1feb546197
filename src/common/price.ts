import { energyCost } from '../core/energy';
import { formatBeside, formatNumber } from '../core/format';
import { orZero } from '../core/numbers';
import { Refusal, whyNot } from '../core/refusal';
import { state } from '../core/state';
import type { Activity } from './career-breaks.data';
import { pauseOf } from './career-guard';
import { book } from './ledger';
import type { LEDGER_ICONS } from './ledger.data';

type Words = readonly [title: string, message: string];

/** Dollars that change hands. The ledger lists them all, so that it adds up with the cash. */
export type Payment = { of?: string } & (
  | { cash?: 0; bookedAs?: Booking }
  | {
      cash: number;
      /** Where the ledger counts them; `of` is the work or person they are for. */
      bookedAs: Booking;
    }
);

/** An exchange is neither earned nor spent: the player keeps, or owes, what it is worth. */
type Booking = keyof typeof LEDGER_ICONS | 'exchange';

/** What somebody needs to have. */
interface Need {
  cash?: number;
  /** Points of energy. None are taken while energy is unlimited. */
  energy?: number;
  /** What is done for it, where a career break can pause that. */
  activity?: Activity;
  /** It is promotion: the budget that the label has granted for it is spent before the player's own money. */
  onLabel?: true;
  /** The game's own words for whoever lacks it. */
  tooPoor?: Words;
  tooTired?: Words;
}

/** What something takes from the player. Its button, its refusal, its forecast and its tests read this one value. */
export type Price = Payment & Need;

/** What the label pays of it. */
function labelShare({ cash = 0, onLabel }: Need): number {
  const { signed, budgetPool } = state.label;
  return onLabel && signed ? Math.max(0, Math.min(cash, orZero(budgetPool))) : 0;
}

/** What is left for the player. */
export const ownShare = (price: Need): number => (price.cash ?? 0) - labelShare(price);

/** What the player lacks for it, time included, as a refusal says it. Null for whoever can pay. */
export function whatIsLacking(price: Need): Words | null {
  const { energy = 0, activity, tooPoor, tooTired } = price;
  const cash = ownShare(price);
  const pause = activity ? pauseOf(activity) : null;
  if (pause) return pause;
  if (cash > 0 && !(state.cash >= cash)) {
    return tooPoor ?? ['Not enough cash', `You need ${formatBeside(cash, state.cash)}.`];
  }
  const need = energyCost(energy);
  if (need > 0 && !(state.energy >= need)) return tooTired ?? ['Exhausted', `You need ${need} energy.`];
  return null;
}

/** "$5,000", for the button; "Label pays $5,000" where its budget does. */
export const inDollars = (price: Need): string =>
  whoPays(price, (dollars) => `$${formatNumber(dollars)}`) || '$0';

/** "$1K · 15 NRG", for a line below it. */
export function inShort(price: Need): string {
  const dollars = (cash: number) => (cash >= 1_000 ? `$${cash / 1_000}K` : `$${cash}`);
  return inOneLine(whoPays(price, dollars) || 'Free', effort(price.energy ?? 0));
}

function whoPays(price: Need, inWords: (dollars: number) => string): string {
  const [label, own] = [labelShare(price), ownShare(price)];
  if (label <= 0) return own > 0 ? inWords(own) : '';
  return own > 0 ? `${inWords(own)} + label ${inWords(label)}` : `Label pays ${inWords(label)}`;
}

/** "15 NRG", and nothing while energy is unlimited: what is not taken is no price. */
export const effort = (energy: number): string => (energyCost(energy) > 0 ? `${energy} NRG` : '');

/** Joins what there is to say. */
export const inOneLine = (...parts: readonly string[]): string => parts.filter(Boolean).join(' · ');

/** The same in a few words, for the button. */
export const whyNotPay = (price: Need): string | null => whyNot(() => checkPrice(price));

export const canPay = (price: Need): boolean => whatIsLacking(price) === null;

/** Refuses whoever can't pay, before anything is offered or done. Nothing is taken yet. */
export function checkPrice(price: Need): void {
  const lacking = whatIsLacking(price);
  if (lacking) throw new Refusal(...lacking);
}

/** Takes the price and books it, or refuses and takes nothing. Call it last of all that may refuse. */
export function pay(price: Price): void {
  const { energy = 0 } = price;
  const cash = dollarsOf(price);
  if (!(energy >= 0)) throw new Error(`No price: ${energy} energy`);
  checkPrice(price);
  state.energy = orZero(state.energy) - energyCost(energy);
  const ofLabel = labelShare(price);
  if (ofLabel > 0) state.label.budgetPool -= ofLabel;
  settle(price, ofLabel - cash);
}

/** Takes what nobody can refuse, such as a fine, also from whoever owes money afterwards. */
export const charge = (payment: Payment): void => settle(payment, -dollarsOf(payment));

/** Gives the player what they earned, sold or get back. */
export const receive = (payment: Payment): void => settle(payment, dollarsOf(payment));

function dollarsOf({ cash = 0 }: Payment): number {
  if (!(cash >= 0 && Number.isFinite(cash))) throw new Error(`No price: ${cash} dollars`);
  return cash;
}

function settle({ bookedAs, of }: Payment, dollars: number): void {
  state.cash = orZero(state.cash) + dollars;
  if (bookedAs && bookedAs !== 'exchange' && dollars) book(bookedAs, dollars, { of });
}
