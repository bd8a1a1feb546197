import { energyCost } from '../core/energy';
import { formatNumber } from '../core/format';
import { orZero } from '../core/numbers';
import { Refusal, refuseUnread, whyNot } from '../core/refusal';
import { hurrySave } from '../core/saving/changes';
import { state } from '../core/state';
import { sentence } from '../i18n/sentence';
import type { Activity } from './career-breaks.data';
import { pauseOf } from './career-guard';
import { book } from './ledger';
import type { LEDGER_ICONS } from './ledger.data';

type Words = Readonly<ConstructorParameters<typeof Refusal>>;

/** Money that is paid or received. All of it must be booked, so that the ledger adds up to the cash. */
export type Payment = { of?: string; date?: string } & (
  | { cash?: 0; bookedAs?: Booking }
  | {
      cash: number;
      /** The category in the ledger. `of` is the work or person that the money was for. */
      bookedAs: Booking;
    }
);

/**
 * Use `exchange` for money that is neither income nor expense, such as a loan or a share: the player has its value in
 * another form, and `nowhere` for what the ledger leaves out.
 */
type Booking = keyof typeof LEDGER_ICONS | 'exchange' | 'nowhere';

/** What the player needs for it. */
interface Need {
  cash?: number;
  /** Points of energy. None are taken while energy is unlimited. */
  energy?: number;
  /** The kind of activity, if a career break can pause it. */
  activity?: Activity;
  /** The refusal if the money or the energy is missing, instead of the standard text. */
  tooPoor?: Words;
  tooTired?: Words;
}

/** What something takes from the player. Its button, its refusal, its forecast and its tests read this one value. */
export type Price = Payment & Need;

/** The refusal if the player can't pay now, as `Refusal` takes it. Null if they can. */
export function whatIsLacking(price: Need): Words | null {
  const { cash = 0, energy = 0, activity, tooPoor, tooTired } = price;
  const pause = activity ? pauseOf(activity) : null;
  if (pause) return pause;
  if (cash > 0 && !(state.cash >= cash)) {
    return tooPoor ?? ['Insufficient Funds', sentence`You need $${formatNumber(cash)}`];
  }
  const need = energyCost(energy);
  if (need > 0 && !(state.energy >= need))
    return tooTired ?? ['Exhausted', sentence`You need ${need} Energy`];
  return null;
}

/** "$5,000" */
export const inDollars = ({ cash = 0 }: Need): string => `$${formatNumber(cash)}`;

/** "$5,000 · 15 NRG". Empty if it takes neither money nor energy. */
export const inFull = (price: Need): string =>
  inOneLine(price.cash ? inDollars(price) : '', effort(price.energy ?? 0));

/** "15 NRG". Empty while energy is unlimited, because nothing is taken. */
export const effort = (energy: number): string => (energyCost(energy) > 0 ? `${energy} NRG` : '');

/** Joins the texts that aren't empty. */
export const inOneLine = (...parts: readonly string[]): string => parts.filter(Boolean).join(' · ');

/** The reason why the player can't pay, in a few words for the button. Null if they can. */
export const whyNotPay = (price: Need): string | null => whyNot(() => checkPrice(price));

/** The line below a button: what the player lacks, or else the price. */
export const toPay = (price: Need): string => whyNotPay(price) ?? inFull(price);

export const canPay = (price: Need): boolean => whatIsLacking(price) === null;

/** Refuses if the player can't pay, without taking anything. For checks before something is offered or begun. */
export function checkPrice(price: Need): void {
  const lacking = whatIsLacking(price);
  if (lacking) throw new Refusal(...lacking);
}

/** Takes the price and books it, or refuses and takes nothing. Call it after all other checks. */
export function pay(price: Price): void {
  const { energy = 0 } = price;
  const cash = dollarsOf(price);
  if (!(energy >= 0)) throw new Error(`No price: ${energy} energy`);
  checkPrice(price);
  refuseUnread(cash + energyCost(energy) > 0);
  state.energy = orZero(state.energy) - energyCost(energy);
  settle(price, -cash);
}

/** Takes money even if the player doesn't have it, such as a fine. They may end up in debt. */
export const charge = (payment: Payment): void => settle(payment, -dollarsOf(payment));

/** Gives the player money that they earned, got for a sale or got back. */
export const receive = (payment: Payment): void => settle(payment, dollarsOf(payment));

function dollarsOf({ cash = 0 }: Payment): number {
  if (!(cash >= 0 && Number.isFinite(cash))) throw new Error(`No price: ${cash} dollars`);
  return cash;
}

function settle({ bookedAs, of, date }: Payment, dollars: number): void {
  state.cash = orZero(state.cash) + dollars;
  if (bookedAs && bookedAs !== 'exchange' && bookedAs !== 'nowhere' && dollars)
    book(bookedAs, dollars, { of, date });
  if (dollars) hurrySave({ isFrequent: true });
}
