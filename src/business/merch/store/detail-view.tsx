/*
 * Shows one product with its pictures, price, sales and facts, and offers to promote, restock or
 * discontinue it. DetailView finds the product by its id and hands the same record to each
 * section, which reads from it while rendering. The actions go back to the store's functions by
 * id, and restocking opens a sheet of its own. The side of the picture is the one thing that the
 * page remembers itself.
 */
import { useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { toPay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { GarmentSide, MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { typeOf } from '../../../data/merch-types';
import { inSense } from '../../../i18n/in-language';
import { apPreferredMerchSide, hasBack } from '../../../imaging/products/look';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { confirmSheet } from '../../../shell/overlays/question';
import { goBack } from '../../../shell/router/path';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { inWords, linkedTitle, statusOf, unitsSold } from '../figures';
import { getMerchDemandSignals } from '../market/signals';
import { inStoreMoney } from '../money';
import { campaignPrice, discontinue, productWith, promoteMerch } from './actions';
import css from './store.module.css';
import { StorePage } from './store-page';

/** The page of a product, with its sales and the next things to do. */
export function DetailView({ id }: { id: MerchItem['id'] }) {
  // The lookup runs at every render, so an id that finds nothing any more ends in a plain notice
  // instead of sections that would read from a missing product.
  const item = productWith(id);
  if (!item) return <StorePage title="Merch Detail">This product is no longer in your store.</StorePage>;
  // Nothing happens to the product until the player says yes: leave is passed as a callback, not
  // called here.
  const askToDiscontinue = () =>
    confirmSheet("Discontinue this item? You won't be able to sell it anymore.", () => leave(item), {
      title: 'Discontinue Item?',
      yesLabel: 'Discontinue',
    });
  return (
    <StorePage
      title="Merch Detail"
      trailing={
        <button type="button" class={css.tool} aria-label="Discontinue product" onClick={askToDiscontinue}>
          <Icon name="ellipsis" />
        </button>
      }
      dock={<Actions item={item} />}
    >
      <Pictures key={item.id} item={item} />
      <Heading item={item} />
      <Sales item={item} />
      <Facts item={item} />
    </StorePage>
  );
}

/**
 * The product goes first, then the page. Without the step back, the player would stay on the page
 * of something just discontinued.
 */
function leave({ id }: MerchItem): void {
  discontinue(id);
  goBack();
}

function Pictures({ item }: { item: MerchItem }) {
  // The function sets the side when the component is first mounted, and later renders keep what
  // the player chose. DetailView gives Pictures the product's id as its key, so another product
  // mounts it anew and starts from its own preferred side.
  const [side, setSide] = useState<GarmentSide>(() => apPreferredMerchSide(item));
  return (
    <>
      <div class={css.hero}>
        <ProductPicture look={item} side={side} />
      </div>
      {hasBack(item) && (
        <div class={css.sides}>
          {(['front', 'back'] as const).map((each) => (
            <button
              key={each}
              type="button"
              aria-label={each === 'front' ? 'Front side' : 'Back side'}
              aria-pressed={each === side}
              onClick={() => setSide(each)}
            >
              <ProductPicture look={item} side={each} />
              {each === 'front' ? 'Front' : inSense('Back', 'of a shirt')}
            </button>
          ))}
        </div>
      )}
    </>
  );
}

function Heading({ item }: { item: MerchItem }) {
  // A bundle without a list of items counts as one of 0 items, as the length is read below.
  const { type, name, isBundle, bundleItems = [], price, signed, limited } = item;
  // The pill's dot has two colours: "Sold out" gets the one for down, and every other status the
  // one for up. "Active" is translated in the sense of being for sale, since the word alone could
  // mean something else.
  const status = statusOf(item);
  return (
    <>
      <p class="mt-4 flex flex-wrap gap-2">
        <Pill>{typeOf(type)?.name ?? type}</Pill>
        {signed && <Pill>Signed</Pill>}
        {limited && <Pill>Limited</Pill>}
        <Pill dot={status === 'Sold out' ? 'var(--color-down)' : 'var(--color-up)'}>
          {status === 'Active' ? inSense('Active', 'for sale') : status}
        </Pill>
      </p>
      <h2 dir="auto" class="title mt-2.5 break-words text-[26px] leading-[1.1]">
        {name}
      </h2>
      <p class="mt-1 text-ink-2">
        <bdi>{state.name || 'Artist'}</bdi> · Official merch
        {isBundle && ` · Bundle of ${bundleItems.length} items`}
      </p>
      <p class="figure mt-3 text-[28px]">{inStoreMoney(price)}</p>
    </>
  );
}

function Sales({ item }: { item: MerchItem }) {
  // The first two figures cover the whole life of the product, the third takes the last entry of
  // the sales history, and the fourth is the present stock. With an empty history, at(-1) gives
  // undefined, so it passes through count before it is formatted. Part units are cut off: a stock
  // of 12.7 shows as 12.
  const figures = [
    ['Units sold', formatNumber(unitsSold(item))],
    ['Revenue', inStoreMoney(item.revenue)],
    ['Past week', formatNumber(count(item.salesHistory.at(-1)))],
    ['Stock left', Math.trunc(count(item.stock))],
  ] as const;
  return (
    <>
      <SectionTitle title="Analytics" aside="ALL TIME" />
      <div class="grid grid-cols-2 gap-2">
        {figures.map(([label, figure]) => (
          <FigureTile key={label} label={label} figure={figure} />
        ))}
      </div>
    </>
  );
}

function Facts({ item }: { item: MerchItem }) {
  // Linked music comes before a linked tour. A resale value of 0 counts as none, so the price
  // stands in for it. The row for pre-orders is spread into the list while the status is
  // "preorder" and leaves no gap otherwise; it joins the number of orders and the weeks until
  // release.
  const { linkedTourName, resellValue, price, status, preorders, releaseIn } = item;
  return (
    <FactList
      class="card mt-4 py-1"
      facts={[
        ['Linked to', linkedTitle(item) || linkedTourName || 'No music linked'],
        ['Demand', inWords(getMerchDemandSignals(item))],
        ['Resale value', inStoreMoney(resellValue || price)],
        ...(status === 'preorder'
          ? [['Pre-orders', `${count(preorders)} · ${counted(count(releaseIn), 'week')}`] as const]
          : []),
      ]}
    />
  );
}

function Actions({ item }: { item: MerchItem }) {
  // A running campaign changes the label, not what the button does: it still shows the price and
  // calls promoteMerch. The price is asked for at each render, so it follows whatever
  // campaignPrice says then.
  return (
    <div class="grid grid-cols-2 gap-2.5 large-text:grid-cols-1">
      <PlainButton price={toPay(campaignPrice())} onClick={() => promoteMerch(item.id)}>
        {count(item.campaignWeeks) > 0 ? 'Campaign active' : 'Promote drop'}
      </PlainButton>
      <PlainButton onClick={() => open('restockMerch', { id: item.id })}>Restock</PlainButton>
    </div>
  );
}
