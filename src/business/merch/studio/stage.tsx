import type { ComponentChildren } from 'preact';
import type { Handles } from '../../../imaging/products/cover-area';
import { Garment } from '../../../imaging/products/garment';
import { isApparel } from '../../../imaging/products/look';
import { Pack } from '../../../imaging/products/pack';
import { pageColor } from '../appearance';
import { merchCreatorVinylDiscCount } from '../costs';
import { DesignInWords } from './clothes/in-words';
import { sleeveOf } from './design-defaults';
import { draft, type MerchDraft } from './draft';
import { historyOf } from './history';
import css from './studio.module.css';
import { UndoButton } from './undo-button';

/** The changes of a design. It ends with the step, so that undo never touches a price that was set later. */
const designHistory = historyOf(draft, {
  shown: ['previewSide', 'inHand', 'layer', 'musicKind', 'isAdding', 'hasStickers', 'hasGraphics'],
  newWith: ['type', 'step'],
});

interface StageProps {
  product: MerchDraft;
  isSmall?: boolean;
}

const Product = ({ product, handles }: StageProps & { handles?: Handles }) =>
  isApparel(product.type) ? (
    <>
      <Garment look={{ ...product, ...sleeveOf(product) }} side={product.previewSide} />
      <DesignInWords product={product} />
    </>
  ) : (
    <Pack
      look={{ ...product, discCount: merchCreatorVinylDiscCount(product.vinylFormat) }}
      handles={handles}
    />
  );

/** The product in front of a background in the colour of the store. */
export const Stage = ({ product, isSmall }: StageProps) => (
  <div class={`${css.stage} ${isSmall ? css.isSmall : ''}`} style={{ '--paper': pageColor() }}>
    <div>
      <Product product={product} />
    </div>
  </div>
);

interface WorkbenchProps extends StageProps {
  /** For packs. */
  handles?: Handles;
  /** What lies over the product, such as handles. */
  children?: ComponentChildren;
  /** Buttons beside the product. */
  aside?: ComponentChildren;
}

/** The stage while the player designs. It stays visible while the tools scroll below it. */
export const Workbench = ({ product, handles, children, aside }: WorkbenchProps) => (
  <div class={`${css.stage} ${css.stays}`} style={{ '--paper': pageColor() }} data-stage>
    {/* Browsers ignore it on what lies inside a drawing, and would scroll the page instead. */}
    <div class="relative touch-none">
      <Product product={product} handles={handles} />
      {children}
    </div>
    {aside}
    <UndoButton history={designHistory} class={css.undo} />
  </div>
);
