import type { InnerLists } from './list';
import type { PlatformStreams } from './streams';

/** What songs and projects have in common once a release is planned. */

/** `scrapped` means given up after a leak, and `delisted` taken down after people could hear it. */
export type ReleaseStatus = 'unreleased' | 'scheduled' | 'released' | 'scrapped' | 'delisted';

/** The release date, the formats and the sales. */
export interface ReleaseFields {
  /** The week of the release, or the planned one while it is scheduled. Read this through `releaseWeekOf`. */
  releasedWeek: number | null;
  /** The same as `releasedWeek`. Some releases only set this one. */
  releaseWeek?: number | null;
  /** The week for which the release is scheduled. */
  scheduledReleaseWeek?: number | null;
  /** The last week in which it should have come out but was held back. */
  heldWeek?: number;
  /** The first of these weeks without a gap. */
  heldSince?: number;
  /** For display, such as "Mar 2025". */
  releaseDate: string | null;
  releaseYear?: number;
  hasDigital?: boolean;
  hasPhysical?: boolean;
  digitalSales: number;
  physicalSales: number;
  /** Copies sold by iMusic. Each one counts for a plaque. */
  itunesBuys: number;
  /** How many fans gave it one star, two and so on. Their reviews themselves are only kept for a while. */
  fanStars?: Record<1 | 2 | 3 | 4 | 5, number>;
  /** Dollars earned so far. */
  earnings: number;
  /** From 0 to 100. It never falls. The higher it is, the more a song can stream in a week. */
  socialViralScore: number;
  /**
   * The number of fans at the release; badges measure the success against it. If it is missing, today's number is used.
   */
  artistFansAtRelease?: number;
  /** The streams of the first counted week. Written once. */
  officialDebutStreams?: number;
  officialDebutWeek?: number;
  officialDebutPlatforms?: PlatformStreams;
  /** The first release after a comeback. */
  isComeback?: boolean;
  /** The comeback has already given this release its boost. */
  _ceComebackApplied?: boolean;
}

/** The week in which a song, project or video came out, or will come out if it is scheduled. 0 if there is none. */
export const releaseWeekOf = (work: Partial<Pick<ReleaseFields, 'releasedWeek' | 'releaseWeek'>>): number =>
  work.releasedWeek || work.releaseWeek || 0;

/** The label in the credits, as it was on the day of the release. */
export interface LabelCredit {
  labelName?: string | null;
  releaseLabelName?: string;
  releaseImprintName?: string;
  /** The line that players see: "<imprint> · distributed by <label>". */
  releaseLabelDisplay?: string;
  originalLabelName?: string;
  releaseLabelLocked?: boolean;
  /** The same line for each streaming service. */
  platformLabels?: Record<string, string>;
  /** The player's own label has put its name on it. */
  labelOwned?: boolean;
}

/** Others who must agree before it may come out. */
export interface ReleaseApproval {
  /** The answer of the player's label. */
  approvalStatus?: 'none' | 'pending' | 'approved' | 'rejected' | 'shelved';
  pitchedWeek?: number;
  /** The latest week in which the label answers. */
  reviewDueWeek?: number;
  /** The answer of the label mates on the song. */
  mateApprovalStatus?: 'pending' | 'approved' | 'rejected';
  mateApprovalName?: string;
  /** The week from which they answer. */
  _mateApprovalWeek?: number;
}

/** The position on the Hot 100 or the album chart. When a release drops off, only the ranks are cleared. */
export interface ChartStanding {
  /** The rank this week and last week. Null if it is not on the chart. */
  rank: number | null;
  currentRank: number | null;
  lastRank: number | null;
  /** The best rank since it last came to the chart. Missing if it never charted. */
  peakRank?: number;
  /** The best rank ever, also of the recording that it brings out again. Ask `bestPlaceOf`. */
  bestRank?: number;
  /** Weeks in a row on the chart. */
  weeksOnChart: number;
  /** The latest weeks on the chart. Read all of them through `wholeRun`. */
  chartRun: ChartPoint[];
  /** All weeks before them, as text. */
  earlierRun?: string;
}

export interface ChartPoint {
  week: number;
  rank: number;
}

export interface Certified {
  /** The highest level so far, such as "Platinum". */
  certification?: string | null;
  /** The level with its number: "3x Platinum". */
  certLabel?: string | null;
  /** Date and week of the first certification. */
  certDate?: string;
  certWeek?: number;
  /** The latest certifications, the newest one last. Read all of them through `awardsOf`. */
  miaaHistory: readonly Readonly<CertificationStep>[];
  /** The weeks of all certifications before them, as text. */
  earlierAwards?: string;
}

/** For `miaaHistory`. Old hits have dozens of steps, and a save needn't compare what nobody can change. */
export const certificationSteps = (steps: Certified['miaaHistory']): Certified['miaaHistory'] =>
  Object.freeze(steps.map((step) => Object.freeze(step)));

export interface CertificationStep {
  /** Written as in `certLabel`. */
  level: string;
  week: number | null;
  /** Only where the week is unknown. */
  date?: string | null;
  /** Stands for all certifications from before this list existed. */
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
