import type { NoProps } from '../../core/page';
import { appWay, type Destination as DestinationIn } from '../../shell/phone/app-way';
import type { ChartKey, Ranks } from './charts/charts.data';

/** Every page of the app with its arguments. `soundify-app.tsx` contains the components. */
export interface Pages {
  /** The player's own artist page. */
  home: NoProps;
  /** The same page, opened on top of another tab. */
  me: NoProps;
  /** The same page, with the artist's merch. */
  merch: NoProps;
  /** The player's biography. */
  bio: NoProps;
  artistPick: NoProps;
  /** Everything the player has released, by kind. */
  releases: NoProps;
  discography: { tab: 'albums' | 'singles' | 'featured' };
  search: NoProps;
  charts: NoProps;
  chart: { ranks: Ranks; chart: ChartKey };
  stats: NoProps;
  /** Figures about the player's listeners, and then about one song or album. */
  forArtists: NoProps;
  songAnalytics: { id: number };
  albumAnalytics: { id: number };

  artist: { name: string };
  /** An album of the player. */
  album: { id: number };
  /** A song of the player or of another artist. On a playlist of the player, the rest of that is played after it. */
  song: { id: number | string; on?: string };
  /** Everybody who worked on a song. */
  credits: { id: number | string };
  albumPresave: { id: number };
  singlePresave: { id: number };

  /** A playlist by Soundify's editors. */
  editorialPlaylist: { id: string };
  /** A playlist of the player. */
  playlist: { id: string };
  newPlaylist: NoProps;
}

/** The page that a tap opens. */
export type Destination = DestinationIn<Pages>;

export const way = appWay<Pages>('home', { staysOpen: ['releases'] });
export const { visit, follow, goToTab } = way;
