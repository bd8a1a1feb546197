import type { ApparelGraphic } from '../../../../core/record/merch';
import { inLanguage, inSense } from '../../../../i18n/in-language';
import { drawn } from '../../../../i18n/sentence';
import { GRAPHIC_LIBRARY } from '../../../../imaging/products/graphics.data';
import { isVisible } from '../../../../imaging/products/look';
import { placesOn } from '../../../../imaging/products/print-area';
import { coversOnShelf } from '../catalogue';
import type { MerchDraft } from '../draft';

/** What a picture shows, as far as the game knows it. */
function pictureInWords(picture: string): string {
  const work = coversOnShelf().find(({ coverArt }) => coverArt === picture);
  return work ? drawn`${work.title} cover` : inLanguage('Photo');
}

export function printInWords({ kind, ref }: ApparelGraphic): string {
  if (kind === 'image') return pictureInWords(ref);
  return kind === 'text'
    ? ref || inLanguage('TEXT')
    : inLanguage(inSense(GRAPHIC_LIBRARY[ref]?.name ?? ref, 'graphic'));
}

/** Of the places that can be chosen with one tap, the one that is nearest to the print. A poster has none. */
function placeInWords(product: MerchDraft, { x = 0.5, y = 0.5, scale = 1 }: ApparelGraphic): string {
  const [nearest] = placesOn(product, product.previewSide)
    .map(([name, [left, top, size]]) => ({
      name,
      far: Math.hypot(x - left, y - top, (scale - size) / 4),
    }))
    .sort((one, other) => one.far - other.far);
  return nearest ? `: ${inSense(nearest.name, 'side')}` : '';
}

/** Says what eyes see on the visible side of a garment, and says it again when it has changed. */
export function DesignInWords({ product }: { product: MerchDraft }) {
  const { graphics, fullPrints, previewSide: side } = product;
  const whole = fullPrints[side]?.src;
  return (
    <p role="status" class="sr-only">
      {whole && (
        <span>
          <bdi>{pictureInWords(whole)}</bdi>: {inLanguage('Full product image')}.{' '}
        </span>
      )}
      {graphics
        .filter((print) => isVisible(product, print, side))
        .map((print) => (
          <span key={print.id}>
            {/* Whoever types hears each letter already. */}
            <bdi aria-live="off">{printInWords(print)}</bdi>
            {placeInWords(product, print)}.{' '}
          </span>
        ))}
    </p>
  );
}
