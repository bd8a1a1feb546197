import { isBlank } from '../../../core/blank';
import { now } from '../../../core/clock';
import { inWork } from '../../../core/in-work';
import type { ApparelGraphic, GarmentSide, MerchItem, PackDesign } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { isMerchType, MERCH_TYPES, type MerchType } from '../../../data/merch-types';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { hasArt, hasBack, type ProductLook } from '../../../imaging/products/look';
import { usualPlace } from './lay-out';

/** What a product can belong to. */
export type MusicKind = 'song' | 'album';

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
  /** The id of the print in hand. */
  inHand: number | null;
  /** The place of the selected layer of a cover, or -1. */
  layer: number;
  /** What is open: the menu for new layers, the stickers, and the graphics for clothes. */
  isAdding: boolean;
  hasStickers: boolean;
  hasGraphics: boolean;
  vinylFormat: PackDesign['vinylFormat'];
  barcode: string;
  /** The list of music that is open. */
  musicKind: MusicKind;
  isPreorder: boolean;
  /** The weeks until a pre-order ships. */
  preorderWeeks: number;
}

/** What the studio suggests. It stands in a field, so it counts as typed, and is in the player's language. */
const nameFor = (type: MerchType): string =>
  drawn`${state.name || 'Artist'}'s ${inLanguage(MERCH_TYPES[type].name)}`;

export function newDraft(type = 'tshirt'): MerchDraft {
  const known = isMerchType(type) ? type : 'tshirt';
  return {
    step: 1,
    type: known,
    name: nameFor(known),
    price: MERCH_TYPES[known].basePrice,
    stock: 100,
    mockupVersion: 3,
    color: '#ffffff',
    tintStyle: 'clean',
    previewSide: 'front',
    graphics: [],
    fullPrints: {},
    inHand: null,
    layer: -1,
    isAdding: false,
    hasStickers: false,
    hasGraphics: false,
    vinylFormat: 'single',
    barcode: twelveDigits(now()),
    musicKind: 'song',
    isPreorder: false,
    preorderWeeks: 2,
  };
}

const twelveDigits = (number: number): string => String(Math.trunc(number)).slice(-12).padStart(12, '0');

export const draft = inWork<MerchDraft>();

/** Changes the type of the product. A name and a price that the player has typed stay, and so does the design. */
export function setMerchType(type: MerchType): void {
  const before = draft.value;
  if (!before) return;
  const { colour, designFit, basePrice } = MERCH_TYPES[type];
  const hasOwnName = !isBlank(before.name) && before.name !== nameFor(before.type);
  const hasOwnPrice = before.price !== MERCH_TYPES[before.type].basePrice;
  const next: MerchDraft = {
    ...before,
    type,
    name: hasOwnName ? before.name : nameFor(type),
    price: hasOwnPrice ? before.price : basePrice,
    color: colour,
    tintStyle: 'clean',
    fit: designFit,
    previewSide: 'front',
    inHand: null,
  };
  draft.set(type === before.type ? next : { ...next, ...carriedOver(next) });
}

/** What the studio suggests for an album on this many records. */
const SET_PRICES: Record<PackDesign['vinylFormat'], number> = {
  single: 40,
  double: 65,
  triple: 90,
  quad: 120,
};

/** Changes how many records an album has. The price follows unless the player has typed one. */
export function setVinylFormat(vinylFormat: PackDesign['vinylFormat']): void {
  const before = draft.value;
  if (!before) return;
  const isSuggested = before.price === SET_PRICES[before.vinylFormat];
  draft.change({ vinylFormat, price: isSuggested ? SET_PRICES[vinylFormat] : before.price });
}

/** Lays the prints out anew on the new product. If it has no back, a design on the back moves to the front. */
function carriedOver(next: MerchDraft): Pick<MerchDraft, 'graphics' | 'fullPrints'> {
  const { graphics, fullPrints } = next;
  const turns = !hasBack(next) && !hasArt(next, 'front');
  return {
    graphics: graphics.map((print) => ({
      ...print,
      ...(turns && { side: 'front' }),
      ...usualPlace(next, print.kind),
    })),
    fullPrints: turns && fullPrints.back ? { ...fullPrints, front: fullPrints.back } : fullPrints,
  };
}
