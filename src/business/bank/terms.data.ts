export interface Term {
  id: string;
  weeks: number;
  /** A week's interest as a share of 1. */
  rate: number;
  name: string;
}

export const BANK_TERMS: readonly Term[] = [
  { id: 't4', weeks: 4, rate: 0.006, name: '4 weeks' },
  { id: 't12', weeks: 12, rate: 0.011, name: '12 weeks' },
  { id: 't26', weeks: 26, rate: 0.017, name: '26 weeks' },
  { id: 't52', weeks: 52, rate: 0.024, name: '52 weeks' },
];

/** Weekly interest on savings. */
export const SAVINGS_RATE = 0.0035;
/** The share of the interest so far that is lost when a term is broken. */
export const BREAK_PENALTY = 0.35;

export interface FeeTier {
  /** The highest total that pays this fee. */
  upTo: number;
  fee: number;
  label: string;
  note: string;
}

export const BANK_FEE_TIERS: readonly FeeTier[] = [
  { upTo: 100e6, fee: 0, label: 'Up to $100M', note: 'Free' },
  { upTo: 10e9, fee: 10e6, label: '$100M – $10B', note: '$10M' },
  { upTo: 500e12, fee: 10e9, label: '$10B – $500T', note: '$10B' },
  { upTo: Number.POSITIVE_INFINITY, fee: 50e9, label: 'Above $500T', note: '$50B' },
];

export type Account = 'current' | 'savings' | 'safebox';
/** `cash` is the money outside the bank. */
export type Purse = Account | 'cash';

interface AccountLook {
  name: string;
  short: string;
  icon: string;
}

export const ACCOUNTS: Record<Purse, AccountLook> = {
  cash: { name: 'Cash on hand', short: 'Cash', icon: 'wallet' },
  current: { name: 'Current', short: 'Current', icon: 'building-columns' },
  savings: { name: 'Savings', short: 'Savings', icon: 'piggy-bank' },
  safebox: { name: 'Safebox', short: 'Safebox', icon: 'vault' },
};
