/*
 * Offers fit, zoom and position for the picture that fills the visible side, and shows nothing
 * while that side has none. Each change goes to changePrint as a partial update and returns
 * through the product prop.
 */
import type { ApparelFullPrint } from '../../../../core/record/merch';
import { usePrintPlace } from '../../../../imaging/products/full-print';
import { hasStudioPictures } from '../../../../imaging/products/look';
import { Amount } from '../../../../ui/amount';
import { Chip } from '../../../../ui/chip';
import { PlainButton } from '../../../../ui/plain-button';
import { changePrint } from '../design';
import type { MerchDraft } from '../draft';

/** Controls for the picture that covers the whole side. */
export function FullPrint({ product }: { product: MerchDraft }) {
  // Each side has its own full print, so turning the garment switches what these controls edit.
  const print = product.fullPrints[product.previewSide];
  return print?.src ? <Controls print={print} isStudio={hasStudioPictures(product)} /> : null;
}

/**
 * Any fit other than 'contain' counts as filling the product.
 */
function Controls({ print, isStudio }: { print: ApparelFullPrint; isStudio: boolean }) {
  // Zoom is a factor and is converted for its slider, 1.5 being shown as 150. The positions are
  // already percentages, with 50 in the middle, and pass through unchanged.
  const { fit, zoom = 1, x = 50, y = 50 } = print;
  // A position slider appears only for a direction in which the picture can move.
  const { moves } = usePrintPlace(print, isStudio);
  return (
    <>
      <p class="label mt-4 mb-2">Full product image</p>
      <div class="mb-3 flex gap-2">
        <Chip isOn={fit === 'contain'} onClick={() => changePrint({ fit: 'contain' })}>
          Fit whole image
        </Chip>
        <Chip isOn={fit !== 'contain'} onClick={() => changePrint({ fit: 'cover' })}>
          Fill product
        </Chip>
      </div>
      <Amount
        label="Zoom"
        least={100}
        most={250}
        value={zoom * 100}
        onChange={(percent) => changePrint({ zoom: percent / 100 })}
      />
      {moves.across && (
        <Amount
          label="Move left / right"
          least={0}
          most={100}
          value={x}
          onChange={(percent) => changePrint({ x: percent })}
        />
      )}
      {moves.down && (
        <Amount
          label="Move up / down"
          least={0}
          most={100}
          value={y}
          onChange={(percent) => changePrint({ y: percent })}
        />
      )}
      <div class="my-3">
        <PlainButton onClick={() => changePrint(null)}>Remove full image</PlainButton>
      </div>
    </>
  );
}
