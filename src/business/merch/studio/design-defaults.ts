/*
 * Turns a draft into the design fields of a stored product. The constants hold fixed defaults for
 * each family of products, and designOf merges them, adds those that depend on the player's name
 * and lets the draft's own choices win. Fields that must be computed or cleared by type are set
 * last, so they override the merge.
 */
import type {
  ApparelDesign,
  CassetteDesign,
  CdDesign,
  MerchItem,
  PackDesign,
} from '../../../core/record/merch';
import { state } from '../../../core/state';
import { FRAGRANCE_BOTTLES, MERCH_TYPES } from '../../../data/merch-types';
import { isApparel } from '../../../imaging/products/look';
import { merchCreatorVinylDiscCount } from '../costs';
import { productPhoto } from '../photos';
import type { MerchDraft } from './draft';

/**
 * The list and the object in here are shared by all calls; the deep copy in designOf keeps
 * products from changing them.
 */
const APPAREL: ApparelDesign = {
  color: '#ffffff',
  tintStyle: 'clean',
  fit: 'cover',
  previewSide: 'front',
  graphics: [],
  fullPrints: {},
};

/**
 * The two omitted fields depend on the type and the vinyl format, so designOf computes them.
 */
const PACK: Omit<PackDesign, 'editionType' | 'discCount'> = {
  merchTemplate: 'title',
  merchArtworkFit: 'contain',
  merchTitle: '',
  merchArtist: '',
  merchLayers: [],
  merchStickers: [],
  pressingStyle: null,
  vinylColor: '#111111',
  vinylFormat: 'single',
  sleeveColor: '#1a1a2e',
  labelColor: '#c8a84b',
  pictureImage: null,
  discImage: null,
  vinylBackImg: null,
  bottleStyle: FRAGRANCE_BOTTLES[0].id,
};

/**
 * The omitted lines are filled in designOf, where the artist's name is known.
 */
const CD: Omit<CdDesign, 'cdLine1' | 'cdLine2'> = {
  cdColor1: '#e8e8e8',
  cdColor2: '#c0c0c0',
  cdGradient: true,
  cdGradDir: 'radial',
  cdCaseColor: 'clear',
  cdLabelBg: '#1a1a2e',
  cdLabelTxt: '#ffffff',
  cdLabelFont: 'sans',
  cdLine3: '',
  cdRingText: '',
};

/**
 * The first line is the artist's name and is added in designOf as well.
 */
const CASSETTE: Omit<CassetteDesign, 'casLine1'> = {
  casBodyA: '#111111',
  casBodyB: '#1a1a1a',
  casTwoTone: false,
  casReelColor: '#2a2a2a',
  casTapeColor: '#4a3000',
  casWindowTint: 'smoke',
  casLabelBg: '#f0e6d3',
  casLabelTxt: '#111111',
  casLabelAccent: '#7c3aed',
  casLabelFont: 'sans',
  casLabelStripe: true,
  casLabelArt: null,
  casLine2: 'Side A',
  casSideB: 'Side B',
  casCatalog: '',
};

/** The picture on a sleeve. A draft keeps it while it is a shirt, which doesn't show it. */
export const sleeveOf = ({ type, designImg }: MerchDraft): Pick<MerchItem, 'designImg'> => ({
  designImg: isApparel(type) ? null : (designImg ?? null),
});

/**
 * The design fields of a product. All products have those of a CD and a cassette, too, because several screens draw
 * these. The result is a copy.
 */
export function designOf(draft: MerchDraft): Partial<MerchItem> {
  // These fields are set apart from the merge because they have rules of their own.
  const { type, labelImage, mockupVersion, vinylFormat, editionType } = draft;
  const artist = state.name || 'Artist';
  const usual = {
    ...APPAREL,
    ...PACK,
    ...CD,
    ...CASSETTE,
    cdLine1: artist,
    cdLine2: 'Album Title',
    casLine1: artist,
  };
  // The later entries override the merged ones, so their order matters. An edition survives only
  // on records: an empty one becomes 'Standard Black' there, and other kinds get null.
  return structuredClone({
    ...chosen(usual, draft),
    mockupVersion: mockupVersion ?? 0,
    previewImg: productPhoto(type),
    ...sleeveOf(draft),
    labelImage: labelImage ?? null,
    discCount: merchCreatorVinylDiscCount(vinylFormat),
    editionType: MERCH_TYPES[type].kind === 'record' ? editionType || 'Standard Black' : null,
  });
}

/** The defaults, replaced by whatever the player has filled in. */
const chosen = <Design extends object>(usual: Design, own: Partial<Design>): Design =>
  Object.fromEntries(
    Object.entries(usual).map(([field, value]) => {
      // Null, undefined and an empty text all mean "not filled in", while false and 0 are real
      // choices: cdGradient set to false stays false although its default is true. Only fields
      // with a default are copied, so other draft fields don't leak into the product.
      const choice = own[field as keyof Design] ?? '';
      return [field, choice === '' ? value : choice];
    }),
  ) as Design;
