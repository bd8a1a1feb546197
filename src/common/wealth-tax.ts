import { uniform } from '../core/chance';
import { count } from '../core/numbers';
import { state } from '../core/state';

export interface WealthTax {
  /** Whole dollars, never more than the cash. */
  tax: number;
  /** The rate as a fraction. */
  pct: number;
  tier: string;
}

/** From which cash on, and between which rates. */
const BRACKETS: readonly (readonly [from: number, lowest: number, highest: number])[] = [
  [1_000_000, 0.005, 0.01],
  [2_000_000, 0.01, 0.015],
  [5_000_000, 0.015, 0.02],
  [10_000_000, 0.02, 0.025],
  [50_000_000, 0.025, 0.03],
];

/** What the state takes of this cash in a month. The rate is drawn anew each time and holds for the whole amount. */
export function computeWealthTax(cash: unknown): WealthTax {
  const assessed = Math.floor(count(cash));
  const bracket = BRACKETS.findLastIndex(([from]) => assessed >= from);
  if (bracket < 0) return { tax: 0, pct: 0, tier: 'Exempt' };
  const [, lowest, highest] = BRACKETS[bracket]!;
  const pct = uniform(lowest, highest) * (state.difficulty === 'extreme' ? 1.5 : 1);
  return { tax: Math.min(assessed, Math.floor(assessed * pct)), pct, tier: `Tier ${bracket + 1}` };
}
