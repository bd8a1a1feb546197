/*
 * Shows the player's merch as a grid of products under the same header as their music page, with
 * the total revenue below. Items are read from the shared state and aren't changed here. Selling
 * and editing belong to the Merch Store, so the heading's action, the button on the empty page and
 * the products themselves all lead there through goToStore.
 */
import { formatMoney } from '../../../core/format';
import { sumOf } from '../../../core/numbers';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { Garment } from '../../../imaging/products/garment';
import { SmallPicture } from '../../../imaging/products/product-picture';
import { closeApp } from '../../../shell/phone/open-app';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { GreenButton } from '../pieces/buttons';
import { Heading } from '../pieces/shelf';
import { visit } from '../way';
import css from './artist.module.css';
import { MyHeader } from './my-header';
import { popularSongs } from './my-page';

/**
 * The store is opened outside Soundify, so this app is closed first.
 */
function goToStore(): void {
  closeApp();
  open('merch');
}

/** The artist's merch, as fans see it. */
export function MerchPage() {
  const { merch } = state;
  // An item that has no revenue yet counts as 0: 120, nothing and 30 give 150.
  const revenue = sumOf(merch, (item) => item.revenue || 0);
  // "Sold Out" needs a stock figure of 0 or less, so an item without a figure never gets the
  // badge. In the look of a vinyl7 with a preview image, white comes after the spread item and so
  // replaces its colour. Prices get ".00" added as text, which relies on whole numbers: 25 becomes
  // $25.00.
  return (
    <div class={css.merch}>
      <MyHeader songs={popularSongs()} />
      <nav aria-label="Artist" class={css.tabs}>
        <button type="button" onClick={() => visit('home')}>
          Music
        </button>
        <button type="button" aria-current="page">
          Merch
        </button>
      </nav>
      <Heading action={['Manage Store', goToStore]}>Merch for you</Heading>
      {merch.length === 0 ? (
        <>
          <EmptyState icon="shirt" title="No merch yet">
            Design your first item in the Merch Store to start selling to fans
          </EmptyState>
          <div class="px-edge">
            <GreenButton onClick={goToStore}>Go to Merch Store</GreenButton>
          </div>
        </>
      ) : (
        <>
          <div class="grid grid-cols-2 gap-x-3.5 gap-y-5 px-edge">
            <Growing onePhone={8}>
              {merch.map((item) => (
                <button key={item.id} type="button" class="min-w-0 text-left" onClick={goToStore}>
                  <span class={css.product}>
                    {item.type === 'vinyl7' && item.previewImg ? (
                      // Its photograph with the artwork on it. The colour is that of the disc.
                      <Garment look={{ ...item, color: '#ffffff' }} />
                    ) : (
                      <SmallPicture look={item} />
                    )}
                    {item.stock !== undefined && item.stock <= 0 && <b class={css.soldOut}>Sold Out</b>}
                  </span>
                  <span dir="auto" class="mt-2 block truncate font-[620]">
                    {item.name}
                  </span>
                  <span class="block text-ink-2 text-small">${item.price}.00</span>
                </button>
              ))}
            </Growing>
          </div>
          <p class="flex justify-between px-edge pt-6 text-ink-2">
            Total Merch Revenue <b class="text-ink">{formatMoney(revenue)}</b>
          </p>
        </>
      )}
    </div>
  );
}
