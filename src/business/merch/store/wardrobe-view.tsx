import { formatCompact, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { typeOf } from '../../../data/merch-types';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { EmptyState } from '../../../ui/empty-state';
import { Unrolling } from '../../../ui/growing';
import { Pill } from '../../../ui/pill';
import { ProgressBar } from '../../../ui/progress-bar';
import { linkedTitle } from '../figures';
import { StorePage } from './store-page';

/** All products with their stock. */
export const WardrobeView = () => (
  <StorePage title="Full Store">
    {state.merch.length === 0 && (
      <EmptyState icon="shirt" title="No items yet.">
        <Pill icon="plus" onClick={() => open('openFullMerchCreator', {})}>
          Create first product
        </Pill>
      </EmptyState>
    )}
    <div class="flex flex-col gap-3">
      <Unrolling items={state.merch} onePhone={5}>
        {(item) => <Piece key={item.id} item={item} />}
      </Unrolling>
    </div>
  </StorePage>
);

function Piece({ item }: { item: MerchItem }) {
  const { type, name, price, revenue, limited, linkedTourId, linkedTourName, quality } = item;
  const [stock, made] = [count(item.stock), count(item.maxStock)];
  const left = made ? stock / made : 0;
  const figures = [
    [`$${formatNumber(price)}`, 'Price'],
    [`$${formatCompact(revenue)}`, 'Earned'],
    [formatNumber(Math.max(0, made - stock)), 'Sold'],
  ] as const;
  return (
    <article class="card py-3.5">
      <div class="flex gap-3.5">
        <div class="w-20 shrink-0">
          <ProductPicture look={item} />
        </div>
        <div class="min-w-0 flex-1">
          <h2 dir="auto" class="break-words font-[700] leading-[1.2]">
            {name} {limited && <Pill>Limited</Pill>}
          </h2>
          <p class="small first-letter:uppercase">{typeOf(type)?.name ?? type}</p>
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
