/** What the player can do about music that got out before its time. */
export type LeakAnswer = 'release' | 'ignore' | 'takedown' | 'statement' | 'rework' | 'investigate' | 'scrap';

/** One leak, from the day somebody found the music online. It stays in the career after it is settled. */
export interface LeakIncident {
  id: string;
  kind: 'song' | 'album';
  /** Null for an album. */
  songId: number | null;
  /** The album that leaked, or the one that the leaked song belongs to. */
  projectId: number | null;
  /** Everything that got out. */
  trackIds: number[];
  title: string;
  sourceType: 'demo' | 'collaboration' | 'vault';
  week: number;
  /** For display: "March 4, 2025". */
  date: string;
  /** How many people it got to at first. */
  reach: number;
  plays: number;
  mentions: number;
  /** How fans feel about it, from 0 to 100. */
  sentiment: number;
  /** In percent; it may be negative. */
  hypeChange: number;
  status: 'unresolved' | 'contained' | 'resolved';
  /** The latest one; empty before the first. */
  response: LeakAnswer | '';
  history: LeakHistoryEntry[];
  /** The music itself, not only snippets of it. */
  fullLeak: boolean;
  /** Where it came from. The player only knows what an investigation has found. */
  source: string;
  /** When the player was last asked about it. */
  lastAlertWeek?: number;
  investigated?: boolean;
  investigationResult?: string;
}

export interface LeakHistoryEntry {
  week: number;
  action: LeakAnswer;
  /** What came of it, as the player was told. */
  summary: string;
}
