import { roughly } from '../../common/likely';
import { canPay } from '../../common/price';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { BUSINESS_TYPES, type BusinessKind, businessKind } from '../../data/business-kinds.data';
import { sentence } from '../../i18n/sentence';
import type { Invitation } from '../../shell/features';
import { allCollectable, checkFounding, firstYear, foundingPrice } from './ventures';

export type InvestTab = 'businesses' | 'stocks';
export const investTab = careerMemory<InvestTab>(() => 'businesses');

/** A business may cost this part of the player's money at most. */
const PURSE = 8;
/** A further one is only suggested if it costs this many times as much as the dearest so far. */
const STEP_UP = 10;

/** A business is only worth opening if it makes this much in a year, and this part of the player's money. */
const WORTH_OPENING = 1_000;
const NOTICED = 50;

/** The best business to open now: the dearest one that isn't a gamble. */
export function nextBusiness(): BusinessKind | undefined {
  const dearest = Math.max(0, ...state.investments.map((business) => businessKind(business).cost));
  return BUSINESS_TYPES.findLast(
    (kind) =>
      (kind.risk === 'Low' || kind.risk === 'Med') &&
      firstYear(kind) >= Math.max(WORTH_OPENING, state.cash / NOTICED) &&
      kind.cost >= dearest * STEP_UP &&
      kind.cost * PURSE <= state.cash &&
      canPay(foundingPrice(kind)) &&
      !whyNot(() => checkFounding(kind)),
  );
}

/** Profit is suggested for collection if it is this part of the player's money. */
const NOTICEABLE = 10;
const WORTH_THE_WAY = 500;

const collecting = (profit: number): Invitation['advice'] => ({
  name: 'Collect your profits',
  why: sentence`Your businesses have made ${formatMoney(profit)}. You can't spend it until you collect it.`,
  go: () => open('openInvestmentHub'),
});

const roughDollars = (dollars: number): string => `$${roughly(dollars)}`;

const opening = (kind: BusinessKind): Invitation['advice'] => ({
  name: `Open a ${kind.name}`,
  why: sentence`It costs ${roughDollars(kind.cost)} and makes about ${roughDollars(firstYear(kind))} a year. You can sell it later for half its price.`,
  go: () => open('openBusinessPurchase', { kind }),
});

export function investInvitation(): Invitation | undefined {
  const profit = allCollectable();
  const isWorthIt = profit >= Math.max(WORTH_THE_WAY, state.cash / NOTICEABLE);
  const kind = nextBusiness();
  const advice = isWorthIt ? collecting(profit) : kind && opening(kind);
  const call = profit >= 1 ? `${formatMoney(profit)} to collect` : '';
  return call || advice ? { call, advice } : undefined;
}
