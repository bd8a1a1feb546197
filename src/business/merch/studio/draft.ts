import { now } from '../../../core/clock';
import { nextId } from '../../../core/ids';
import {
  type ApparelGraphic,
  type GarmentSide,
  type MerchItem,
  merchLists,
  type PackDesign,
} from '../../../core/record/merch';
import { state } from '../../../core/state';
import { unfinished } from '../../../core/unfinished';
import { isMerchType, MERCH_TYPES, type MerchType } from '../../../data/merch-types';
import { hasArt, hasBack, isApparel, type ProductLook } from '../../../imaging/products/look';
import { laidOut } from './lay-out';

/** What the player is making, before it is a product. */
export interface MerchDraft extends ProductLook {
  /** Of the studio, from 1. */
  step: number;
  type: MerchType;
  price: number;
  /** Of the first run. */
  stock: number;
  color: string;
  /** The side that is being designed. */
  previewSide: GarmentSide;
  graphics: ApparelGraphic[];
  fullPrints: NonNullable<MerchItem['fullPrints']>;
  vinylFormat: PackDesign['vinylFormat'];
  barcode: string;
  isPreorder: boolean;
  /** Until it ships. */
  preorderWeeks: number;
}

/** Named for the release that it belongs to, or for the artist. */
const nameFor = (type: MerchType, linkedMusic?: string | null): string =>
  linkedMusic
    ? `${linkedMusic} ${MERCH_TYPES[type].short}`
    : `${state.name || 'Artist'}'s ${MERCH_TYPES[type].name}`;

/** The player has typed it. */
const hasOwnName = ({ name, type, linkedMusic }: MerchDraft): boolean =>
  name.trim() !== '' && name !== nameFor(type, linkedMusic);

type Link = Pick<MerchItem, 'linkedMusic' | 'linkedMusicId' | 'linkedMusicType'>;

/** Whose fans want it. A name that the player has typed stays. */
export function changeLink(link: Link): void {
  const product = draft.value;
  if (!product) return;
  changeDraft({ ...link, ...(hasOwnName(product) ? {} : { name: nameFor(product.type, link.linkedMusic) }) });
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

const PICTURES = ['designImg', 'labelImage', 'discImage', 'pictureImage'] as const;
/** What the player writes on a sleeve, and on the label of a tape. */
const WORDS = ['merchTitle', 'merchArtist', 'casLine1', 'casLine2', 'casSideB'] as const;

/** Whoever has only looked around loses nothing. */
function hasDesign(product: MerchDraft): boolean {
  const { graphics, fullPrints, merchLayers = [] } = product;
  return (
    PICTURES.some((picture) => product[picture]) ||
    WORDS.some((words) => product[words]?.trim()) ||
    [graphics, Object.keys(fullPrints), merchLayers].some(({ length }) => length > 0) ||
    hasOwnName(product)
  );
}

const twelveDigits = (number: number): string => String(Math.trunc(number)).slice(-12).padStart(12, '0');

const { salesHistory: _, ...lists } = merchLists.merch.lists;

export const draft = unfinished<MerchDraft>('merch', hasDesign, {
  least: newDraft(),
  lists,
  complete(product) {
    if (!isMerchType(String(product.type))) product.type = 'tshirt';
  },
});

export const changeDraft = draft.change;

/** Another product with the same design. What the player has typed stays; what came with the old type goes with it. */
export function retyped(before: MerchDraft, type: MerchType): MerchDraft {
  const { basePrice, colour, designFit } = MERCH_TYPES[type];
  const hasOwnPrice = before.price > 0 && before.price !== MERCH_TYPES[before.type].basePrice;
  const next: MerchDraft = {
    ...before,
    type,
    name: hasOwnName(before) ? before.name : nameFor(type, before.linkedMusic),
    price: hasOwnPrice ? before.price : basePrice,
    color: colour,
    fit: designFit,
    previewSide: 'front',
  };
  return type === before.type ? next : { ...next, ...carriedOver(next) };
}

export function setMerchType(type: MerchType): void {
  if (draft.value) draft.set(retyped(draft.value, type));
}

type Design = Pick<MerchDraft, 'graphics' | 'fullPrints' | 'designImg' | 'merchTemplate'>;

/**
 * The prints find their place on the new garment. What was only on the back comes to the front where there is no back. A
 * picture goes from cloth to a sleeve, and from there to cloth.
 */
function carriedOver(next: MerchDraft): Partial<Design> {
  const { graphics, fullPrints, designImg, merchTemplate = 'clean' } = next;
  const picture = graphics.find(({ kind }) => kind === 'image')?.ref ?? fullPrints.front?.src;
  if (!isApparel(next.type)) return designImg || !picture ? {} : { designImg: picture, merchTemplate };
  const turns = !hasBack(next) && !hasArt(next, 'front');
  const prints: ApparelGraphic[] =
    designImg && !picture && graphics.length === 0
      ? [{ id: nextId(), kind: 'image', ref: designImg, fit: 'contain', side: 'front' }]
      : graphics.map((graphic) => (turns ? { ...graphic, side: 'front' } : graphic));
  return {
    graphics: laidOut(next, prints),
    fullPrints: turns && fullPrints.back ? { ...fullPrints, front: fullPrints.back } : fullPrints,
  };
}
