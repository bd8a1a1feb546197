import { useState } from 'preact/hooks';
import { inDollars, whyNotPay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import type { MerchItem } from '../../../core/record/merch';
import { inSense } from '../../../i18n/in-language';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { confirmRestockMerch, productWith, restockPrice } from './actions';

export function RestockSheet({ id }: { id: MerchItem['id'] }) {
  const item = productWith(id);
  const [units, setUnits] = useState<number | null>(100);
  if (!item) return null;
  const price = restockPrice(item, units ?? 0);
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
      <MainButton disabled={!units} obstacle={whyNotPay(price)} onClick={restock}>
        {units ? `Confirm Restock · ${inDollars(price)}` : 'Confirm Restock'}
      </MainButton>
    </>
  );
}
