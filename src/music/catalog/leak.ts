import { keepInCareer } from '../../core/keep-in-career';

/** What the player can do about music that got out before its time. */
export type LeakAnswer = 'release' | 'ignore' | 'takedown' | 'statement' | 'rework' | 'investigate' | 'scrap';

/** One leak, from the day the music was found online. It stays in the career after it is settled. */
export interface LeakIncident {
  id: string;
  kind: 'song' | 'album';
  /** Null for an album. */
  songId: number | null;
  /** The album that leaked, or the one that the leaked song belongs to. */
  projectId: number | null;
  /** The ids of all songs that leaked. */
  trackIds: number[];
  title: string;
  sourceType: 'demo' | 'collaboration' | 'vault';
  week: number;
  /** For display: "March 4, 2025". */
  date: string;
  /** How many people heard it at first. */
  reach: number;
  plays: number;
  mentions: number;
  /** The mood of the fans about it, from 0 to 100. */
  sentiment: number;
  /** In percent. May be negative. */
  hypeChange: number;
  status: 'unresolved' | 'contained' | 'resolved';
  /** The player's latest answer; empty before the first. */
  response: LeakAnswer | '';
  history: LeakHistoryEntry[];
  /** Whole songs leaked, not only snippets. */
  fullLeak: boolean;
  /** Who leaked it. The player only learns it by investigating. */
  source: string;
  /** The week in which the player was last asked what to do. */
  lastAlertWeek?: number;
  investigated?: boolean;
  investigationResult?: string;
}

export interface LeakHistoryEntry {
  week: number;
  action: LeakAnswer;
  /** The outcome, in the words that the player read. */
  summary: string;
}

interface LeakFields {
  /** Protection of unreleased songs: 1 low, 2 medium, 3 high. */
  securityLevel: number;
  /** Newest first. No entry is ever removed. */
  leakIncidents: LeakIncident[];
  lastMusicLeakWeek?: number;
  /** The player has switched off new leaks. */
  leakBlockEnabled?: boolean;
}

declare module '../../core/record/career' {
  interface Career extends LeakFields {}
}

keepInCareer<LeakFields>(
  {
    leakIncidents: {
      least: {
        title: '',
        date: '',
        source: '',
        trackIds: [],
        history: [],
        reach: 0,
        plays: 0,
        mentions: 0,
        sentiment: 0,
        hypeChange: 0,
      },
      signed: ['hypeChange'],
      lists: { trackIds: 'ids', history: { least: { week: 0, action: 'ignore', summary: '' } } },
    },
  },
  () => ({ securityLevel: 1 }),
);
