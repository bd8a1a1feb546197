/*
 * Lets the player put a bundle together and launch it. The choices live in the bundle plan and not
 * in these components: every input calls changeBundle, and the list, the price line and the offer
 * are all drawn from the plan that BundleView reads. Launching hands this plan to createBundle and
 * leaves the page.
 */
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { goBack } from '../../../shell/router/path';
import { Below, Growing } from '../../../ui/growing';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { SectionTitle } from '../../../ui/section-title';
import { TextField } from '../../../ui/text-field';
import { Tick } from '../../../ui/tick';
import { useLive } from '../../../ui/use-live';
import { _eligibleBundleItems, type BundlePlan, bundlePlan, changeBundle, inStock } from '../bundle-plan';
import { inStoreMoney } from '../money';
import { adjustBundleDiscount, bundlePrices, createBundle } from './bundle';
import { StorePage } from './store-page';

/** Lets the player combine several products into a bundle. */
export function BundleView() {
  const plan = useLive(bundlePlan);
  const { items } = plan;
  // A bundle takes its units from the stock of its parts, so a product without stock has nothing
  // to give. In sell-merch.ts, reserve shows the effect: a bundle of 30 from parts with 40 and 15
  // units gets 15, and leaves 25 and 0.
  const offered = _eligibleBundleItems().filter(inStock);
  // Adds the product if it isn't chosen and removes it if it is. The two tests differ for a chosen
  // product that wasn't tapped and for a tapped one that wasn't chosen, and those are kept. As the
  // new list is built from the offered products, a chosen one that has run out of stock drops out
  // at the next tap.
  const toggle = (id: MerchItem['id']) =>
    changeBundle({
      // Keep the order of the store.
      items: offered.map((item) => item.id).filter((each) => items.includes(each) !== (each === id)),
    });
  // If createBundle throws, goBack is not reached, and the player stays on the page with the plan.
  const launch = () => {
    createBundle(plan);
    goBack();
  };
  // The minimum of two products is written here for the button and again in PriceLine for its
  // text, so change them together. The same goes for the 8 in Growing and in Below.
  return (
    <StorePage
      title="Bundle builder"
      dock={
        <>
          <PriceLine plan={plan} />
          <MainButton disabled={items.length < 2} onClick={launch}>
            Launch bundle
          </MainButton>
        </>
      }
    >
      <p class="label">One drop · More to love</p>
      <h2 class="title mt-1 text-[28px]">Make a bundle.</h2>
      <p class="mt-1.5 text-ink-2">
        Choose at least two available products. Each sale draws one unit from every product in the set.
      </p>
      <SectionTitle title="Choose products" aside={`${items.length} selected`} />
      <div class="card divide-y divide-line py-0">
        <Growing onePhone={8}>
          {offered.map((item) => (
            <Product
              key={item.id}
              item={item}
              isChosen={items.includes(item.id)}
              onClick={() => toggle(item.id)}
            />
          ))}
        </Growing>
      </div>
      <Below isNear={offered.length < 8}>
        <SectionTitle title="Shape the offer" />
        <Offer plan={plan} />
      </Below>
    </StorePage>
  );
}

function PriceLine({ plan }: { plan: BundlePlan }) {
  // Worked out for any selection but shown only from two products on. What fans save is the sum of
  // the single prices minus the bundle price: $60 and $51 give $9.
  const { sum, price } = bundlePrices(plan);
  return (
    <p class="mb-3 flex flex-wrap justify-between gap-x-4">
      {plan.items.length < 2 ? (
        'Select at least two products'
      ) : (
        <>
          <span class="text-ink-2">Individual {inStoreMoney(sum)}</span>
          <b>Bundle {inStoreMoney(price)}</b>
          <span class="text-up">Your fans save {inStoreMoney(sum - price)}</span>
        </>
      )}
    </p>
  );
}

/**
 * Keeps no state of its own. The tick follows isChosen, so it changes only once the tap has
 * changed the plan.
 */
const Product = ({
  item,
  isChosen,
  onClick,
}: {
  item: MerchItem;
  isChosen: boolean;
  onClick: () => void;
}) => (
  <button
    type="button"
    aria-pressed={isChosen}
    aria-label={`Add ${item.name} to bundle`}
    class="flex w-full items-center gap-3 py-2.5 text-left"
    onClick={onClick}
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
    <Tick isOn={isChosen} />
  </button>
);

/** The name of the bundle, how many there are, and what fans save. */
function Offer({ plan: { name, units, discount } }: { plan: BundlePlan }) {
  // Returns a handler for the given direction instead of changing the discount right away, so the
  // buttons can take the result as their onClick. The discount is a share of the price: 0.15 is
  // shown as 15% off. How far a step goes is left to adjustBundleDiscount.
  const discountBy = (step: 1 | -1) => () => changeBundle({ discount: adjustBundleDiscount(discount, step) });
  // In the plan, 0 units means that no number is entered. The field gets null for it and appears
  // empty, and clearing the field stores 0 again.
  return (
    <div class="flex flex-col gap-3">
      <TextField
        id="bundle-name"
        label="Bundle name"
        placeholder="Bundle Pack"
        isOneLine
        longest={80}
        value={name}
        onChange={(typed) => changeBundle({ name: typed })}
      />
      <NumberField
        id="bundle-units"
        label="Quantity to launch"
        value={units || null}
        onChange={(typed) => changeBundle({ units: typed ?? 0 })}
      />
      <div class="flex items-center justify-between gap-3">
        <span>Fan discount</span>
        <span class="flex items-center gap-3">
          <Step sign="−" label="Smaller discount" onClick={discountBy(-1)} />
          <b class="min-w-16 text-center">{Math.round(discount * 100)}% off</b>
          <Step sign="+" label="Larger discount" onClick={discountBy(1)} />
        </span>
      </div>
    </div>
  );
}

/**
 * The label gives the button a spoken name, since a bare sign says little to a screen reader.
 */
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
