import type { JsonRecord } from '../../platform/store/json';
import { emptyLists, type Lists } from './list';
import { byMediaKey } from './list-pictures';

/** A photo or carousel on Instapic. */
export interface InstapicPost {
  id: number | string;
  user: string;
  pfp?: string | null;
  img?: string | null;
  /** All pictures if there are several. */
  images?: (string | null)[] | null;
  /** Posts of several apps with the same key show the same picture. */
  mediaKey?: string;
  caption: string;
  /** The game has written the caption for the player. */
  byGame?: boolean;
  week: number;
  isPlayer: boolean;
  likes: number;
  views: number;
  comments?: number;
  saves?: number;
  shares?: number;
  reposts?: number;
  reach?: number;
  /** In percent. */
  engagement?: number;
  stats?: { likes: number; views: number; comments: number };
  isLiked?: boolean;
  location?: string;
  taggedPeople?: string[];
  carouselCount?: number;
  promotedSongId?: number | null;
  audioSongId?: number | null;
  audioTitle?: string;
  audioArtist?: string;
  igAudience?: 'everyone' | 'followers';
  igHideLikes?: boolean;
  igSaved?: boolean;
  igPinned?: boolean;
  igArchived?: boolean;
  managerCreated?: boolean;
  campaignId?: number | string;
  projectId?: number;
}

export interface InstapicStory {
  id: number;
  time: number;
  img: string | null;
  mediaKey?: string;
}

/** A short video on ClipTok. */
export interface ClipTokVideo {
  id: number | string;
  user: string;
  handle?: string;
  pfp?: string | null;
  caption: string;
  /** The game has written the caption for the player. */
  byGame?: boolean;
  /** The line with the name of the music. */
  sound?: string;
  cover?: string | null;
  /** Whether the player chose another picture than the cover that the song had then. */
  hasOwnPicture?: boolean;
  /** Posts of several apps with the same key show the same picture. */
  mediaKey?: string;
  views: number;
  likes: number;
  comments: number;
  shares: number;
  releasedWeek: number;
  songId?: number | null;
  projectId?: number;
  concept?: string;
  visualStyle?: string;
  /** In seconds. */
  duration?: number;
  /** Followers gained, and engagement in percent, when it was posted. */
  followerGain?: number;
  engagement?: number;
  hashtags?: string[];
  campaignId?: number | string | null;
  snippetCampaignId?: number | string | null;
  danceChallengeId?: number | string | null;
  managerCreated?: boolean;
}

/** The state of the VidTube channel at the end of a week. */
export interface VidTubeWeek {
  week: number;
  views: number;
  revenue: number;
  subs: number;
}

/** The photo, clip and video apps. */
export interface SocialFields {
  /** Only in older careers. Nothing reads it any more. */
  feed: JsonRecord[];
  communityFeed: JsonRecord[];
  instapicPosts: InstapicPost[];
  /** Oldest first. */
  instapicStories: InstapicStory[];
  instapicFollowers: number;
  tiktokVideos: ClipTokVideo[];
  cliptokFollowers: number;
  trendingSound: string;
  /** The player's photo on Soundify. If it is missing, the avatar is shown. */
  profilePic?: string | null;
  ytSubscribers: number;
  /** The last 12 weeks of the VidTube channel, oldest first. */
  ytAnalyticsHistory: VidTubeWeek[];
  /** Monthly listeners on Tunix. */
  tunixListeners: number;
  /** Dollars earned by clips and videos so far. */
  lifetimeSocialRevenue: number;
  /** Dollars that fans have spent on iMusic. They aren't paid out: see `syncItunesSalesFromStreams`. */
  itunesRevenue: number;
  /** Songs and albums sold on iMusic. */
  itunesSales: number;
  /** The week in which iMusic first counted its sales. Careers are often older than the store. */
  iMusicSince?: number;
  /** Set if the player opened the clip composer from a song's page: back leads to that song. */
  _returnToTrackDetail?: number | null;
}

const PHOTO = { from: ['img', 'image', 'media'], to: ['img'] };

export const socialLists: Lists<SocialFields> = {
  feed: { least: {}, stored: 500 },
  communityFeed: { least: {}, stored: 300 },
  instapicPosts: {
    least: { caption: '', likes: 0, views: 0 },
    lists: { taggedPeople: 'texts' },
    pictures: [{ ...PHOTO, keyOf: byMediaKey('insta'), isExpected: () => true }],
    gallery: 'insta',
  },
  instapicStories: {
    least: { time: 0, img: null },
    oldestFirst: true,
    pictures: [{ ...PHOTO, keyOf: byMediaKey('instaStory') }],
    gallery: 'instaStory',
  },
  tiktokVideos: {
    least: { caption: '', views: 0, likes: 0, comments: 0, shares: 0 },
    lists: { hashtags: 'texts' },
    most: 2_000,
    stored: 400,
    pictures: [
      {
        from: ['cover', 'image', 'img', 'media'],
        to: ['cover'],
        keyOf: byMediaKey('clip'),
        isExpected: () => true,
      },
    ],
    gallery: 'clip',
    aboutSong: true,
  },
  ytAnalyticsHistory: { least: { week: 0, views: 0, revenue: 0, subs: 0 }, oldestFirst: true, most: 12 },
};

export const socialDefaults = (): SocialFields => ({
  ...emptyLists(socialLists),
  instapicFollowers: 0,
  cliptokFollowers: 0,
  trendingSound: 'None',
  ytSubscribers: 0,
  tunixListeners: 0,
  lifetimeSocialRevenue: 0,
  itunesRevenue: 0,
  itunesSales: 0,
});
