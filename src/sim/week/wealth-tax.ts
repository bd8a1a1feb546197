import { uniform } from '../../core/chance';
import { state } from '../../core/state';

export interface WealthTax {
  /** Whole dollars, never more than the cash. */
  tax: number;
  /** The tax rate, as a share of 1. */
  pct: number;
  tier: string;
}

/** From this much cash on, the rate lies between these two. */
const BRACKETS: readonly (readonly [from: number, lowest: number, highest: number])[] = [
  [1_000_000, 0.005, 0.01],
  [2_000_000, 0.01, 0.015],
  [5_000_000, 0.015, 0.02],
  [10_000_000, 0.02, 0.025],
  [50_000_000, 0.025, 0.03],
];

/** The wealth tax of one month. The rate is random within its bracket, and applies to all of the cash. */
export function computeWealthTax(cash: number): WealthTax {
  const assessed = Math.floor(Math.max(0, cash));
  const bracket = BRACKETS.findLastIndex(([from]) => assessed >= from);
  if (bracket < 0) return { tax: 0, pct: 0, tier: 'Exempt' };
  const [, lowest, highest] = BRACKETS[bracket]!;
  const pct = uniform(lowest, highest) * (state.difficulty === 'extreme' ? 1.5 : 1);
  return { tax: Math.min(assessed, Math.floor(assessed * pct)), pct, tier: `Tier ${bracket + 1}` };
}
