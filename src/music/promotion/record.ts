import { keepInCareer } from '../../core/keep-in-career';

/** Where a campaign posts. */
export type SocialApp = 'cliptok' | 'instapic' | 'chirp';

/** How far a campaign has spread, the quietest level first. */
export type ViralTier = 'quiet' | 'building' | 'trending' | 'viral' | 'massive';

export type SnippetHook = 'Chorus' | 'Beat Drop' | 'Verse' | 'Bridge';
export type SnippetVisual = 'Raw' | 'Cinematic' | 'Studio Diary' | 'Lyrics';
export type DanceDifficulty = 'Easy' | 'Moderate' | 'Technical';
export type DanceSeed = 'Organic' | 'Micro' | 'Major';

/** A push for one song on the social apps. It goes on for some weeks. */
interface Campaign {
  id: string;
  songId: number;
  /** The title when the campaign began. */
  songTitle: string;
  week: number;
  /** From 5 to 99. */
  score: number;
  tier: ViralTier;
  tierLabel: string;
  totalViews: number;
  /** Views of the first posts on each app; 0 where nothing was posted. */
  platforms: Record<SocialApp, number>;
  weeksRemaining: number;
  status: 'active' | 'completed';
  /** Streams that the campaign has added since the song came out. */
  streamsAdded?: number;
}

/** A preview of a song that isn't out yet. */
export interface SnippetCampaign extends Campaign {
  type: 'snippet';
  hook: SnippetHook;
  /** In seconds. */
  length: number;
  visual: SnippetVisual;
  cover: string | null;
  platformViews: Record<SocialApp, number>;
  /** The part of the player's followers on all apps that the chosen apps reach. */
  reachShare: number;
  preSaves: number;
  hypeGain: number;
}

export interface DanceChallenge extends Campaign {
  type: 'dance';
  hashtag: string;
  difficulty: DanceDifficulty;
  seed: DanceSeed;
  /** Clips by other people that use the dance. */
  uses: number;
  /** The highest number of new clips in one week. */
  peakUses: number;
  momentum: number;
  /** Only if the song was not out when the campaign began. */
  preSaves?: number;
}

/** A post that announces an album and its track list. */
export interface AlbumAnnouncement {
  id: string;
  projectId: number;
  /** The title when it was announced. */
  projectTitle: string;
  week: number;
  /** The same key for the posts on all apps, which show the same poster. */
  mediaKey: string;
  /** The poster itself. Only set once the player has deleted posts that showed it. */
  keptPoster?: string | null;
  /** The text of the post, without the track list. */
  caption: string;
  trackTitles: string[];
  platforms: Partial<Record<SocialApp, boolean>>;
  /** Views on each app; 0 where nothing was posted. */
  platformViews: Record<SocialApp, number>;
  totalViews: number;
  preSaves: number;
  /** From 8 to 99. */
  score: number;
}

interface CampaignFields {
  /** Newest first. So are the dance challenges. */
  snippetCampaigns: SnippetCampaign[];
  danceChallenges: DanceChallenge[];
  albumAnnouncements: AlbumAnnouncement[];
}

declare module '../../core/record/career' {
  interface Career extends CampaignFields {}
}

const noViews = () => ({ cliptok: 0, instapic: 0, chirp: 0 });
const campaign = {
  songTitle: '',
  week: 0,
  score: 5,
  totalViews: 0,
  weeksRemaining: 0,
  platforms: noViews(),
};
/** Posters are only shown in posts, which store their own copy. */
const POSTER = { from: ['cover', 'image', 'poster'], to: [], keyOf: () => null };

keepInCareer<CampaignFields>({
  snippetCampaigns: {
    least: { ...campaign, preSaves: 0, hypeGain: 0 },
    stored: 120,
    pictures: [POSTER],
  },
  danceChallenges: {
    least: { ...campaign, hashtag: '#Challenge', uses: 0, peakUses: 0, momentum: 0.5 },
  },
  albumAnnouncements: {
    least: { projectTitle: '', week: 0, caption: '', trackTitles: [], totalViews: 0, preSaves: 0, score: 8 },
    lists: { trackTitles: 'texts' },
    stored: 80,
    pictures: [POSTER],
  },
});
