import { useState } from 'preact/hooks';
import { inDollars, whyNotPay } from '../../../common/price';
import { formatCompact, formatNumber } from '../../../core/format';
import type { MerchItem } from '../../../core/record/merch';
import { inSense } from '../../../i18n/in-language';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { hasAmple, stockInWords } from '../figures';
import { likelySales } from '../market/demand';
import { RunChips } from '../run-chips';
import { FIRST_RUN, restockPays } from '../runs';
import { confirmRestockMerch, productWith, restockPrice } from './actions';
import { buyersLeft } from './buyers-left';

interface RestockProps {
  id: MerchItem['id'];
  units?: number;
}

export function RestockSheet({ id, units: proposed = FIRST_RUN }: RestockProps) {
  const item = productWith(id);
  const aWeek = item ? likelySales(item) : 0;
  const [units, setUnits] = useState(item && !hasAmple(item, aWeek) ? proposed : null);
  if (!item) return null;
  const price = restockPrice(item, units ?? 0);
  const left = buyersLeft(item);
  const pays = restockPays(item);
  const Confirm = pays && units ? MainButton : PlainButton;
  const restock = () => {
    confirmRestockMerch(id, units ?? 0);
    closeBottomSheet();
  };
  return (
    <>
      <p class="text-ink-2">
        How many units to produce? Cost is about ${formatCompact(restockPrice(item, 1).cash)} per unit.
      </p>
      <div class="mt-4">
        <NumberField id="restock-qty" label={inSense('Units', 'made')} value={units} onChange={setUnits} />
      </div>
      <div class="my-3">
        <RunChips units={units} aWeek={aWeek} onChange={setUnits} />
      </div>
      <p class="small mb-4">
        {stockInWords(item, aWeek)}{' '}
        {aWeek > 0
          ? `In a week like this you'd sell about ${formatNumber(aWeek)}, alongside everything else in your store.`
          : 'In a week like this, hardly anyone would buy it.'}
        {left && ` It shares its buyers with ${left.beside}, so only ${left.part} are left.`}
        {aWeek > 0 &&
          !pays &&
          ' But most of them would buy something else from you anyway, so a restock would lose money.'}
        {item.linkedTourId && ' The stand at your shows sells from the same stock.'}
      </p>
      <Confirm disabled={!units} obstacle={whyNotPay(price)} onClick={restock}>
        {units ? `Confirm Restock · ${inDollars(price)}` : 'Confirm Restock'}
      </Confirm>
    </>
  );
}
