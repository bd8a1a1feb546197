import { emptyLists, type Lists } from './list';

/** The results of a week, as the weekly report shows them. */
export interface WeekReport {
  week: number;
  revenue: number;
  fansDiff: number;
  buzzDiff: number;
  events: string[];
  streams: number;
  listeners: number;
  /** The artist's fans and buzz at the end of the week. */
  fans?: number;
  buzz?: number;
}

/** The artist's figures on Soundify for one week. */
export interface SoundifyWeek {
  week: number;
  listeners: number;
  streams: number;
}

/** Smooths the number of monthly listeners, which would otherwise jump every week. */
export interface ListenerLedger {
  version: 3;
  lastWeek: number | null;
  /** The monthly plays that the current number of listeners is based on. */
  benchmark: number;
  /** How many weeks in a row had too few plays to keep the number of listeners. */
  quietWeeks: number;
  lastDeclineWeek: number;
  migrationFrom: number;
  migrationTo: number;
  newListeners: number;
  expiredListeners: number;
}

/** What Next Week keeps for the following weeks. */
export interface WeekFields {
  /** The last 12, oldest first. */
  weeklyReportHistory: WeekReport[];
  /** The last year for which the yearly review was shown. It comes every January. */
  lastWrappedCalendarYear?: number;
  /** How many hits the player has forced this year. */
  forceHitCount: number;
  /** Missing until the first week has been played. */
  soundifyAudience?: ListenerLedger;
  /** Soundify plays of the last four weeks, oldest first. */
  _recentSoundifyStreams: number[];
  /** The last year on Soundify, oldest week first. */
  soundifyWeeks: SoundifyWeek[];
  /** Songs that the player has hidden on Soundify. */
  soundifyRemovedSongs: (number | string)[];
  /** Dollars that videos and clips have earned since the month began. */
  monthlyVidTubeRevenue: number;
  monthlyClipTokRevenue: number;
  /** The weekly streams at which buzz stays the same. */
  _buzzStreamBenchmark: number;
  /** A one-time repair has counted the fans anew from all followers and listeners. */
  _fanCatchupDone?: boolean;
  /** The player did something this week that keeps fans from feeling forgotten. */
  _activeThisWeek?: boolean;
  /** The last week in which snippet and dance campaigns were worked out. */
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
  _buzzStreamBenchmark: 0,
});
