/*
 * Lets the player try out another price and compare a week's income before deciding. What is typed
 * lives in this sheet until the button hands it to changePrice, so the product stays as it is
 * while the figures move. The refusal rules are asked during rendering and block the button with
 * their reason, so the player needn't press it to learn why.
 */
import { useState } from 'preact/hooks';
import { formatNumber } from '../../../core/format';
import type { MerchItem } from '../../../core/record/merch';
import { whyNot } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { FactList } from '../../../ui/fact-list';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { likelySales } from '../market/demand';
import { fairValue } from '../market/worth';
import { inStoreMoney } from '../money';
import { pricesOf } from '../prices';
import { productWith } from './actions';
import { changePrice, checkNewPrice } from './change-price';

/** What a week brings at this price, if there is enough in stock. */
function weekAt(item: MerchItem, price: number) {
  // The estimate runs on a copy with the other price, as the product itself must not change while
  // the player types.
  const units = likelySales({ ...item, price });
  const dollars = units * price;
  return { dollars, text: sentence`${formatNumber(units)} a week · ${inStoreMoney(dollars)}` };
}

/** Another price for a product on sale, beside what the current one brings. */
export function PriceSheet({ id }: { id: MerchItem['id'] }) {
  const item = productWith(id);
  // The hook stands before the return for a missing product, since hooks have to run in the same
  // order at every render.
  const [typed, type] = useState<number | null>(item?.price ?? null);
  if (!item) return null;
  const [least, most] = pricesOf(item);
  // An emptied field is null and falls back to the current price, which also disables the button.
  // A number below the least is raised to it; the most goes to the field, and changePrice applies
  // it once more.
  const price = Math.max(least, typed ?? item.price);
  const [now, then] = [weekAt(item, item.price), weekAt(item, price)];
  const isNew = price !== item.price;
  // The button stands out if the new price brings at least as much. With 10 a week at $30 and 7 at
  // $40, $280 is less than $300, so it stays plain but can still be pressed.
  const Change = isNew && then.dollars >= now.dollars ? MainButton : PlainButton;
  const change = () => {
    changePrice(id, price);
    closeBottomSheet();
  };
  return (
    <>
      <NumberField
        id="new-price"
        label="Sale price ($)"
        value={typed}
        usual={item.price}
        least={least}
        most={most}
        onChange={type}
      />
      <div class="my-3">
        <FactList
          class=""
          facts={[
            ['Fans expect to pay', `~${inStoreMoney(Math.round(fairValue(item)))}`],
            [sentence`${inStoreMoney(item.price)} now`, now.text],
            // It's there from the start, so that nothing moves while the player types.
            [
              'New price',
              isNew ? then.text : '—',
              isNew ? (then.dollars < now.dollars ? 'down' : 'up') : undefined,
            ],
          ]}
        />
      </div>
      <Change disabled={!isNew} obstacle={whyNot(() => checkNewPrice(item))} onClick={change}>
        {sentence`Sell it for ${inStoreMoney(price)}`}
      </Change>
    </>
  );
}
