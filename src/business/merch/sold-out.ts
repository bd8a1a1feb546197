import { isOneRun } from '../../common/merch';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { isSoldOut } from './figures';
import { nextRun } from './runs';

/** The review lists this many products. The store shows the rest. */
const MOST_LINES = 3;

/** Tells the player in the weekly review which products have just sold out. A tap opens the restock sheet. */
export function tellSoldOut(log: WeeklyEventLog): void {
  const gone = state.merch
    .filter((item) => isSoldOut(item) && !item.isKnownSoldOut)
    .sort((one, other) => other.revenue - one.revenue);
  for (const item of gone) item.isKnownSoldOut = true;
  for (const item of gone.slice(0, MOST_LINES)) {
    const product = { bold: item.name || 'a product' };
    log.push({
      kind: 'caution',
      about: 'merch',
      isNews: true,
      parts: isOneRun(item) ? sentence`Sold out for good: ${product}` : sentence`Sold out: ${product}`,
      leadsTo: () =>
        item.vinylData
          ? open('openVinylEdition', { id: item.id })
          : isOneRun(item)
            ? open('openMerchDetail', { id: item.id })
            : open('restockMerch', { id: item.id, units: nextRun(item) }),
    });
  }
  const others = gone.length - MOST_LINES;
  if (others <= 0) return;
  log.push({
    kind: 'caution',
    about: 'merch',
    isNews: true,
    parts: [`Sold out: ${others} more ${others === 1 ? 'product' : 'products'} in your store`],
    leadsTo: () => open('merch'),
  });
}
