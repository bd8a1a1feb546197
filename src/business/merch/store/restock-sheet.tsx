/*
 * Asks how many more units to make and shows what they cost before the player confirms. The price
 * per unit and the price on the button come from the same restockPrice, once for 1 unit and once
 * for the number typed.
 */
import { useState } from 'preact/hooks';
import { toPay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import type { MerchItem } from '../../../core/record/merch';
import { inSense } from '../../../i18n/in-language';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { confirmRestockMerch, productWith, restockPrice } from './actions';

export function RestockSheet({ id }: { id: MerchItem['id'] }) {
  const item = productWith(id);
  // Null stands for an emptied field. The button then shows no price, and confirming passes 0
  // units on.
  const [units, setUnits] = useState<number | null>(100);
  if (!item) return null;
  // The sheet closes after the order, so if confirmRestockMerch throws, it stays open.
  const restock = () => {
    confirmRestockMerch(id, units ?? 0);
    closeBottomSheet();
  };
  return (
    <>
      <p class="text-ink-2">
        How many units to produce? Cost is about ${formatCompact(restockPrice(item, 1).cash)} per unit.
      </p>
      <div class="my-4">
        <NumberField id="restock-qty" label={inSense('Units', 'made')} value={units} onChange={setUnits} />
      </div>
      <MainButton price={units ? toPay(restockPrice(item, units)) : undefined} onClick={restock}>
        Confirm Restock
      </MainButton>
    </>
  );
}
