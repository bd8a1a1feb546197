import type { Handles } from '../../../imaging/products/cover-area';
import { Garment } from '../../../imaging/products/garment';
import { isApparel } from '../../../imaging/products/look';
import { Pack } from '../../../imaging/products/pack';
import { pageColor } from '../appearance';
import type { MerchDraft } from './draft';
import css from './studio.module.css';

interface StageProps {
  product: MerchDraft;
  isSmall?: boolean;
  /** Stays visible while the rest of the page scrolls. */
  stays?: boolean;
  handles?: Handles;
}

/** The product in front of a background in the colour of the store. */
export const Stage = ({ product, isSmall, stays, handles }: StageProps) => (
  <div
    class={`${css.stage} ${isSmall ? css.isSmall : ''} ${stays ? css.stays : ''}`}
    style={{ '--paper': pageColor() }}
  >
    {/* Browsers ignore it on what lies inside a drawing, and would scroll the page instead. */}
    <div class={handles && 'touch-none'}>
      {isApparel(product.type) ? (
        <Garment look={product} side={product.previewSide} handles={handles} />
      ) : (
        <Pack look={product} handles={handles} />
      )}
    </div>
  </div>
);
