import { emptyLists, type Lists } from './list';

/** A playlist the player has put together from their own songs. It is for show: nobody streams more because of it. */
export interface UserPlaylist {
  /** "upl_" and a number. */
  id: string;
  name: string;
  /** By song id, in the order in which they were added. */
  songs: number[];
  /** The first song that was picked, for its cover. It stays when that song is taken off the list. */
  coverSongId: number | null;
  /** The player's own photo, which comes before any song's cover. */
  customCover: string | null;
  createdWeek: number;
}

/** What the player's pages on Soundify show beside the catalogue. */
export interface SoundifyFields {
  soundifyUserPlaylists: UserPlaylist[];
  /** The player's photo there; without one it is the avatar of the career. */
  profilePic?: string | null;
  /** Older careers hold a picture for each app. */
  platformAvatars?: Partial<Record<string, string | null>>;
  /** What the artist says about themselves. */
  bio?: string;
  soundifyVerified?: boolean;
  /** Soundify for Artists is light. */
  soundifyWhiteMode?: boolean;
  /** Soundify's own playlists that the player has saved, by id. */
  soundifySavedPlaylists: string[];
  /** Albums that the player has hidden there; the world still counts them. */
  soundifyRemovedAlbums: (number | string)[];
  /** The song, or the album, that stands at the top of the artist's page. One of them at most. */
  soundifyArtistPick?: number | null;
  soundifyArtistPickProject?: number | null;
}

export const soundifyLists: Lists<SoundifyFields> = {
  soundifyUserPlaylists: {
    least: { name: '', songs: [], coverSongId: null, customCover: null },
    lists: { songs: 'songIds' },
  },
  soundifySavedPlaylists: { holds: 'texts' },
  soundifyRemovedAlbums: { holds: 'ids' },
};

export const soundifyDefaults = (): SoundifyFields => ({
  ...emptyLists(soundifyLists),
});
