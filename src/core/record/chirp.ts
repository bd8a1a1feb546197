import type { JsonRecord } from '../../platform/store/json';
import { nextId } from '../ids';
import { completePost } from './complete-post';
import { emptyLists, type Lists } from './list';
import { byMediaKey } from './list-pictures';

/** One post of the microblog, by the player or by anybody else. `makePost` makes one. */
export interface ChirpPost {
  /** The moment of creation; a few creators use text. */
  id: number | string;
  user: string;
  /** Without the "@". */
  handle: string;
  text: string;
  /** How old it was when it was made: "7h", "2d". Posts with a `week` show their age from that. */
  time?: string;
  week?: number;
  /** Where nobody says, the handle tells whose it is. */
  isPlayer?: boolean;
  pfp?: string | null;
  verified?: boolean;
  postImg?: string | null;
  /** Joins posts of several apps that show the same picture. */
  mediaKey?: string;
  stats: ChirpStats;
  pinned?: boolean;
  highlighted?: boolean;
  /** Labelled as promotion. */
  disclosed?: boolean;
  chirpBoostedWeek?: number;
  topicTag?: string;

  likedByPlayer?: boolean;
  repostedByPlayer?: boolean;
  replyToId?: number | string;
  replyToHandle?: string;
  parentThreadId?: number | string;
  /** It existed only on the screen until the player did something with it. */
  generatedFeedPost?: boolean;
  quotedPost?: Partial<Omit<ChirpPost, 'quotedPost' | 'pollData' | 'chartSnapshot' | 'chirpComments'>>;
  chirpComments?: ChirpComment[];
  commentSettings?: { disabled?: boolean };
  chirpCommentEngineVersion?: number;
  _chirpSortNewest?: boolean;

  /** Shown blurred until it is tapped. */
  teaserImg?: string | null;
  isPoll?: boolean;
  pollData?: ChirpPoll;
  chartType?: 'hot100' | 'top200';
  /** The top of the chart it shows. */
  chartSnapshot?: ChartCardRow[];

  campaignId?: number | string;
  projectId?: number;
  mention?: string;
}

/** What was asked, and how the audience answered. All votes are in when it is posted. */
export interface ChirpPoll {
  question?: string;
  options: string[];
  /** One figure for each option. */
  votes: number[];
  totalVotes?: number;
  /** The last game week in which it counts as open. */
  closeWeek: number;
  durationWeeks?: number;
}

/** An answer under a post, written by the player or generated. */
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
  /** What the line answers to. */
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

/** A post with the reach it is given; nobody has seen it otherwise. It still has to join the feed. */
export const makePost = (
  fields: Pick<ChirpPost, 'user' | 'handle' | 'text'> & {
    week: number;
    isPlayer: boolean;
  } & Partial<ChirpPost>,
): ChirpPost => ({ id: nextId(), stats: noReach(), ...fields });

export const noReach = (): ChirpStats => ({ views: 0, likes: 0, reposts: 0, comments: 0 });

/** What the player has written for a later week. */
export interface ScheduledChirp {
  id: number;
  text: string;
  /** What the composer was told that it is about. */
  tag: string;
  publishWeek: number;
  createdWeek: number;
}

/** A post in a community. It never reaches the feed. */
export interface CommunityPost {
  user: string;
  handle: string;
  text: string;
  likes: number;
  /** The owner's. */
  isAdmin: boolean;
  pfp: string;
}

/** The fan group that the player has founded. */
export interface OwnedCommunity {
  name: string;
  img: string;
  members: number;
  posts: CommunityPost[];
  /** Nobody but the owner may post. */
  restricted: boolean;
}

export interface ChirpFields {
  /** The feed, newest first. */
  posts: ChirpPost[];
  scheduledChirps: ScheduledChirp[];
  /** Every poll of the player, in the order in which they were posted. */
  chirpPolls: { postId: number | string; pollData: ChirpPoll; week: number }[];
  following: string[];
  /** As the posts spell them. */
  chirpMutedHandles: string[];
  /** The ids of posts, as text. */
  chirpBookmarks: string[];
  /** How somebody feels about the player, from 0 to 100, by handle. Read it with `chirpRelation`. */
  chirpRelations: Record<string, number>;
  myCommunity: OwnedCommunity | null;
  /** Ids of the communities that come with the app. */
  joinedCommunities: string[];
  /** What the player says about themselves; empty where they say nothing. */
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
  /** The game never posts in the player's name. */
  chirpAutoPostOff?: boolean;
  chirpWhiteMode?: boolean;
  /** Either of them marks the app as having something new. */
  chirpNotifications: number;
  unreadChirps: number;
  /** The last week whose charts were posted. */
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
    names: ['user'],
    texts: ['text'],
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

/** Other accounts attach what the game draws anew; only the player's own pictures are worth their space. */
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
