import { keepInCareer } from '../../core/keep-in-career';

/** What the player shows first on their page: an album, or a playlist of their own. */
export interface TunixFeatured {
  type: 'album' | 'playlist';
  id: number | string;
}

/** A playlist that the player has made for their page. */
export interface TunixUserPlaylist {
  id: string;
  title: string;
  /** As text. */
  songIds: string[];
  /** The cover of its first song when the playlist was made. */
  coverArt?: string | null;
}

/** How the artist name is written on the player's page. Missing fields have the values of the chosen font. */
export interface TunixNameStyle {
  /** The place in the list of fonts. */
  font?: number;
  color?: string;
  size?: number;
  spacing?: number;
  weight?: number;
  italic?: boolean;
  uppercase?: boolean;
  align?: 'left' | 'center' | 'right';
  outline?: number;
  shadowBlur?: number;
  shadow?: boolean;
}

/** A font that the player has brought along. Styles find it by its place in the list, so none is ever dropped. */
interface TunixCustomFont {
  /** The name of its file, without the ending. */
  name: string;
  /** The whole file as a data URL. */
  data: string;
}

interface TunixFields {
  /** The look of the player's page. */
  tunixUI: 'classic' | 'ios27';
  /** The keys of the pages in the player's library, in the order in which they were added. */
  tunixSavedCollections: string[];
  tunixFeatured: TunixFeatured | null;
  /** In the order in which they were made. */
  tunixUserPlaylists: TunixUserPlaylist[];
  /** Missing until the player has saved a style. */
  tunixNameStyle?: TunixNameStyle;
  tunixCustomFonts: TunixCustomFont[];
  /** 2 if the numbers of fonts follow today's list. In careers without it, the player's own fonts began at 12. */
  tunixFontRegistryVersion?: number;
  /** The ids of the albums that the player calls essential, in the order in which they were chosen. */
  tunixEssentials: number[];
  /** The player follows their own page. */
  tunixFollowing: boolean;
}

declare module '../../core/record/career' {
  interface Career extends TunixFields {}
}

keepInCareer<TunixFields>(
  {
    tunixSavedCollections: { holds: 'texts' },
    tunixUserPlaylists: {
      least: { id: '', title: '' },
      lists: { songIds: 'texts' },
      oldestFirst: true,
      ownIds: true,
    },
    tunixCustomFonts: { least: { name: '', data: '' }, oldestFirst: true },
    tunixEssentials: { holds: 'ids' },
  },
  () => ({ tunixUI: 'classic', tunixFeatured: null, tunixFollowing: false }),
);
