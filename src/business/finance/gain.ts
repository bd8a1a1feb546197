/** Green from 0 on, red below. */
export const toneOf = (change: number): string => (change >= 0 ? 'text-up' : 'text-down');

/** A gain has a plus sign. A loss has the minus sign that `write` gives it: "+$1.2K", "$-1,250". */
export const withPlus = (change: number, write: (amount: number) => string): string =>
  `${change >= 0 ? '+' : ''}${write(change)}`;
