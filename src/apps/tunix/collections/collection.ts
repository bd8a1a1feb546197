import type { Track } from '../catalogue';
import type { Region } from '../regions';

/** A page with a list of songs to play. Long lists are only worked out when they are read. */
export interface Collection {
  title: string;
  /** Who made it, and one fact about it. */
  owner: string;
  line: string;
  /** If it is missing, charts show a pattern in their colour and others the game's own artwork. */
  picture?: string | null;
  colour: string;
  description?: string;
  tracks: readonly Track[];
  /** For charts. Their songs are numbered. */
  region?: Region;
  /** The song of the player that this page is about. A tap on its picture shows it as it plays. */
  songId?: number;
  /** The tab to which its arrow leads. */
  back: 'home' | 'charts' | 'profile';
}
