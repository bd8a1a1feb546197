import type { Project } from './project';
import type { Song } from './song';

/** A video on the player's VidTube channel. */
export interface MusicVideo {
  id: number;
  title: string;
  songId?: number | null;
  songTitle?: string;
  projectId?: number | null;
  genre?: string;
  /** The format. Videos made outside the video creator may only have a `type`. */
  videoType?: string;
  type?: string;
  cover?: string | null;
  /** A second copy of `cover`. */
  thumbnail?: string | null;
  desc?: string;
  views: number;
  likes: number;
  comments: VideoComment[];
  releasedWeek: number;
  /** Minutes and seconds: "3:42". */
  duration: string;
  durationSeconds?: number;
  concept?: string;
  location?: string;
  directorTier?: string;
  monetized: boolean;
  /** Dollars in its whole life. */
  revenue: number;
  /** Concert films: the tour, and the city of its best show. */
  sourceTourId?: string;
  city?: string;
}

export interface VideoComment {
  user: string;
  text: string;
  likes: number;
}

/** A product of the merch store. What its design consists of depends on the product. */
export interface MerchItem {
  id: number;
  /** "hoodie", "vinyl", "bundle" and so on. */
  type: string;
  name: string;
  price: number;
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
  unitCost?: number;
  /** Sales in dollars. */
  revenue: number;
  /** Of the last week that sold anything. */
  lastWeekProfit: number;
  /** Units sold in the last five weeks, newest last. */
  salesHistory: number[];
  resellValue?: number;
  campaignWeeks?: number;
  linkedMusic?: string | null;
  linkedTourId?: string | null;
  isBundle?: boolean;
  bundleItems?: number[];

  previewImg?: string | null;
  designImg?: string | null;
  /** The design of older products. */
  image?: string | null;
  labelImage?: string | null;
  vinylData?: { coverArt?: string | null; [field: string]: unknown };
  [design: string]: unknown;
}

/** What the artist has made. */
export interface CatalogueFields {
  songs: Song[];
  projects: Project[];
  videos: MusicVideo[];
  merch: MerchItem[];
  /** Protection of unreleased songs: 1 low, 2 medium, 3 high. */
  securityLevel: number;
  /** Songs that compilations had taken were given back. */
  _compilationOwnershipRepairVersion?: 1;
}

export const catalogueDefaults = (): CatalogueFields => ({
  songs: [],
  projects: [],
  videos: [],
  merch: [],
  securityLevel: 1,
});
