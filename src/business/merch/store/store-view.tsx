/*
 * Puts the products on a shelf under a banner, or invites the player to make a first one when
 * there are none. Everything is read from the shared state while rendering, and nothing is kept
 * here. Cards open the page of their product by id. Both ways to create something go through
 * createFromStore, which hands over the tour that the player may have come for and then forgets
 * it, so a second product no longer carries it.
 */
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { typeOf } from '../../../data/merch-types';
import { drawn } from '../../../i18n/sentence';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { Unrolling } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { SectionTitle } from '../../../ui/section-title';
import { pickMerchBannerImage } from '../appearance';
import { isSoldOut, statusOf } from '../figures';
import { inStoreMoney } from '../money';
import { openAppearance } from './appearance-sheet';
import css from './store.module.css';
import { StorePage } from './store-page';
import { createFromStore } from './visit';

/** The merch store as fans see it. */
export function StoreView() {
  const { merch } = state;
  // The round button stands beside StorePage, not inside it, so it belongs to this outer frame and
  // not to the content of the page.
  return (
    <div class="relative h-full">
      <StorePage
        title="OFFICIAL STORE"
        trailing={
          <>
            <button type="button" class="finger font-[680] text-ink" onClick={pickMerchBannerImage}>
              Edit
            </button>
            <button type="button" class={css.tool} aria-label="Store appearance" onClick={openAppearance}>
              <Icon name="gear" />
            </button>
          </>
        }
      >
        <Banner />
        <SectionTitle
          title="Merch for you"
          aside={
            <button
              type="button"
              class="finger font-[680] text-ink"
              onClick={() => open('openMerchAnalytics')}
            >
              Analytics
            </button>
          }
        />
        {merch.length === 0 ? (
          <EmptyStore />
        ) : (
          <div class={css.shelf}>
            <Unrolling items={merch} onePhone={4}>
              {(item) => <Card key={item.id} item={item} />}
            </Unrolling>
          </div>
        )}
      </StorePage>
      <button type="button" class={css.plus} aria-label="Create merch" onClick={createFromStore}>
        <Icon name="plus" />
      </button>
    </div>
  );
}

function Banner() {
  const { merchBannerImg, avatar, merch } = state;
  // An empty banner falls back to the avatar. If there is neither, no image is rendered and the
  // text stands alone.
  const picture = merchBannerImg || avatar;
  const name = state.name || 'Artist';
  // A name gets the style for long ones by its longest unbroken run, not its full length: 13
  // characters without a space are enough, while "The Wandering Stars" has at most 9 in a row and
  // keeps the usual size.
  return (
    <header class={`${css.banner} ${merch.length === 0 ? css.low : ''}`}>
      {picture && <img class="fills-frame" src={picture} alt={drawn`${name} store cover`} />}
      <p class="label">The collection</p>
      <h2 dir="auto" class={/\S{13}/.test(name) ? css.long : ''}>
        {name}
      </h2>
    </header>
  );
}

function Card({ item }: { item: MerchItem }) {
  // The tag on the picture and the line about stock are decided separately: the tag appears for
  // any status but "Active", such as a pre-order, while the line asks isSoldOut. Otherwise the
  // line shows whole units, so 12.7 becomes "12 available", and a missing stock counts as 0. A
  // type that typeOf doesn't know is shown by its raw name, and a missing one as "Product".
  const status = statusOf(item);
  return (
    <button type="button" class={css.card} onClick={() => open('openMerchDetail', { id: item.id })}>
      <span class={css.picture}>
        <ProductPicture look={item} />
        {status !== 'Active' && (
          <b class={`bar-text ${css.tag} ${status === 'Sold out' ? css.gone : ''}`}>{status}</b>
        )}
      </span>
      <span class="small block truncate">{typeOf(item.type)?.name ?? item.type ?? 'Product'}</span>
      <span dir="auto" class="line-clamp-2 font-[680] leading-[1.2]">
        {item.name}
      </span>
      <span class="mt-1 flex flex-wrap items-baseline justify-between gap-x-2">
        <b>{inStoreMoney(item.price)}</b>
        <span class="small">
          {isSoldOut(item) ? 'Sold out' : `${formatNumber(Math.trunc(item.stock ?? 0))} available`}
        </span>
      </span>
    </button>
  );
}

/** Shows what the first product could be. */
function EmptyStore() {
  // The samples are looks made up on the spot, not products: they never enter the store, have no
  // id and can't be opened. They carry the player's name, or "You" as long as there is none.
  return (
    <section class="pt-6 text-center">
      <div class={css.samples}>
        {(['cd', 'tshirt', 'vinyl'] as const).map((type) => (
          <ProductPicture key={type} look={{ type, name: state.name || 'You', mockupVersion: 3 }} />
        ))}
      </div>
      <p class="label mt-5">The first drop</p>
      <h2 class="title mt-1 text-balance text-[24px]">Your collection begins here.</h2>
      <p class="mx-auto mt-2 mb-5 max-w-[280px] text-balance text-ink-2">
        Build a product, put your artwork on it, and bring it to your fans.
      </p>
      <MainButton icon="arrow-right" onClick={createFromStore}>
        Create first product
      </MainButton>
    </section>
  );
}
