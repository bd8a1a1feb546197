import { now } from '../../../core/clock';
import { nextId } from '../../../core/ids';
import { inWork } from '../../../core/in-work';
import type { ApparelGraphic, GarmentSide, MerchItem, PackDesign } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { isMerchType, MERCH_TYPES, type MerchType } from '../../../data/merch-types';
import { hasArt, hasBack, isApparel, type ProductLook } from '../../../imaging/products/look';
import { suggestedPrice } from '../editions';
import { carried, inkedFor } from './lay-out';

export interface MerchDraft extends ProductLook {
  /** The step in the studio, from 1. */
  step: number;
  type: MerchType;
  price: number;
  /** The units of the first run. */
  stock: number;
  color: string;
  /** The visible side. */
  previewSide: GarmentSide;
  graphics: ApparelGraphic[];
  fullPrints: NonNullable<MerchItem['fullPrints']>;
  /** What the prints were last arranged on, if the player is looking at something without prints, such as a record. */
  garment?: MerchType;
  vinylFormat: PackDesign['vinylFormat'];
  barcode: string;
  isPreorder: boolean;
  /** The weeks until a pre-order ships. */
  preorderWeeks: number;
}

/** A suggested name, from the linked release or the artist. */
const nameFor = (type: MerchType, linkedMusic?: string | null): string =>
  linkedMusic
    ? `${linkedMusic} ${MERCH_TYPES[type].short}`
    : `${state.name || 'Artist'}'s ${MERCH_TYPES[type].name}`;

/** Whether the player has typed a name, instead of keeping the suggested one. */
const hasOwnName = ({ name, type, linkedMusic }: MerchDraft): boolean =>
  name.trim() !== '' && name !== nameFor(type, linkedMusic);

type Link = Pick<MerchItem, 'linkedMusic' | 'linkedMusicId' | 'linkedMusicType'>;

/** The product with a link to other music. Its name changes, too, unless the player has typed one. */
export const linked = (product: MerchDraft, link: Link): MerchDraft => ({
  ...product,
  ...link,
  name: hasOwnName(product) ? product.name : nameFor(product.type, link.linkedMusic),
});

export function changeLink(link: Link): void {
  if (draft.value) draft.set(linked(draft.value, link));
}

export function newDraft(type = 'tshirt'): MerchDraft {
  const known = isMerchType(type) ? type : 'tshirt';
  const { basePrice, colour, designFit } = MERCH_TYPES[known];
  return {
    step: 1,
    type: known,
    name: nameFor(known),
    price: basePrice,
    stock: 100,
    mockupVersion: 3,
    color: colour,
    fit: designFit,
    previewSide: 'front',
    graphics: [],
    fullPrints: {},
    vinylFormat: 'single',
    barcode: twelveDigits(now()),
    isPreorder: false,
    preorderWeeks: 2,
  };
}

const twelveDigits = (number: number): string => String(Math.trunc(number)).slice(-12).padStart(12, '0');

export const draft = inWork<MerchDraft>();

export const changeDraft = draft.change;

/** Whether the player has typed a price, instead of keeping the suggested one. */
export const hasOwnPrice = (product: MerchDraft): boolean =>
  product.price > 0 && product.price !== suggestedPrice(product);

/**
 * Changes the type of the product and keeps the design. Values typed by the player stay, and the defaults of the old
 * type are replaced.
 */
export function retyped(before: MerchDraft, type: MerchType): MerchDraft {
  const { colour, designFit } = MERCH_TYPES[type];
  const next: MerchDraft = {
    ...before,
    type,
    name: hasOwnName(before) ? before.name : nameFor(type, before.linkedMusic),
    price: hasOwnPrice(before) ? before.price : suggestedPrice({ ...before, type }),
    color: colour,
    graphics: inkedFor(colour, before),
    fit: designFit,
    previewSide: 'front',
  };
  return type === before.type ? next : { ...next, ...carriedOver(before, next) };
}

export function setMerchType(type: MerchType): void {
  if (draft.value) draft.set(retyped(draft.value, type));
}

type Design = Pick<MerchDraft, 'garment' | 'graphics' | 'fullPrints' | 'designImg' | 'merchTemplate'>;

/**
 * Adapts the design to the new type. If there is no back, a design on the back moves to the front. A picture moves
 * between clothes and sleeves.
 */
function carriedOver(before: MerchDraft, next: MerchDraft): Partial<Design> {
  const { graphics, fullPrints, designImg, merchTemplate = 'clean' } = next;
  const picture = graphics.find(({ kind }) => kind === 'image')?.ref ?? fullPrints.front?.src;
  const arranged = isApparel(before.type) ? before : { ...before, type: before.garment ?? before.type };
  if (!isApparel(next.type)) {
    return { garment: arranged.type, ...(!designImg && picture && { designImg: picture, merchTemplate }) };
  }
  const turns = !hasBack(next) && !hasArt(next, 'front');
  const prints: ApparelGraphic[] =
    designImg && !picture && graphics.length === 0
      ? [{ id: nextId(), kind: 'image', ref: designImg, fit: 'contain', side: 'front' }]
      : graphics.map((graphic) => (turns ? { ...graphic, side: 'front' } : graphic));
  return {
    graphics: carried(prints, arranged, next),
    fullPrints: turns && fullPrints.back ? { ...fullPrints, front: fullPrints.back } : fullPrints,
  };
}
