import { orZero } from '../../core/numbers';

/** From the largest: the size, its letter and the digits behind the point. */
const STEPS = [
  [1e9, 'B', 2],
  [1e6, 'M', 2],
  [1e3, 'K', 1],
] as const;

function shortened(n: number): string {
  const step = STEPS.find(([size]) => n >= size);
  if (!step) return String(n);
  const [size, letter, digits] = step;
  return (n / size).toFixed(digits).replace(/\.0+$/, '') + letter;
}

/** The label writes its money in its own way: "$1.20M", "$100M", "-$1.5K". */
export function lblMoney(n: number | null | undefined): string {
  const dollars = Math.floor(orZero(n));
  return `${dollars < 0 ? '-' : ''}$${shortened(Math.abs(dollars))}`;
}

/** A count of streams or listeners, in the same way: "1.20M". */
export function lblNum(n: number | null | undefined): string {
  const whole = Math.floor(orZero(n));
  return whole < 0 ? String(whole) : shortened(whole);
}

/** An amount as a bank prints it: "$79,453.00", and from a billion on "$1,000,000,000". The sign is left out. */
export function _lblStmt(amount: number): string {
  const dollars = Math.round(Math.abs(amount));
  return `$${dollars.toLocaleString('en-US')}${dollars < 1e9 ? '.00' : ''}`;
}
