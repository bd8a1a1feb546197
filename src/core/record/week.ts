import { emptyLists, type Lists } from './list';

/** What a week brought, as the weekly report shows it. */
export interface WeekReport {
  week: number;
  revenue: number;
  fansDiff: number;
  buzzDiff: number;
  events: string[];
  streams: number;
  listeners: number;
}

/** How a week of the artist went on Soundify. */
export interface SoundifyWeek {
  week: number;
  listeners: number;
  streams: number;
}

/** Keeps monthly listeners from following every single week. */
export interface ListenerLedger {
  version: 3;
  lastWeek: number | null;
  /** The monthly plays the audience was built on. */
  benchmark: number;
  /** Weeks in a row with too few plays to hold the audience. */
  quietWeeks: number;
  lastDeclineWeek: number;
  migrationFrom: number;
  migrationTo: number;
  newListeners: number;
  expiredListeners: number;
}

/** What the weekly simulation remembers from week to week. */
export interface WeekFields {
  /** The last 12, oldest first. */
  weeklyReportHistory: WeekReport[];
  /** The year whose January has looked back on the one before. */
  lastWrappedCalendarYear?: number;
  /** Hits that the player has forced this year. */
  forceHitCount: number;
  /** Appears when the first week was played. */
  soundifyAudience?: ListenerLedger;
  /** Soundify plays of the last four weeks, oldest first. */
  _recentSoundifyStreams: number[];
  /** A year of them, oldest first. */
  soundifyWeeks: SoundifyWeek[];
  /** Songs that the player has taken off Soundify. */
  soundifyRemovedSongs: (number | string)[];
  /** Dollars that videos, clips and photos have earned since the month began. */
  monthlyVidTubeRevenue: number;
  monthlyClipTokRevenue: number;
  monthlyInstapicRevenue: number;
  /** The weekly streams that the buzz is used to. */
  _buzzStreamBenchmark: number;
  /** Fans were measured once against everybody who follows and listens. */
  _fanCatchupDone?: boolean;
  /** The player did something this week that counts as a sign of life. */
  _activeThisWeek?: boolean;
  /** A career from before quality was heard as much: from this week on its listeners learn to. */
  qualityHeardFrom?: number;
  /** The week for which snippets and dances have spread. */
  _viralCampaignProcessedWeek?: number;
}

export const weekLists: Lists<WeekFields> = {
  weeklyReportHistory: {
    least: { week: 0, revenue: 0, fansDiff: 0, buzzDiff: 0, events: [], streams: 0, listeners: 0 },
    lists: { events: 'texts' },
    signed: ['revenue', 'fansDiff', 'buzzDiff'],
    oldestFirst: true,
    most: 12,
  },
  _recentSoundifyStreams: { holds: 'counts', oldestFirst: true },
  soundifyWeeks: { least: { week: 0, listeners: 0, streams: 0 }, oldestFirst: true, most: 48 },
  soundifyRemovedSongs: { holds: 'songIds' },
};

export const weekDefaults = (): WeekFields => ({
  ...emptyLists(weekLists),
  forceHitCount: 0,
  monthlyVidTubeRevenue: 0,
  monthlyClipTokRevenue: 0,
  monthlyInstapicRevenue: 0,
  _buzzStreamBenchmark: 0,
});
