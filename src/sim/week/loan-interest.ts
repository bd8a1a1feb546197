import { charge } from '../../common/price';
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { state } from '../../core/state';
import { log, type Week } from './week';

/** The weekly interest on the debt. It is paid at once and never added to the debt, which would grow without end. */
export const weeklyInterest = (): number => Math.floor(count(state.loan) * 0.05);

export function payInterest(week: Week): void {
  const interest = weeklyInterest();
  if (interest <= 0) return;
  charge({ cash: interest, bookedAs: 'Loan Interest' });
  log(week, 'cost', `Loan Interest: -$${formatCompact(interest)}`);
}
