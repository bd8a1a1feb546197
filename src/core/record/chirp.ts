import type { JsonRecord } from '../../platform/store/json';
import { nextId } from '../ids';
import { completePost } from './complete-post';
import { emptyLists, type Lists } from './list';
import { byMediaKey } from './list-pictures';

/** One post of the microblog, by the player or by anybody else. `makePost` makes one. */
export interface ChirpPost {
  /** Made from the time of creation. Some posts have a text. */
  id: number | string;
  user: string;
  /** Without the "@". */
  handle: string;
  text: string;
  /**
   * The age that was shown when the post was made: "7h", "2d". If the post has a `week`, its age is worked out from
   * that.
   */
  time?: string;
  week?: number;
  /** If unset, the handle tells. */
  isPlayer?: boolean;
  /** The game has written it for the player, so they read it in their language. */
  byGame?: boolean;
  pfp?: string | null;
  verified?: boolean;
  postImg?: string | null;
  /** Posts of several apps with the same key show the same picture. */
  mediaKey?: string;
  stats: ChirpStats;
  pinned?: boolean;
  highlighted?: boolean;
  /** The post is marked as an advertisement. */
  disclosed?: boolean;
  chirpBoostedWeek?: number;
  topicTag?: string;

  likedByPlayer?: boolean;
  repostedByPlayer?: boolean;
  replyToId?: number | string;
  replyToHandle?: string;
  parentThreadId?: number | string;
  /** The feed had only drawn this post. It was stored when the player did something with it. */
  generatedFeedPost?: boolean;
  quotedPost?: Partial<Omit<ChirpPost, 'quotedPost' | 'pollData' | 'chartSnapshot' | 'chirpComments'>>;
  chirpComments?: ChirpComment[];
  commentSettings?: { disabled?: boolean };
  chirpCommentEngineVersion?: number;
  _chirpSortNewest?: boolean;

  /** Shown blurred until it is tapped. */
  teaserImg?: string | null;
  /** The markup of a card that older careers stored. */
  cardHTML?: string;
  isPoll?: boolean;
  pollData?: ChirpPoll;
  chartType?: 'hot100' | 'top200';
  /** The top rows of the chart that the post shows. */
  chartSnapshot?: ChartCardRow[];

  campaignId?: number | string;
  projectId?: number;
  mention?: string;
}

/** A poll and the audience's votes. They are all decided when it is posted. */
export interface ChirpPoll {
  question?: string;
  options: string[];
  /** One figure for each option. */
  votes: number[];
  totalVotes?: number;
  /** The last game week in which the poll is shown as open. */
  closeWeek: number;
  durationWeeks?: number;
}

/** A comment under a post, by the player or generated. */
export interface ChirpComment {
  id: number | string;
  user: string;
  handle: string;
  text: string;
  week: number;
  isPlayer?: boolean;
  likes: number;
  likedByPlayer?: boolean;
  pinned?: boolean;
  hidden?: boolean;
  restricted?: boolean;
  /** What in the post this comment reacts to. */
  relevance?: string;
  replies: ChirpComment[];
}

export interface ChartCardRow {
  rank: number;
  lastRank: number | null;
  title: string;
  artist: string;
  cover?: string | null;
  isPlayer?: boolean;
}

export interface ChirpStats {
  views: number;
  likes: number;
  reposts: number;
  comments: number;
}

/** A post with the reach it is given, or with none. The caller still has to add it to the feed. */
export const makePost = (
  fields: Pick<ChirpPost, 'user' | 'handle' | 'text'> & {
    week: number;
    isPlayer: boolean;
  } & Partial<ChirpPost>,
): ChirpPost => ({ id: nextId(), stats: noReach(), ...fields });

export const noReach = (): ChirpStats => ({ views: 0, likes: 0, reposts: 0, comments: 0 });

/** A post that the player has scheduled for a later week. */
export interface ScheduledChirp {
  id: number;
  text: string;
  /** The topic that the player chose when writing it. */
  tag: string;
  publishWeek: number;
  createdWeek: number;
}

/** A post in a community. It is not shown in the feed. */
export interface CommunityPost {
  user: string;
  handle: string;
  text: string;
  likes: number;
  /** Written by the owner of the community. */
  isAdmin: boolean;
  pfp: string;
}

/** The fan group that the player has founded. */
export interface OwnedCommunity {
  name: string;
  img: string;
  members: number;
  posts: CommunityPost[];
  /** Only the owner may post. */
  restricted: boolean;
}

