import { isApparel } from '../../../imaging/products/look';
import { ApparelDesign } from './apparel-design';
import type { MerchDraft } from './draft';
import { PackDesign } from './pack-design';

export const DesignStep = ({ product }: { product: MerchDraft }) =>
  isApparel(product.type) ? <ApparelDesign product={product} /> : <PackDesign product={product} />;
