import { keepInCareer } from '../../core/keep-in-career';

export interface VidTubePlaylist {
  id: string;
  title: string;
  /** If empty, the cover of the first video is shown. */
  cover: string;
  desc: string;
  /** The album whose videos are added automatically. Null if the player made the playlist. */
  projectId: number | null;
  /** In playing order. */
  videoIds: number[];
  /** Videos of the album that the player has removed. Without this list they would be added again at once. */
  removedIds?: number[];
  createdWeek: number;
  /** Made by the app for an album, not by the player. */
  auto: boolean;
  /** The player has bookmarked it. */
  saved: boolean;
  /** How often the player has tapped Play all. */
  plays: number;
}

interface ChannelFields {
  /** Newest first. */
  ytPlaylists: VidTubePlaylist[];
  /** Albums whose playlist the player has deleted. The app doesn't make a new one for them. */
  ytPlaylistOptOut: (number | string)[];
  youtubeBanner?: string | null;
  /** The player has bought the verification badge. */
  ytVerified?: boolean;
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
