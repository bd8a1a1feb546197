import { canPay } from '../../common/price';
import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import { isSoldOut } from './figures';
import { likelyTakings } from './market/demand';
import { FIRST_RUN, nextRun } from './runs';
import { restockPrice } from './store/actions';
import { newDraft } from './studio/draft';
import { productionPrice } from './studio/launch';
import { storeOutlook } from './studio/outlook';

/** A first run is advised where it has paid for itself after so many weeks. */
const PATIENCE = 6;

/** Fans would buy what the store doesn't have. */
export function worthMaking(): Invitation | undefined {
  if (state.merch.length === 0) return firstProduct();
  const gone = missedMost();
  const advice = gone && anotherRun(gone);
  // Most stores have something old that nobody misses.
  return advice || state.merch.every(isSoldOut) ? { call: 'Sold out', advice } : undefined;
}

function firstProduct(): Invitation | undefined {
  const shirts = newDraft();
  const price = productionPrice(shirts);
  const aWeek = storeOutlook(shirts).after;
  if (!canPay(price) || aWeek * PATIENCE < price.cash) return undefined;
  const cost = `A hundred cost $${formatNumber(price.cash)}`;
  return {
    call: 'First drop',
    advice: {
      name: 'Sell your first shirts',
      why: `${cost}, and fans would pay about $${formatNumber(aWeek)} a week for them.`,
      go: () => open('openFullMerchCreator', {}),
    },
  };
}

export const missedMost = (): MerchItem | undefined =>
  state.merch.filter(isSoldOut).sort((one, other) => other.revenue - one.revenue)[0];

/** Nothing where fans buy other things instead. */
function anotherRun(item: MerchItem): Invitation['advice'] {
  const price = restockPrice(item, FIRST_RUN);
  const aWeek = likelyTakings(item) - likelyTakings();
  if (!canPay(price) || aWeek * PATIENCE < price.cash) return undefined;
  return {
    name: 'Restock your store',
    why: `“${item.name}” is sold out. Fans would pay about $${formatNumber(aWeek)} a week for more.`,
    go: () => open('restockMerch', { id: item.id, units: nextRun(item) }),
  };
}
