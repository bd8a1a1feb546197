import type { LEDGER_ICONS } from '../../common/ledger.data';
import type { Week } from './week';

type Field = 'weeklyEarnings' | 'merchEarnings' | 'jobIncome' | 'socialEarnings';

interface Income {
  of: Field;
  /** In the review of the week. */
  label: string;
  colour: string;
  /** In the ledger, where it is not booked as it comes in. */
  bookedAs?: keyof typeof LEDGER_ICONS;
}

/** What a week brings before the label and the state take their share. Another kind of income is another line here. */
export const INCOMES: readonly Income[] = [
  { of: 'weeklyEarnings', label: 'Streaming', colour: '#4ade80', bookedAs: 'Streaming' },
  { of: 'merchEarnings', label: 'Merch', colour: '#a78bfa', bookedAs: 'Merch' },
  { of: 'jobIncome', label: 'Job', colour: '#60a5fa', bookedAs: 'Job' },
  { of: 'socialEarnings', label: 'Social', colour: '#f59e0b' },
];

export const earnedIn = (week: Pick<Week, Field>): number =>
  INCOMES.reduce((sum, { of }) => sum + week[of], 0);
