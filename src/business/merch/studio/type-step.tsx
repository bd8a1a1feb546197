/*
 * Shows the kinds of merch as picture buttons with their unit and setup cost, and marks the one
 * the draft holds. A press hands the type to the draft module and changes nothing here, so the
 * highlight depends on the draft that comes back in as a prop. Below the grid, a visit that will
 * end in the store also offers the way to bundles.
 */
import { formatNumber } from '../../../core/format';
import { MERCH_TYPES, type MerchType } from '../../../data/merch-types';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { merchUnitCost, setupCost } from '../costs';
import { type MerchDraft, setMerchType } from './draft';
import css from './studio.module.css';
import { isForStore, leaveForBundle } from './visit';

/**
 * Object.keys returns plain strings, so the cast restores the key type that the cost functions and
 * the price table expect. The buttons follow the order of the keys in the table.
 */
const TYPES = Object.keys(MERCH_TYPES) as MerchType[];

/**
 * The bundle row is missing when another screen waits for the product, because leaving for a
 * bundle drops the draft and would answer that screen with null.
 */
export function TypeStep({ product }: { product: MerchDraft }) {
  return (
    <>
      <h2 class="title">Select merch type</h2>
      <p class="mt-1 text-ink-2">Choose a product. Artwork and production settings update with it.</p>
      <div class="mt-4 grid grid-cols-2 gap-2.5">
        <Growing onePhone={8}>
          {TYPES.map((type) => (
            <button
              key={type}
              type="button"
              aria-pressed={type === product.type}
              class={css.type}
              onClick={() => setMerchType(type)}
            >
              <span class={css.sample}>
                <ProductPicture look={{ type, name: '', mockupVersion: 3, merchTemplate: 'clean' }} />
              </span>
              <b class="block leading-tight">{MERCH_TYPES[type].short}</b>
              <span class="small block">
                From ${merchUnitCost(type)} / unit ·{' '}
                <span class="whitespace-nowrap large-text:whitespace-normal">
                  ${formatNumber(setupCost(type))} setup
                </span>
              </span>
              {type === product.type && (
                <span class={css.chosen}>
                  <Icon name="check" />
                </span>
              )}
            </button>
          ))}
        </Growing>
      </div>
      {isForStore() && (
        <div class="card mt-4 py-0">
          <SheetRow
            icon="layer-group"
            colour="var(--color-violet)"
            value="Create a bundle"
            line="Combine two or more products into one drop"
            chevron
            onClick={leaveForBundle}
          />
        </div>
      )}
    </>
  );
}
