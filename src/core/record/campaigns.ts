/** Where a campaign posts. */
export type SocialApp = 'cliptok' | 'instapic' | 'chirp';

/** How far a campaign carries, from the quietest start on. */
export type ViralTier = 'quiet' | 'building' | 'trending' | 'viral' | 'massive';

export type SnippetHook = 'Chorus' | 'Beat Drop' | 'Verse' | 'Bridge';
export type SnippetVisual = 'Raw' | 'Cinematic' | 'Studio Diary' | 'Lyrics';
export type DanceDifficulty = 'Easy' | 'Moderate' | 'Technical';
export type DanceSeed = 'Organic' | 'Micro' | 'Major';

/** A push on the social apps for one song, which lives on for some weeks. */
interface Campaign {
  id: string;
  songId: number;
  /** As it was called then. */
  songTitle: string;
  week: number;
  /** From 5 to 99. */
  score: number;
  tier: ViralTier;
  tierLabel: string;
  totalViews: number;
  /** What each app made of the first wave; 0 where nothing was posted. */
  platforms: Record<SocialApp, number>;
  weeksRemaining: number;
  status: 'active' | 'completed';
  /** What it added to the streams of the song, once that was out. */
  streamsAdded?: number;
}

/** A preview of a song that nobody can play yet. */
export interface SnippetCampaign extends Campaign {
  type: 'snippet';
  hook: SnippetHook;
  /** In seconds. */
  length: number;
  visual: SnippetVisual;
  cover: string | null;
  platformViews: Record<SocialApp, number>;
  /** How much of the audience of all apps the chosen ones reach. */
  reachShare: number;
  preSaves: number;
  hypeGain: number;
}

export interface DanceChallenge extends Campaign {
  type: 'dance';
  hashtag: string;
  difficulty: DanceDifficulty;
  seed: DanceSeed;
  /** Clips of others that dance to it. */
  uses: number;
  /** The most of them in one week. */
  peakUses: number;
  momentum: number;
  /** Only where the song was not out when it began. */
  preSaves?: number;
}

/** An album was made known, with its track list. */
export interface AlbumAnnouncement {
  id: string;
  projectId: number;
  /** As it was called then. */
  projectTitle: string;
  week: number;
  /** Every post of it shows the same poster. */
  mediaKey: string;
  /** Once a post that showed it was deleted. */
  poster?: string | null;
  /** Without the track list. */
  caption: string;
  trackTitles: string[];
  platforms: Partial<Record<SocialApp, boolean>>;
  /** 0 where nothing was posted. */
  platformViews: Record<SocialApp, number>;
  totalViews: number;
  preSaves: number;
  /** From 8 to 99. */
  score: number;
}
