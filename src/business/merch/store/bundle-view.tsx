import { useState } from 'preact/hooks';
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { goBack } from '../../../shell/router/path';
import { Growing } from '../../../ui/growing';
import { MainButton } from '../../../ui/main-button';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { Tick } from '../../../ui/tick';
import { AmountField } from '../amount-field';
import { _eligibleBundleItems, inStock } from '../bundle-items';
import { inStoreMoney } from '../money';
import { adjustBundleDiscount, BUNDLE_DISCOUNT, type BundlePlan, bundlePrices, createBundle } from './bundle';
import { StorePage } from './store-page';

/** Lets the player combine several products into a bundle. */
export function BundleView() {
  const [plan, setPlan] = useState<BundlePlan>(() => ({
    name: `${state.name || 'Artist'}'s Pack`,
    items: [],
    units: 50,
    discount: BUNDLE_DISCOUNT,
  }));
  const change = (fields: Partial<BundlePlan>) => setPlan({ ...plan, ...fields });
  const { items, name, units, discount } = plan;
  const { sum, price } = bundlePrices(plan);
  const offered = _eligibleBundleItems().filter(inStock);
  const toggle = (id: MerchItem['id']) =>
    change({
      // Keep the order of the store.
      items: offered.map((item) => item.id).filter((each) => items.includes(each) !== (each === id)),
    });
  const launch = () => {
    createBundle(plan);
    goBack();
  };
  return (
    <StorePage
      title="Bundle builder"
      dock={
        <>
          <p class="mb-3 flex flex-wrap justify-between gap-x-4">
            {items.length < 2 ? (
              'Select at least two products'
            ) : (
              <>
                <span class="text-ink-2">Individual {inStoreMoney(sum)}</span>
                <b>Bundle {inStoreMoney(price)}</b>
                <span class="text-up">Your fans save {inStoreMoney(sum - price)}</span>
              </>
            )}
          </p>
          <MainButton disabled={items.length < 2} onClick={launch}>
            Launch bundle
          </MainButton>
        </>
      }
    >
      <p class="label mt-2">One drop · More to love</p>
      <h2 class="title mt-1 text-[28px]">Make a bundle.</h2>
      <p class="mt-1.5 text-ink-2">
        Choose at least two available products. Each sale draws one unit from every product in the set.
      </p>
      <SectionTitle title="Choose products" aside={`${items.length} selected`} />
      <div class="card divide-y divide-line py-0">
        <Growing onePhone={10}>
          {offered.map((item) => (
            <button
              key={item.id}
              type="button"
              aria-pressed={items.includes(item.id)}
              aria-label={`Add ${item.name} to bundle`}
              class="flex w-full items-center gap-3 py-2.5 text-left"
              onClick={() => toggle(item.id)}
            >
              <span class="w-14 shrink-0">
                <ProductPicture look={item} />
              </span>
              <span class="min-w-0 flex-1">
                <span dir="auto" class="block truncate font-[680]">
                  {item.name}
                </span>
                <span class="small block">
                  {inStoreMoney(item.price)} · {formatNumber(count(item.stock))} available
                </span>
              </span>
              <Tick isOn={items.includes(item.id)} />
            </button>
          ))}
        </Growing>
      </div>
      <SectionTitle title="Shape the offer" />
      <div class="flex flex-col gap-3">
        <TextField
          id="bundle-name"
          label="Bundle name"
          placeholder="Bundle Pack"
          longest={80}
          value={name}
          onChange={(typed) => change({ name: typed })}
        />
        <AmountField
          id="bundle-units"
          label="Quantity to launch"
          value={units}
          onChange={(typed) => change({ units: typed })}
        />
        <div class="flex items-center justify-between gap-3">
          <span>Fan discount</span>
          <span class="flex items-center gap-3">
            <Step
              sign="−"
              label="Smaller discount"
              onClick={() => change({ discount: adjustBundleDiscount(discount, -1) })}
            />
            <b class="min-w-16 text-center">{Math.round(discount * 100)}% off</b>
            <Step
              sign="+"
              label="Larger discount"
              onClick={() => change({ discount: adjustBundleDiscount(discount, 1) })}
            />
          </span>
        </div>
      </div>
    </StorePage>
  );
}

const Step = ({ sign, label, onClick }: { sign: string; label: string; onClick: () => void }) => (
  <button
    type="button"
    aria-label={label}
    class="size-11 rounded-full bg-riser text-[20px]"
    onClick={onClick}
  >
    {sign}
  </button>
);
