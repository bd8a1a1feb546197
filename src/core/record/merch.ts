import type { Lists } from './list';
import { byId } from './list-pictures';

/** What makes fans want a product, from 0 to 100 each, and the total. */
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
 * A product of the merch store. Once launched, it has the fields of every kind of product, because several screens read
 * them all. Stored products may lack newer fields.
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
  /** Ids from the vinyl studio are not whole numbers. */
  id: number;
  /** "hoodie", "vinyl", "bundle" and so on. */
  type: string;
  name: string;
  /** Clothes from version 2 on, and records and packs from version 3 on, are drawn on photographs. */
  mockupVersion?: number;
  /** The photograph, if the product has only one. */
  previewImg?: string | null;
  /** The artwork: a cover, a sleeve, or the one design of an old shirt. */
  designImg?: string | null;
  /** The design of older products. */
  image?: string | null;
  /** The label in the middle of a record. */
  labelImage?: string | null;
}

interface MerchSale {
  /** In dollars. Records from the vinyl studio can have cents. */
  price: number;
  /** A sold-out product stays active. */
  status?: 'active' | 'preorder';
  /** Weeks until a pre-order ships, and how many people have ordered it. */
  releaseIn?: number;
  preorders?: number;
  quality?: number;
  limited?: boolean;
  signed?: boolean;
  stock?: number;
  /** Units made so far, in all runs. */
  maxStock?: number;
  /** What the first run cost. */
  productionCost?: number;
  unitCost?: number;
  /** Sales in dollars. */
  revenue: number;
  /** The profit of the last week with any sales. */
  lastWeekProfit: number;
  /** Units sold in each of the last five weeks, or at the last shows. Newest last. */
  salesHistory: number[];
  resellValue?: number;
  /** The week in which it was made. Only products of older careers have this. */
  createdWeek?: number;
  /** Left out of the artist's website. Only products of older careers have this. */
  hidden?: boolean;
  /** The remaining weeks of promotion, and its cost so far. */
  campaignWeeks?: number;
  campaignSpend?: number;
  /** What made the product sell in its last week, for the store's analytics. */
  lastDemandDrivers?: MerchDemandSignals & { week: number; priceScore: number; tourBoost: boolean };
  /** Twelve digits. The check digit is added when it is drawn. */
  barcode?: string;
}

interface MerchLinks {
  /**
   * The title of the song or project that the product belongs to; its fans buy it. Older products have no id for it.
   */
  linkedMusic?: string | null;
  linkedMusicId?: number | string | null;
  linkedMusicType?: 'song' | 'album' | null;
  linkedTourId?: string | null;
  linkedTourName?: string | null;
  /** For vinyl editions. */
  linkedProjectId?: number | string | null;
}

export type GarmentSide = 'front' | 'back';

export interface ApparelDesign {
  /** White shows the photographed fabric as it is. */
  color: string;
  tintStyle: 'clean' | 'washed';
  fit: 'cover' | 'contain' | 'fill';
  /** The side that the store shows first. */
  previewSide: GarmentSide;
  /** Graphics of both sides. Later ones lie on top. */
  graphics: ApparelGraphic[];
  fullPrints: Partial<Record<GarmentSide, ApparelFullPrint>>;
}

/** A movable graphic on a garment. */
export interface ApparelGraphic {
  id: number;
  kind: 'shape' | 'text' | 'image';
  /** The name of a drawing, a text, or a picture, depending on the type. */
  ref: string;
  /** The middle of the graphic, as a share of the width and height of the print. */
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

/** A picture that covers a whole side. `x` and `y` choose the visible part of it, in percent. */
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
  /** Only for records. */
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
  bottleStyle: string;
}

/** A movable layer on a cover. `x` and `y` are percent of the cover. */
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
}

/** Several products that are sold as one. */
interface MerchBundle {
  isBundle?: boolean;
  bundleItems?: number[];
  /** How much cheaper the bundle is, as a share of 1. */
  bundleDiscount?: number;
  /** The stock of the bundle has been taken out of the stock of its parts. */
  bundleInventoryReserved?: boolean;
  /** What fans find a fair price, and the price of the parts bought one by one. */
  fairBundlePrice?: number;
  sumPrice?: number;
}

interface VinylEdition {
  vinylData?: VinylEditionData;
}

/** A vinyl pressing of an album. Those made from older products lack many fields. */
export interface VinylEditionData {
  projectId?: number | string;
  editionName?: string;
  editionType?: string;
  coverArt?: string | null;
  discColor?: string;
  entries?: VinylEntry[];
  manufacturedWeek?: number;
  /** Null during the pre-order. */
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
  /** Fans were told that it is sold out. A new run clears this. */
  soldOutPosted?: boolean;
  soldOutWeek?: number;
}

/** A track of a pressing. */
export interface VinylEntry {
  key: string;
  kind: 'song' | 'exclusive' | 'alternate';
  songId?: number | string;
  /** For an alternate version: the original song, and the kind of version. */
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

/** Milestones that the store has reached. */
export interface MerchMilestones {
  firstSellout?: boolean;
  /** By revenue in dollars: whether that milestone was reached. */
  rev?: Record<string, boolean>;
}

export interface MerchFields {
  /** Newest first. */
  merch: MerchItem[];
  merchMilestones?: MerchMilestones;
  /** The look of the store, as the player chose it. */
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
