import type { ApparelGraphic, GarmentSide, MerchItem } from '../../core/record/merch';
import { typeOf } from '../../data/merch-types';

/** The look of a product, either on sale or in the studio. */
export type ProductLook = Omit<
  MerchItem,
  'id' | 'price' | 'revenue' | 'lastWeekProfit' | 'salesHistory' | 'stock'
> & { id?: number };

export const isApparel = (type: string): boolean => typeOf(type)?.kind === 'apparel';

/** Products with a print on both sides. */
const TWO_SIDED = ['tshirt', 'hoodie'];
/** Garments with photographs. A poster has none. */
const STUDIO = [...TWO_SIDED, 'tote', 'beanie'];

export const hasStudioPictures = ({ type, mockupVersion = 0 }: ProductLook): boolean =>
  mockupVersion >= 2 && STUDIO.includes(type);

export const hasBack = (look: ProductLook): boolean =>
  hasStudioPictures(look) && TWO_SIDED.includes(look.type);

export const isOnSide = ({ side = 'front' }: ApparelGraphic, shown: GarmentSide): boolean => side === shown;

/** Whether a picture of this side shows the graphic. Posters and older clothes have one side, which shows all. */
export const isVisible = (look: ProductLook, graphic: ApparelGraphic, shown: GarmentSide): boolean =>
  !hasStudioPictures(look) || isOnSide(graphic, shown);

export const hasArt = ({ fullPrints, graphics = [] }: ProductLook, side: GarmentSide): boolean =>
  Boolean(fullPrints?.[side]?.src) || graphics.some((graphic) => isOnSide(graphic, side));

/** The side to show first. */
export function apPreferredMerchSide(look: ProductLook): GarmentSide {
  if (!hasBack(look) || !hasArt(look, 'back')) return 'front';
  return look.previewSide === 'back' || !hasArt(look, 'front') ? 'back' : 'front';
}
