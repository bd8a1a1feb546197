import type { PlatformStreams } from './streams';

/** What songs and projects have in common once they are on their way out. */

export type ReleaseStatus = 'unreleased' | 'scheduled' | 'released';

/** When a release came out, and in which formats. */
export interface ReleaseFields {
  /** The week it came out; while scheduled, the week it will. */
  releasedWeek?: number | null;
  /** The same week as some releasers write it; it goes before `releasedWeek` where both are there. */
  releaseWeek?: number | null;
  /** The week a drop is planned for. */
  scheduledReleaseWeek?: number | null;
  /** For display, such as "Mar 2025". */
  releaseDate?: string | null;
  releaseYear?: number;
  hasDigital?: boolean;
  hasPhysical?: boolean;
  digitalSales?: number;
  physicalSales?: number;
  /** Copies sold by iMusic. */
  itunesBuys?: number;
  /** What the badges measure its success against. */
  artistFansAtRelease?: number;
  /** Streams of the first counted week, written once and never again. */
  officialDebutStreams?: number;
  officialDebutWeek?: number;
  officialDebutPlatforms?: PlatformStreams;
}

/** The credit line of the label, fixed on the day of release. */
export interface LabelCredit {
  labelName?: string | null;
  releaseLabelName?: string;
  releaseImprintName?: string;
  /** The line that is shown: "<imprint> · distributed by <label>". */
  releaseLabelDisplay?: string;
  originalLabelName?: string;
  releaseLabelLocked?: boolean;
}

/** What somebody else has to say before it may come out. */
export interface ReleaseApproval {
  /** The label's answer to a pitch. */
  approvalStatus?: 'none' | 'pending' | 'approved' | 'rejected' | 'shelved';
  pitchedWeek?: number;
  /** The label answers by this week at the latest. */
  reviewDueWeek?: number;
  /** The answer of the label mates who are on it. */
  mateApprovalStatus?: 'pending' | 'approved' | 'rejected';
  mateApprovalName?: string;
}

/** Its standing on the Hot 100 or the album chart. Off the chart, all but the ranks keep their last values. */
export interface ChartStanding {
  /** Both null while it is not on the chart. */
  rank?: number | null;
  currentRank?: number | null;
  lastRank?: number | null;
  /** The best rank and the length of the unbroken run; lifetime facts are in `chartRun`. */
  peakRank?: number;
  weeksOnChart?: number;
  /** Every week on the chart, never trimmed. */
  chartRun?: ChartPoint[];
}

export interface ChartPoint {
  week: number;
  rank: number;
}

export interface Certified {
  /** The level, such as "Platinum". */
  certification?: string | null;
  /** The level with its multiple: "3x Platinum". */
  certLabel?: string | null;
  certDate?: string;
  certWeek?: number;
  miaaHistory?: { level: string; date: string; week: number; units: number; legacy?: boolean }[];
}
