/*
 * Opens a sheet with finer settings for the product in the draft and a small preview of it, so
 * that the effect of a setting can be seen beside it.
 */
import { isApparel } from '../../../imaging/products/look';
import { openSheet } from '../../../shell/overlays/sheet';
import { useLive } from '../../../ui/use-live';
import { PrintOptions } from './clothes/print-options';
import { draft } from './draft';
import { PackOptions } from './pack-options';
import { Stage } from './stage';
import css from './studio.module.css';

export const openMoreOptions = (): void => openSheet('More options', MoreOptions);

/** The finer tools, with the product in view. */
function MoreOptions() {
  // The sheet is opened without a product, so it has to read the draft itself.
  const product = useLive(draft);
  // The draft can be empty, and then there is nothing to set.
  if (!product) return null;
  // Both components take the same product prop, so either fits below.
  const Options = isApparel(product.type) ? PrintOptions : PackOptions;
  return (
    <div class={css.more}>
      <div class="list-top flex items-center gap-3">
        <p class="flex-1 text-ink-2">Fine-tune the details of this product.</p>
        <div class="w-28">
          <Stage product={product} isSmall />
        </div>
      </div>
      <Options product={product} />
    </div>
  );
}