export interface ChirpFields {
  /** The feed, newest first. */
  posts: ChirpPost[];
  scheduledChirps: ScheduledChirp[];
  /** All polls of the player, oldest first. */
  chirpPolls: { postId: number | string; pollData: ChirpPoll; week: number }[];
  following: string[];
  /** Spelled as in the posts. */
  chirpMutedHandles: string[];
  /** Ids of posts, as text. */
  chirpBookmarks: string[];
  /** How each account feels about the player, from 0 to 100, by handle. Read this through `chirpRelation`. */
  chirpRelations: Record<string, number>;
  myCommunity: OwnedCommunity | null;
  /** Ids of the communities that are part of the app. */
  joinedCommunities: string[];
  /** The player's own profile text, or empty. */
  chirpBio: string;
  chirpLocation: string;
  /** A web address, as typed. */
  chirpLink: string;
  /** "1999-03-31". */
  chirpBirthDate: string;
  /** The picture above the profile, as a data URL. */
  chirpBanner: string | null;
  chirpFollowers: number;
  chirpBanned: boolean;
  chirpPermaBanned: boolean;
  chirpAppealed: boolean;
  chirpDeactivated: boolean;
  chirpFirstWarning: boolean;
  chirpBanCount: number;
  chirpStrikes: number;
  chirpModerationWarnings: number;
  chirpAppealCount: number;
  chirpBanReason: string;
  chirpBanWeek: number;
  chirpAppealCooldownWeek: number;
  chirpBanDuration: number;
  chirpRepeatOffenseWords: string[];
  chirpBlue: boolean;
  chirpVerified: boolean;
  chirpSilver: boolean;
  chirpGold?: boolean;
  chirpBlueWeek: number;
  chirpMonetized: boolean;
  chirpAdRevenue: number;
  chirpTotalEarned: number;
  /** Stops the game from posting in the player's name. */
  chirpAutoPostOff?: boolean;
  chirpWhiteMode?: boolean;
  /** The app gets a badge if either of these is above 0. */
  chirpNotifications: number;
  unreadChirps: number;
  /** The last week whose charts the accounts have posted. */
  _chirpChartPostedWeek?: number;
}

export const chirpLists: Lists<ChirpFields> = {
  posts: {
    least: { user: '', handle: '', text: '', stats: noReach() },
    lists: {
      chirpComments: 'complete',
      chartSnapshot: 'complete',
      'pollData.options': 'complete',
      'pollData.votes': 'complete',
    },
    complete: completePost,
    ownIds: true,
    pictures: [
      {
        from: ['postImg', 'image', 'img', 'media'],
        to: ['postImg'],
        keyOf: pictureKey,
        isExpected: ({ mediaKey }) => Boolean(mediaKey),
      },
    ],
    gallery: 'chirp',
  },
  scheduledChirps: { least: { text: '', tag: '', publishWeek: 0, createdWeek: 0 } },
  chirpPolls: {
    least: { pollData: { options: [], votes: [], closeWeek: 0 }, week: 0 },
    lists: { 'pollData.options': 'texts', 'pollData.votes': 'counts' },
  },
  following: { holds: 'handles' },
  chirpMutedHandles: { holds: 'handles' },
  chirpBookmarks: { holds: 'texts' },
  'myCommunity.posts': { least: { user: '', handle: '', text: '', likes: 0, isAdmin: false, pfp: '' } },
  joinedCommunities: { holds: 'texts' },
  chirpRepeatOffenseWords: { holds: 'texts' },
};

/**
 * The key under which a post's picture is stored, or null. The pictures of other accounts are drawn anew; only the
 * player's own are stored.
 */
function pictureKey(post: JsonRecord, career: JsonRecord): string | null {
  const isPlayers = post.isPlayer ?? post.user === career.name;
  return post.mediaKey || isPlayers ? byMediaKey('chirp')(post) : null;
}

export const chirpDefaults = (): ChirpFields => ({
  ...emptyLists(chirpLists),
  chirpRelations: {},
  myCommunity: null,
  chirpBio: '',
  chirpLocation: '',
  chirpLink: '',
  chirpBirthDate: '',
  chirpBanner: null,
  chirpFollowers: 0,
  chirpBanned: false,
  chirpPermaBanned: false,
  chirpAppealed: false,
  chirpDeactivated: false,
  chirpFirstWarning: false,
  chirpBanCount: 0,
  chirpStrikes: 0,
  chirpModerationWarnings: 0,
  chirpAppealCount: 0,
  chirpBanReason: '',
  chirpBanWeek: 0,
  chirpAppealCooldownWeek: 0,
  chirpBanDuration: 4,
  chirpBlue: false,
  chirpVerified: false,
  chirpSilver: false,
  chirpBlueWeek: 0,
  chirpMonetized: false,
  chirpAdRevenue: 0,
  chirpTotalEarned: 0,
  chirpNotifications: 0,
  unreadChirps: 0,
});
