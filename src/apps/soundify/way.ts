import type { NoProps } from '../../core/page';
import { appWay, type Destination as DestinationIn } from '../../shell/phone/app-way';
import type { ChartKey, Ranks } from './charts/charts.data';

/** Every page of the app, with what it is told. `pages.tsx` says how each one looks. */
export interface Pages {
  /** The player's own artist page. */
  home: NoProps;
  /** The same with what the artist sells. */
  merch: NoProps;
  /** What the player says about themselves. */
  bio: NoProps;
  artistPick: NoProps;
  /** Everything the player has released, by kind. */
  releases: NoProps;
  discography: { tab: 'albums' | 'singles' | 'featured' };
  search: NoProps;
  charts: NoProps;
  chart: { ranks: Ranks; chart: ChartKey };
  stats: NoProps;
  /** What the player learns about their listeners there, then about one song or album. */
  forArtists: NoProps;
  songAnalytics: { id: number };
  albumAnalytics: { id: number };

  artist: { name: string };
  /** The player's own album. */
  album: { id: number };
  /** The player's own song, or one of the industry. */
  song: { id: number | string };
  albumPresave: { id: number };
  singlePresave: { id: number };

  /** One of Soundify's own. */
  editorialPlaylist: { id: string };
  /** One of the player's. */
  playlist: { id: string };
  newPlaylist: NoProps;
}

/** Where a tap leads. */
export type Destination = DestinationIn<Pages>;

export const way = appWay<Pages>('home', { staysOpen: ['releases'] });
export const { visit, follow, goToTab } = way;
