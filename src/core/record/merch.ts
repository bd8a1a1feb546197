import type { Lists } from './list';
import { byId } from './list-pictures';

/** Why fans want a product, from 0 to 100 each, and what it comes to. */
export interface MerchDemandSignals {
  audienceScore: number;
  energyScore: number;
  musicScore: number;
  playerMultiplier: number;
  musicMultiplier: number;
  campaignMultiplier: number;
  campaignActive: boolean;
  demandMultiplier: number;
  weeklyStreams: number;
  totalStreams: number;
  sourceLabel: string;
  tone: string;
}

/**
 * A product of the merch store. A launched one carries the fields of every kind of product, whatever it is: several
 * screens draw it from them. Stored ones may lack whatever came later.
 */
export interface MerchItem
  extends MerchSale,
    MerchLinks,
    Partial<ApparelDesign>,
    Partial<PackDesign>,
    Partial<CdDesign>,
    Partial<CassetteDesign>,
    MerchBundle,
    VinylEdition {
  /** Pressings of the vinyl studio have a fraction. */
  id: number;
  /** "hoodie", "vinyl", "bundle" and so on. */
  type: string;
  name: string;
  /** From 2 on clothes, from 3 on records and packs too, are drawn on photographs of the studio. */
  mockupVersion?: number;
  /** The photograph of a product that has no others. */
  previewImg?: string | null;
  /** The artwork: a cover, a sleeve, or the one design of an old shirt. */
  designImg?: string | null;
  /** The design of older products. */
  image?: string | null;
  /** The middle of a record. */
  labelImage?: string | null;
}

interface MerchSale {
  /** Whole dollars. */
  price: number;
  /** What is sold out stays active. */
  status?: 'active' | 'preorder';
  /** Weeks until a pre-order ships, and how many wait for it. */
  releaseIn?: number;
  preorders?: number;
  quality?: number;
  limited?: boolean;
  signed?: boolean;
  stock?: number;
  /** Units made in all. */
  maxStock?: number;
  /** Of the first run. */
  productionCost?: number;
  unitCost?: number;
  /** Sales in dollars. */
  revenue: number;
  /** Of the last week that sold anything. */
  lastWeekProfit: number;
  /** Units sold in the last five weeks or at the last shows, newest last. */
  salesHistory: number[];
  resellValue?: number;
  /** Weeks of promotion that are left, and what all of it has cost. */
  campaignWeeks?: number;
  campaignSpend?: number;
  /** A review has told that it is sold out; a new run lets it be told again. */
  isKnownSoldOut?: true;
  /** What made it sell in that week, for the store's analytics. */
  lastDemandDrivers?: MerchDemandSignals & { week: number; priceScore: number; tourBoost: boolean };
  /** Twelve digits, without the one that proves them. */
  barcode?: string;
}

interface MerchLinks {
  /** The title of a song or project: fans of it want the product. Older ones have no id. */
  linkedMusic?: string | null;
  linkedMusicId?: number | string | null;
  linkedMusicType?: 'song' | 'album' | null;
  linkedTourId?: string | null;
  linkedTourName?: string | null;
  /** Of a vinyl edition. */
  linkedProjectId?: number | string | null;
}

export type GarmentSide = 'front' | 'back';

export interface ApparelDesign {
  /** White is the cloth as it is. */
  color: string;
  tintStyle: 'clean' | 'washed';
  fit: 'cover' | 'contain' | 'fill';
  /** Which side the store shows first. */
  previewSide: GarmentSide;
  /** Those of both sides; later ones lie on top. */
  graphics: ApparelGraphic[];
  fullPrints: Partial<Record<GarmentSide, ApparelFullPrint>>;
}

/** Something printed on a garment that can be moved. */
export interface ApparelGraphic {
  id: number;
  kind: 'shape' | 'text' | 'image';
  /** The name of a drawing, the text itself, or a picture. */
  ref: string;
  /** Its middle, as a share of the print's width and height. */
  x?: number;
  y?: number;
  scale?: number;
  /** Degrees. */
  rot?: number;
  color?: string;
  font?: string;
  fit?: 'cover' | 'contain';
  side?: GarmentSide;
  opacity?: number;
}

/** A picture across a whole side. `x` and `y` say, in percent, which part of it is seen. */
export interface ApparelFullPrint {
  src: string;
  x?: number;
  y?: number;
  zoom?: number;
  fit?: 'cover' | 'contain';
}

export interface PackDesign {
  merchTemplate: 'clean' | 'title' | 'split' | 'type' | 'full';
  merchArtworkFit: 'contain' | 'cover';
  merchTitle: string;
  merchArtist: string;
  merchLayers: MerchLayer[];
  merchStickers: MerchSticker[];
  pressingStyle: string | null;
  /** Of records only. */
  editionType: string | null;
  vinylColor: string;
  vinylFormat: 'single' | 'double' | 'triple' | 'quad';
  /** Records in the set. */
  discCount: number;
  sleeveColor: string;
  labelColor: string;
  pictureImage: string | null;
  discImage: string | null;
  vinylBackImg: string | null;
  vinylSpin: boolean;
  bottleStyle: string;
}

