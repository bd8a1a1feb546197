import { canPay } from '../../common/price';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { BUSINESS_TYPES, type BusinessKind } from '../../data/business-kinds.data';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import { allCollectable, checkFounding, dollars, foundingPrice } from './ventures';

export type InvestTab = 'businesses' | 'stocks';
export const investTab = careerMemory<InvestTab>(() => 'businesses');

/** A first business may cost this part of the player's money at most. */
const PURSE = 8;

/** The best business to begin with: the dearest one that isn't a gamble. */
export const firstBusiness = (): BusinessKind | undefined =>
  state.investments.length > 0
    ? undefined
    : BUSINESS_TYPES.findLast(
        (kind) =>
          (kind.risk === 'Low' || kind.risk === 'Med') &&
          kind.cost * PURSE <= state.cash &&
          canPay(foundingPrice(kind)) &&
          !whyNot(() => checkFounding(kind)),
      );

/** Profit is suggested for collection if it is this part of the player's money. */
const NOTICEABLE = 10;
const WORTH_THE_WAY = 500;

const collecting = (profit: number): Invitation['advice'] => ({
  name: 'Collect your profits',
  why: sentence`Your businesses have made ${dollars(profit)}. You can't spend it until you collect it.`,
  go: () => open('openInvestmentHub'),
});

export function investInvitation(): Invitation | undefined {
  const profit = allCollectable();
  if (profit >= 1) {
    return {
      call: `${dollars(profit)} to collect`,
      advice: profit >= Math.max(WORTH_THE_WAY, state.cash / NOTICEABLE) ? collecting(profit) : undefined,
    };
  }
  const kind = firstBusiness();
  if (!kind) return undefined;
  return {
    call: '',
    advice: {
      name: `Open a ${kind.name}`,
      why: 'Your money can work for you. You can sell the business later for half its price.',
      go: () => open('openBusinessPurchase', { kind }),
    },
  };
}
