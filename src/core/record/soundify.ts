import { emptyLists, type Lists } from './list';

/** A playlist made by the player from their own songs. It adds no streams. */
export interface UserPlaylist {
  /** "upl_" followed by a number. */
  id: string;
  name: string;
  /** Song ids, in the order in which they were added. */
  songs: number[];
  /**
   * The first song on the list, whose cover the playlist shows. It stays even if that song is removed from the list.
   */
  coverSongId: number | null;
  /** A photo chosen by the player. It replaces the song's cover. */
  customCover: string | null;
  createdWeek: number;
}

/** What the player has set up on Soundify. */
export interface SoundifyFields {
  soundifyUserPlaylists: UserPlaylist[];
  /** The player's photo on Soundify. If it is missing, the avatar is shown. */
  profilePic?: string | null;
  /** Only in older careers: a picture for each app. */
  platformAvatars?: Partial<Record<string, string | null>>;
  /** The player's own text about themselves. */
  bio?: string;
  soundifyVerified?: boolean;
  /** Light colours in Soundify for Artists. */
  soundifyWhiteMode?: boolean;
  /** Ids of Soundify's own playlists that the player has saved. */
  soundifySavedPlaylists: string[];
  /** Albums that the player has hidden on their page. They go on earning and charting. */
  soundifyRemovedAlbums: (number | string)[];
  /** The song or the album that the player has pinned to the top of their page. Only one of the two is set. */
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