/** Something on a cover that can be moved. `x` and `y` are percent of the cover. */
export interface MerchLayer {
  kind: 'text' | 'image' | 'sticker';
  text?: string;
  color?: string;
  src?: string;
  /** Which sticker. */
  ref?: string;
  x?: number;
  y?: number;
  scale?: number;
  opacity?: number;
  hidden?: boolean;
}

export interface MerchSticker {
  kind: string;
  text?: string;
  x?: number;
  y?: number;
}

export interface CdDesign {
  cdColor1: string;
  cdColor2: string;
  cdGradient: boolean;
  cdGradDir: string;
  cdCaseColor: string;
  cdLabelBg: string;
  cdLabelTxt: string;
  cdLabelFont: string;
  cdLine1: string;
  cdLine2: string;
  cdLine3: string;
  cdRingText: string;
}

export interface CassetteDesign {
  casBodyA: string;
  casBodyB: string;
  casTwoTone: boolean;
  casReelColor: string;
  casTapeColor: string;
  casWindowTint: string;
  casLabelBg: string;
  casLabelTxt: string;
  casLabelAccent: string;
  casLabelFont: string;
  casLabelStripe: boolean;
  casLabelArt: string | null;
  casLine1: string;
  casLine2: string;
  casSideB: string;
  casCatalog: string;
  casSpinReel: boolean;
}

/** Several products that are sold as one. */
interface MerchBundle {
  isBundle?: boolean;
  bundleItems?: number[];
  /** What fans save, as a share. */
  bundleDiscount?: number;
  /** Its units were taken out of its parts. */
  bundleInventoryReserved?: boolean;
  /** What fans think it is worth, and what its parts cost alone. */
  fairBundlePrice?: number;
  sumPrice?: number;
}

interface VinylEdition {
  vinylData?: VinylEditionData;
}

/** A pressing of an album. Some were made of older products and know little of themselves. */
export interface VinylEditionData {
  projectId?: number | string;
  editionName?: string;
  editionType?: string;
  coverArt?: string | null;
  discColor?: string;
  entries?: VinylEntry[];
  manufacturedWeek?: number;
  /** Null while it is a pre-order. */
  releaseWeek?: number | null;
  scheduledWeeks?: number;
  initialQuantity?: number;
  firstPressingUnits?: number;
  pressingNumber?: number;
  /** Units sold. */
  totalUnits?: number;
  firstWeekSales?: number;
  firstSalesWeek?: number | null;
  totalManufacturingCost?: number;
  manufacturingHistory?: { week: number; quantity: number; cost: number; pressing: number }[];
  editionNumber?: number;
  digitalReleaseHistory?: {
    key: string;
    title: string;
    week: number;
    strategy: string;
    songId: number | string;
  }[];
  /** Fans were told; a new run lets them be told again. */
  soldOutPosted?: boolean;
  soldOutWeek?: number;
}

/** A track of a pressing. */
export interface VinylEntry {
  key: string;
  kind: 'song' | 'exclusive' | 'alternate';
  songId?: number | string;
  /** What an alternate version is a version of, and which one. */
  sourceSongId?: number | string;
  variant?: string;
  title: string;
  side: 'A' | 'B' | 'C' | 'D';
  order: number;
  digitalRelease?: {
    week: number;
    strategy: string;
    songId: number | string;
    projectId: number | string | null;
  };
}

/** What the store has reached in its life. */
export interface MerchMilestones {
  firstSellout?: boolean;
  /** By the dollars of revenue that were reached. */
  rev?: Record<string, boolean>;
}

export interface MerchFields {
  /** Newest first. */
  merch: MerchItem[];
  merchMilestones?: MerchMilestones;
  /** How the player decorated the store. */
  merchPageColor?: string;
  merchBannerImg?: string | null;
}

export const merchLists: Lists<MerchFields> = {
  merch: {
    least: { type: '', name: '', price: 0, revenue: 0, lastWeekProfit: 0, salesHistory: [] },
    lists: {
      salesHistory: 'counts',
      bundleItems: 'ids',
      graphics: { least: { kind: 'text', ref: '' }, signed: ['rot'] },
      merchLayers: { least: { kind: 'text' } },
      merchStickers: { least: { kind: 'custom' } },
      'vinylData.entries': { least: { key: '', kind: 'song', title: '', side: 'A', order: 1 } },
      'vinylData.manufacturingHistory': { least: { week: 0, quantity: 0, cost: 0, pressing: 1 } },
      'vinylData.digitalReleaseHistory': { least: { key: '', title: '', week: 0, strategy: '' } },
    },
    ownIds: true,
    pictures: [
      { from: ['image'], to: ['image'], keyOf: byId('merch') },
      { from: ['designImg'], to: ['designImg'], keyOf: byId('merchDesign') },
      { from: ['labelImage'], to: ['labelImage'], keyOf: byId('merchLabel') },
    ],
  },
};
