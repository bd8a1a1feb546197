import type { LEDGER_ICONS } from '../../common/ledger.data';
import type { Week } from './week';

type Field = 'weeklyEarnings' | 'merchEarnings' | 'jobIncome' | 'socialEarnings';

interface Income {
  of: Field;
  /** The name in the weekly review. */
  label: string;
  colour: string;
  /** The category in the ledger, if the income is not booked when it is earned. */
  bookedAs?: keyof typeof LEDGER_ICONS;
}

/** The kinds of weekly income, before the label and the state take their share. Add a line here for a new one. */
export const INCOMES: readonly Income[] = [
  { of: 'weeklyEarnings', label: 'Streaming', colour: '#4ade80', bookedAs: 'Streaming' },
  { of: 'merchEarnings', label: 'Merch', colour: '#a78bfa', bookedAs: 'Merch' },
  { of: 'jobIncome', label: 'Job', colour: '#60a5fa', bookedAs: 'Job' },
  { of: 'socialEarnings', label: 'Social', colour: '#f59e0b' },
];

export const earnedIn = (week: Pick<Week, Field>): number =>
  INCOMES.reduce((sum, { of }) => sum + week[of], 0);
