import type { Project } from './project';
import type { Song } from './song';

/** A music video on VidTube. */
export interface MusicVideo {
  id: number;
  songId?: number;
  songTitle?: string;
  title?: string;
  thumbnail?: string | null;
  cover?: string | null;
  genre?: string;
  [field: string]: unknown;
}

/** A product of the merch store. */
export interface MerchItem {
  id: number;
  image?: string | null;
  designImg?: string | null;
  labelImage?: string | null;
  vinylData?: { coverArt?: string | null; [field: string]: unknown };
  [field: string]: unknown;
}

/** What the artist has made. */
export interface CatalogueFields {
  songs: Song[];
  projects: Project[];
  videos: MusicVideo[];
  merch: MerchItem[];
  /** Protection of unreleased songs: 1 low, 2 medium, 3 high. */
  securityLevel: number;
}

export const catalogueDefaults = (): CatalogueFields => ({
  songs: [],
  projects: [],
  videos: [],
  merch: [],
  securityLevel: 1,
});
