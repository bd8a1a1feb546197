/*
 * Shows what the player owns: the totals on a card, then a row for each piece with its class,
 * price, upkeep and a button to sell it. Everything is worked out from `state.assets` at each
 * drawing, with the same class and resale rules as in the shop's logic. Nothing is sold here: the
 * button opens the sell sheet with the id of the piece.
 */
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { LuxuryAsset } from '../../core/record/business';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { CATEGORIES, iconOf } from './categories';
import { luxuryResale, tierOf } from './luxury';
import css from './luxury.module.css';
import { LOOKS, TierBadge } from './tier-badge';

/** The player's possessions, with their value and upkeep. */
export function Portfolio() {
  const { assets } = state;
  // Returns early, so the totals below are drawn for at least one piece.
  if (assets.length === 0) {
    return (
      <div class="pt-8">
        <EmptyState icon="gem" title="No Acquisitions Yet">
          Browse vehicles, aviation & real estate to build your portfolio.
        </EmptyState>
      </div>
    );
  }
  // Adds up one figure over all assets. A missing or NaN figure counts as 0, since a single one
  // would otherwise turn the whole total into NaN.
  const sum = (figure: (asset: LuxuryAsset) => number) =>
    assets.reduce((total, asset) => total + (figure(asset) || 0), 0);
  // The sum of the prices paid. The liquidation value is 60 % of this sum: pieces for 145_000 and
  // 300_000 make 445_000, of which 267_000 would come back.
  const value = sum(({ price }) => price);
  return (
    <>
      <section class="card mt-3">
        <h2 class="label">Portfolio Valuation</h2>
        <Figure size={44} class="mt-3">
          {formatMoney(value)}
        </Figure>
        <p class="small mt-1.5">Gross Asset Value</p>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile label="Liquidation" figure={formatMoney(luxuryResale({ price: value }))} note="60%" />
          <FigureTile label="Upkeep" figure={formatMoney(sum(({ upkeep }) => upkeep))} note="every week" />
          <FigureTile label={inSense('Holdings', 'luxury')} figure={assets.length} note="items" />
        </div>
        <p class="mt-4 flex flex-wrap gap-2">
          {CATEGORIES.map(({ type, name, icon }) => {
            // A category without pieces yields `false` below, which draws nothing, so there's no
            // pill with a zero.
            const count = assets.filter((asset) => asset.type === type).length;
            return (
              count > 0 && (
                <Pill key={type} icon={icon}>
                  <span class="sr-only">{name}: </span>
                  {count}
                </Pill>
              )
            );
          })}
        </p>
      </section>
      <ul class="mt-4 grid gap-3">
        {assets.map((asset) => (
          <Holding key={asset.id} asset={asset} />
        ))}
      </ul>
    </>
  );
}

/**
 * One owned piece. The coloured dot and the badge both come from the price, so they agree on the
 * class. The button's label for screen readers includes the name, because the visible word "Sell"
 * is the same in each row.
 */
function Holding({ asset: { id, name, price, upkeep, type, img } }: { asset: LuxuryAsset }) {
  return (
    <li class="card flex flex-wrap items-center gap-x-3 gap-y-2 p-3">
      <span class="relative">
        <Shot img={img} />
        <i class={`${css.dot} ${LOOKS[tierOf(price)]}`} />
      </span>
      <div class="min-w-0 flex-[1_1_7em]">
        <b class="block leading-tight">{name}</b>
        <p class="small my-1.5 flex flex-wrap items-center gap-x-2 gap-y-1">
          <TierBadge price={price} />
          <b class="text-ink">{formatMoney(price)}</b>
        </p>
        <p class="small">
          <Icon name={iconOf(type)} /> {formatMoney(upkeep || 0)} a week
        </p>
      </div>
      <button
        type="button"
        aria-label={`Sell ${name}`}
        class="finger rounded-full bg-riser px-4 py-2 text-[13px] font-[650] active:opacity-60"
        onClick={() => open('sellLuxuryAsset', { id })}
      >
        Sell
      </button>
    </li>
  );
}

/** A picture of the item, or a plain tile if it fails to load. */
export const Shot = ({ img }: { img: string }) => (
  <span class={css.shot}>
    <img
      src={img}
      alt=""
      class={css.shot}
      onError={({ currentTarget }) => {
        // Hides the broken image alone. The span around it has the same style and stays as the
        // plain tile, so the row keeps its layout.
        currentTarget.hidden = true;
      }}
    />
  </span>
);
