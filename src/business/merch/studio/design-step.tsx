/*
 * Picks the design screen by product type: isApparel sends it to ApparelDesign, everything else
 * goes to PackDesign.
 */
import { isApparel } from '../../../imaging/products/look';
import { ApparelDesign } from './clothes/apparel-design';
import type { MerchDraft } from './draft';
import { PackDesign } from './pack-design';

export const DesignStep = ({ product }: { product: MerchDraft }) =>
  isApparel(product.type) ? <ApparelDesign product={product} /> : <PackDesign product={product} />;
