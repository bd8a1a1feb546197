/** A photo, story or carousel on Instapic. */
export interface InstapicPost {
  id: number | string;
  mediaKey?: string;
  img?: string | null;
  images?: (string | null)[];
  [field: string]: unknown;
}

/** A short video on ClipTok. */
export interface ClipTokVideo {
  id: number | string;
  mediaKey?: string;
  cover?: string | null;
  images?: (string | null)[];
  [field: string]: unknown;
}

/** The photo, clip and video apps. */
export interface SocialFields {
  instapicPosts: InstapicPost[];
  instapicStories: InstapicPost[];
  instapicFollowers: number;
  tiktokVideos: ClipTokVideo[];
  cliptokFollowers: number;
  trendingSound: string;
  ytSubscribers: number;
  ytPlaylists: Record<string, unknown>[];
}

export const socialDefaults = (): SocialFields => ({
  instapicPosts: [],
  instapicStories: [],
  instapicFollowers: 0,
  tiktokVideos: [],
  cliptokFollowers: 0,
  trendingSound: 'None',
  ytSubscribers: 0,
  ytPlaylists: [],
});
