/*
 * Decides whether an artist without a manager is invited to meet one, by holding the monthly
 * income and the means to pay against the manager with the lowest salary.
 */
import { canPay } from '../../common/price';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import { firstMonthOf, monthlyIncome, sensibleIncome } from './contract';
import { ROSTER } from './roster';

/** Invites artists without a manager as soon as they earn enough for one. */
export function worthHiring(): Invitation | undefined {
  const cheapest = ROSTER.reduce((one, other) => (other.salary < one.salary ? other : one));
  // Both must hold: a rich artist with little income gets no invitation, and neither does one who
  // earns well but can't pay the first month yet.
  const isAffordable = monthlyIncome() >= sensibleIncome(cheapest) && canPay(firstMonthOf(cheapest));
  if (state.management.managerId || !isAffordable) return undefined;
  return {
    call: '',
    advice: {
      name: 'Meet a manager',
      why: sentence`They run campaigns, post for you and enter your music for awards, from ${formatMoney(cheapest.salary)} a month.`,
      go: () => open('openManagement'),
    },
  };
}
