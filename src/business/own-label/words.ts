import { formatNumber } from '../../core/format';
import { orZero } from '../../core/numbers';

const STEPS = [
  [1e9, 'B', 2],
  [1e6, 'M', 2],
  [1e3, 'K', 1],
] as const;

function shortened(amount: number): string {
  const step = STEPS.find(([size]) => amount >= size);
  if (!step) return String(amount);
  const [size, letter, digits] = step;
  return (amount / size).toFixed(digits).replace(/\.0+$/, '') + letter;
}

/** An amount of the label's money. It is more exact than elsewhere, because a record costs a fraction of a million. */
export function lblMoney(amount: unknown): string {
  const dollars = Math.floor(orZero(amount));
  return `${dollars < 0 ? '-' : ''}$${shortened(Math.abs(dollars))}`;
}

/** The same for streams and listeners. */
export const lblNum = (amount: unknown): string => {
  const whole = Math.floor(orZero(amount));
  return whole < 0 ? String(whole) : shortened(whole);
};

/** An amount of the weekly statement, without its sign. */
export function _lblStmt(amount: number): string {
  const dollars = Math.round(Math.abs(amount));
  return `$${formatNumber(dollars)}${dollars < 1e9 ? '.00' : ''}`;
}
