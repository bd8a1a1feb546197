import { keepInCareer } from '../../core/keep-in-career';

/** Videos that are watched one after the other. */
export interface VidTubePlaylist {
  id: string;
  title: string;
  /** Empty where the first video lends its own. */
  cover: string;
  desc: string;
  /** The album that it follows. */
  projectId: number | null;
  /** In the order in which they are watched. */
  videoIds: number[];
  /** Videos of the album that the player has taken out: they don't come back by themselves. */
  removedIds?: number[];
  createdWeek: number;
  /** Made by the app, from an album. */
  auto: boolean;
  /** It stands in the player's library. */
  saved: boolean;
  /** How often it was played from its beginning. */
  plays: number;
}

interface ChannelFields {
  /** Newest first. */
  ytPlaylists: VidTubePlaylist[];
  /** Albums whose playlist the player has deleted: they get no other. */
  ytPlaylistOptOut: (number | string)[];
  youtubeBanner?: string | null;
  /** The badge was bought. */
  ytVerified?: boolean;
  /** When people last talked about a playlist that the player had shared. */
  ytSharedWeek?: number;
}

declare module '../../core/record/career' {
  interface Career extends ChannelFields {}
}

keepInCareer<ChannelFields>({
  ytPlaylists: {
    least: { id: '', title: '', cover: '', desc: '', createdWeek: 0, auto: false, saved: false, plays: 0 },
    lists: { videoIds: 'ids', removedIds: 'ids' },
    ownIds: true,
  },
  ytPlaylistOptOut: { holds: 'ids' },
});
