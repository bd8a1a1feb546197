import type { InnerLists } from './list';
import type { PlatformStreams } from './streams';

/** What songs and projects have in common once they are on their way out. */

/** Scrapped: given up after it had leaked. */
export type ReleaseStatus = 'unreleased' | 'scheduled' | 'released' | 'scrapped';

/** When a release came out, in which formats, and what it sold. */
export interface ReleaseFields {
  /** The week it came out; while scheduled, the week it will. Read it with `releaseWeekOf`. */
  releasedWeek: number | null;
  /** The same week under the name that some releasers write. */
  releaseWeek?: number | null;
  /** The week a drop is planned for. */
  scheduledReleaseWeek?: number | null;
  /** The week in which it was last due and could not come out. */
  heldWeek?: number;
  /** For display, such as "Mar 2025". */
  releaseDate: string | null;
  releaseYear?: number;
  hasDigital?: boolean;
  hasPhysical?: boolean;
  digitalSales: number;
  physicalSales: number;
  /** Copies sold by iMusic. */
  itunesBuys: number;
  /** Dollars in its whole life. */
  earnings: number;
  /** From 0 to 100; it only ever rises and lifts the weekly ceiling of a song. */
  socialViralScore: number;
  /** What the badges measure its success against; where it is missing, the fans of today. */
  artistFansAtRelease?: number;
  /** Streams of the first counted week, written once and never again. */
  officialDebutStreams?: number;
  officialDebutWeek?: number;
  officialDebutPlatforms?: PlatformStreams;
  /** The first one after a comeback. */
  isComeback?: boolean;
  /** It has been welcomed as one. */
  _ceComebackApplied?: boolean;
}

/** The week a song, project or video came out or, while it is scheduled, will come out; 0 without one. */
export const releaseWeekOf = (work: Partial<Pick<ReleaseFields, 'releasedWeek' | 'releaseWeek'>>): number =>
  work.releasedWeek || work.releaseWeek || 0;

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
  /** When it was last played to them in a meeting. */
  heardWeek?: number;
  /** The answer of the label mates who are on it. */
  mateApprovalStatus?: 'pending' | 'approved' | 'rejected';
  mateApprovalName?: string;
  /** They answer from this week on. */
  _mateApprovalWeek?: number;
}

/** Its standing on the Hot 100 or the album chart. Off the chart, all but the ranks keep their last values. */
export interface ChartStanding {
  /** Both null while it is not on the chart. */
  rank: number | null;
  currentRank: number | null;
  lastRank: number | null;
  /** The best rank; a release that never charted has none. Lifetime facts are in `chartRun`. */
  peakRank?: number;
  /** The length of the unbroken run. */
  weeksOnChart: number;
  /** Every week on the chart, never trimmed. */
  chartRun: ChartPoint[];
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
  /** Of the first certification, as is the week. */
  certDate?: string;
  certWeek?: number;
  /** Every award on the way up, oldest first. */
  miaaHistory: CertificationStep[];
}

export interface CertificationStep {
  /** As `certLabel` writes it. */
  level: string;
  date: string | null;
  week: number | null;
  units?: number;
  /** It stands for what the work had before steps were kept. */
  legacy?: true;
}

export const releaseLists: InnerLists<ChartStanding & Certified> = {
  chartRun: { least: { week: 0, rank: 100 } },
  miaaHistory: { least: { level: '' } },
};

export const releaseDefaults = (): ReleaseFields & ChartStanding & Certified => ({
  releasedWeek: null,
  releaseDate: null,
  digitalSales: 0,
  physicalSales: 0,
  itunesBuys: 0,
  earnings: 0,
  socialViralScore: 0,
  rank: null,
  currentRank: null,
  lastRank: null,
  weeksOnChart: 0,
  chartRun: [],
  miaaHistory: [],
});
