/*
 * Lists every product with what it earned and how much of its stock is left. Unlike the store's
 * own page, it measures the present stock against the largest one, and that share sets both the
 * length and the colour of a bar. Products come straight from the shared state, and the cards have
 * no buttons, so nothing is changed from here.
 */
import type { CSSProperties } from 'preact';
import { formatMoney, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { typeOf } from '../../../data/merch-types';
import { isApparel } from '../../../imaging/products/look';
import { goBack } from '../../../shell/router/path';
import { EmptyState } from '../../../ui/empty-state';
import { Unrolling } from '../../../ui/growing';
import { Page } from '../../../ui/page';
import { Pill } from '../../../ui/pill';
import { ProgressBar } from '../../../ui/progress-bar';
import { linkedTitle } from '../figures';
import { productPhoto } from '../photos';
import css from './store.module.css';

/** All products with their stock. */
export const WardrobeView = () => (
  <div class="h-full bg-[#0e0e10]">
    <Page title="Full Store" closes onBack={goBack}>
      <div class="flex flex-col gap-3">
        {state.merch.length === 0 && <EmptyState icon="shirt" title="No items yet." />}
        <Unrolling items={state.merch} onePhone={5}>
          {(item) => <Piece key={item.id} item={item} />}
        </Unrolling>
      </div>
    </Page>
  </div>
);

/** The blank product with its artwork, in its colour. */
function Thumbnail({ item }: { item: MerchItem }) {
  // Where no fit was stored, the artwork is shown whole, as "contain" never crops.
  const { type, previewImg, designImg, fit = 'contain', color } = item;
  // A product's own preview comes first. Without one, clothes get the photo of their type, and
  // anything else goes without a photo.
  const photo = previewImg ?? (isApparel(type) ? productPhoto(type) : null);
  // The cast changes nothing at run time: it tells TypeScript that the stored text is a value for
  // object-fit.
  const objectFit = fit as CSSProperties['objectFit'];
  return (
    <div class={css.thumbnail}>
      {photo && <img src={photo} alt="" />}
      {designImg && (
        <img
          src={designImg}
          alt=""
          class={`${css.design} ${typeOf(type)?.designShape === 'circle' ? 'rounded-full' : ''}`}
          style={{ objectFit }}
        />
      )}
      {color && <i style={{ background: color }} />}
    </div>
  );
}

function Piece({ item }: { item: MerchItem }) {
  const { type, name, price, revenue, limited, linkedTourId, linkedTourName, quality } = item;
  // Stock and its maximum go through count, since the sums below need plain numbers.
  const [stock, made] = [count(item.stock), count(item.maxStock)];
  // A product with no maximum counts as empty, as dividing by 0 would give no usable share. With
  // 30 of 100 left, the share is 0.3: the bar is amber and 70 are shown as sold.
  const left = made ? stock / made : 0;
  // Sold units are worked out from the gap between maximum and stock, and never drop below 0 if
  // the stock is the larger one.
  const figures = [
    [`$${formatNumber(price)}`, 'Price'],
    [formatMoney(revenue), 'Earned'],
    [formatNumber(Math.max(0, made - stock)), 'Sold'],
  ] as const;
  // The limits of the colours belong to the lower step: exactly 0.5 is amber and exactly 0.2 is
  // red. They use the share before it is rounded for the bar, so 0.504 is green though the bar
  // gets 0.5.
  return (
    <article class="card py-3.5">
      <div class="flex gap-3.5">
        <Thumbnail item={item} />
        <div class="min-w-0 flex-1">
          <h2 dir="auto" class="break-words font-[700] leading-[1.2]">
            {name} {limited && <Pill>Limited</Pill>}
          </h2>
          <p class="small">{typeOf(type)?.name ?? type}</p>
          <dl class="mt-2 flex flex-wrap gap-x-4 gap-y-1">
            {figures.map(([figure, label]) => (
              <div key={label} class="flex flex-col-reverse">
                <dt class="small">{label}</dt>
                <dd class="font-[720]">{figure}</dd>
              </div>
            ))}
          </dl>
        </div>
      </div>
      {linkedTitle(item) && <p class="small mt-2">Bundled with {linkedTitle(item)}</p>}
      {linkedTourId && <p class="small mt-1">Tour bundle: {linkedTourName || 'Current Tour'}</p>}
      <ProgressBar
        value={Math.round(100 * left) / 100}
        colour={left > 0.5 ? '#4ade80' : left > 0.2 ? '#fbbf24' : '#f87171'}
        class="mt-3"
      />
      <p class="small mt-1.5 flex justify-between">
        <span>
          {formatNumber(stock)} / {formatNumber(made)} remaining
        </span>
        <span>Quality: {count(quality)}%</span>
      </p>
    </article>
  );
}
