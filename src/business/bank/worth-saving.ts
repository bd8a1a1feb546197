import { inBank } from '../../common/holdings';
import { WEEKS_A_YEAR } from '../../core/calendar';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';

import { BANK_FEE_TIERS, SAVINGS_RATE } from './terms.data';

/** With less money than this, the interest pays for nothing. */
const ENOUGH = 1_000_000;

/** Invites whoever has money lying around and has never used the bank, as long as it charges no fee. */
export function worthSaving(): Invitation | undefined {
  const { cash } = state;
  if (inBank() > 0 || cash < ENOUGH || cash > BANK_FEE_TIERS[0]!.upTo) return undefined;
  const half = cash / 2;
  return {
    call: '',
    advice: {
      name: 'Let your money work',
      why: sentence`Half of your cash in Savings would bring ${formatMoney(half * SAVINGS_RATE * WEEKS_A_YEAR)} a year, and you can take it out at any time.`,
      go: () => open('bank'),
    },
  };
}
