import { useState } from 'preact/hooks';
import { inDollars, whyNotPay } from '../../../../common/price';
import { formatMoney, formatNumber } from '../../../../core/format';
import { whyNot } from '../../../../core/refusal';
import { state } from '../../../../core/state';
import { ActionTiles } from '../../../../ui/action-tiles';
import { MainButton } from '../../../../ui/main-button';
import { SectionTitle } from '../../../../ui/section-title';
import { SheetRow } from '../../../../ui/sheet-row';
import { usualPrice } from '../../tickets/hall-prices';
import { PriceSlider } from '../../tickets/price-slider';
import { pendingDate } from '../change-dates';
import { beginFlashSale, changePrices, PROMOTION, promoteShow, refuseWhenDue } from '../ticket-controls';

/** Lets the player change prices and promotion, of tickets that aren't sold yet. */
export function SalesSheet({ id }: { id: string }) {
  const found = pendingDate(id);
  const [wish, setWish] = useState<Record<string, number>>({});
  const inventory = found?.stop.inventory;
  if (!found || !inventory) return null;
  const { tour, stop } = found;
  const now = Object.fromEntries(
    inventory.lines.map((line) => [line.id, stop.priceOverrides?.[line.id] || line.price]),
  );
  const prices = { ...now, ...wish };
  const isChanged = inventory.lines.some((line) => prices[line.id] !== now[line.id]);
  const whyDue = whyNot(() => refuseWhenDue(stop));
  const isDiscounted = (stop.discountUntil ?? 0) >= state.week;
  const isPromoted = (stop.campaignWeek ?? 0) >= state.week;
  const history = inventory.lines.flatMap(({ name, batches }) =>
    batches.map((batch) => ({ ...batch, name })),
  );
  return (
    <>
      <p class="small">
        Sold batches keep their original price. Change prices only for unsold seats. Weekly sales continue
        until this show is performed or cancelled.
      </p>
      {inventory.lines.map((line) => (
        <div key={line.id} class="border-line border-b pb-1 last:border-0">
          <div class="flex items-baseline justify-between gap-3">
            <span class="min-w-0">
              <b class="font-[640]">{line.name}</b>{' '}
              <span class="small">· {formatNumber(line.capacity - line.sold)} unsold</span>
            </span>
            <span class="figure text-[19px]">${prices[line.id]}</span>
          </div>
          <PriceSlider
            label={`Price of ${line.name}`}
            price={prices[line.id]!}
            highest={12 * usualPrice(tour, stop)}
            onChange={(price) => setWish({ ...wish, [line.id]: price })}
          />
        </div>
      ))}
      <MainButton disabled={!isChanged} onClick={() => changePrices(id, prices)}>
        Save unsold-seat prices
      </MainButton>
      <ActionTiles
        actions={[
          {
            icon: 'tag',
            name: '15% flash sale (one week)',
            line: 'Unsold tickets get 15% off through next game week.',
            obstacle: isDiscounted ? 'Sale already live' : whyDue,
            run: () => beginFlashSale(id),
          },
          {
            icon: 'bullhorn',
            name: `Promote show · ${inDollars(PROMOTION)}`,
            line: 'Next week’s sales get a demand boost—not guaranteed sales.',
            obstacle: isPromoted ? 'Campaign already booked' : (whyDue ?? whyNotPay(PROMOTION)),
            run: () => promoteShow(id),
          },
        ]}
      />
      {history.length > 0 && (
        <>
          <SectionTitle title="Purchase history" />
          <div>
            {history.map(({ name, week, phase, sold, price, gross }, place) => (
              <SheetRow
                key={place}
                value={name}
                line={`Week ${week} · ${phase} · ${formatNumber(sold)} at $${price}`}
                trailing={formatMoney(gross)}
              />
            ))}
          </div>
        </>
      )}
    </>
  );
}
