import type { Job } from '../../core/record/life';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import type { Metal } from '../../ui/plaque';
import { getLevelCeilings, type LevelCeilings } from '../model/level-ceilings';

/** How a line of the week is meant, and coloured. */
export type EventKind =
  'good' | 'hype' | 'info' | 'cost' | 'severe' | 'caution' | 'fade' | 'social' | 'muted' | 'plain';

/** One line of what happened. Its parts are shown as text, whatever the player has typed into a title. */
export interface EventLine {
  kind: EventKind;
  parts: readonly (string | { bold: string })[];
  /** The whole line is bold. */
  strong?: boolean;
  /** Opens where more of it can be seen. */
  leadsTo?: () => unknown;
  /** The player has waited for this, or it decides what comes next: it stands above everything else that happened. */
  isNews?: true;
  /** The same may happen to several songs in a week: they share one line. */
  alike?: { what: string; title: string };
  /** It tells of a new plaque, which hangs above the other lines. */
  plaque?: NewPlaque;
  /** So many hang where there is room for them. */
  morePlaques?: number;
}

export interface NewPlaque {
  id: number;
  type: 'song' | 'project';
  title: string;
  cover: string | null;
  metal: Metal;
  /** "3x Platinum". */
  award: string;
}

export type WeeklyEventLog = EventLine[];

/**
 * The working figures of one week: set by an earlier phase, read by later ones, gone when the week is over. Money is in
 * dollars.
 */
export interface Week {
  weeklyEventsLog: WeeklyEventLog;
  /** Taken when the week began. */
  prevFans: number;
  prevBuzz: number;
  /** The artist is on a break: nothing that happens moves the buzz, and nobody says that it does. */
  isBuzzFrozen: boolean;
  artistActivityThisWeek: boolean;
  calcVidTubeSubs: number;
  calcClipTokFollowers: number;
  calcInstapicFollowers: number;

  /** What this week's streams are multiplied with, and where they end. */
  diffMod: number;
  spamPenalty: number;
  buzzMult: number;
  _ceil: LevelCeilings;
  streamCeil: number;
  COUNTRY_KEYS: readonly string[];

  totalWeeklyStreams: number;
  weeklyEarnings: number;
  jobIncome: number;
  merchEarnings: number;
  socialEarnings: number;
  /** Of recordings that they own. It is no part of the earnings. */
  keptByFormerLabels: number;
  /** What the apps make of the week before anybody's followers have grown. */
  streamMillions: number;
  buzzSqrt: number;
  /** Everything that is shared and taxed, and what of it went. */
  grossIncome: number;
  labelCut: number;
  incomeTax: number;
  totalDeductions: number;

  /** The day before the date moved on, also as the ledger writes it; then the months before and after, from 0. */
  dayBefore: Date;
  dateStr: string;
  currentMonth: number;
  newMonth: number;
  /** Of the new date, from 1 to 48. */
  currentWeekOfYear: number;

  /** This week's streams bear the buzz. */
  _buzzStreamSupported: boolean;
  releasedSongsCount: number;
  /** Singles whose first week this is. */
  debuts: Song[];

  /** The police came because of this job. Kept, since the job itself may end this week. */
  copEncounter: Job | null;
}

/** A week of the running career before its first phase. */
export const newWeek = (): Week => ({
  weeklyEventsLog: [],
  prevFans: 0,
  prevBuzz: 0,
  isBuzzFrozen: false,
  artistActivityThisWeek: false,
  calcVidTubeSubs: 0,
  calcClipTokFollowers: 0,
  calcInstapicFollowers: 0,
  diffMod: 1,
  spamPenalty: 1,
  buzzMult: 1,
  _ceil: getLevelCeilings(),
  streamCeil: getLevelCeilings().streamPerSong,
  COUNTRY_KEYS: Object.keys(COUNTRY_DATA),
  totalWeeklyStreams: 0,
  weeklyEarnings: 0,
  jobIncome: 0,
  merchEarnings: 0,
  socialEarnings: 0,
  keptByFormerLabels: 0,
  streamMillions: 0,
  buzzSqrt: 1,
  grossIncome: 0,
  labelCut: 0,
  incomeTax: 0,
  totalDeductions: 0,
  dayBefore: state.date,
  dateStr: '',
  currentMonth: 0,
  newMonth: 0,
  currentWeekOfYear: 1,
  _buzzStreamSupported: false,
  releasedSongsCount: 0,
  debuts: [],
  copEncounter: null,
});

/** Adds a line: `log(week, 'good', 'Sold out: ', { bold: title })`. */
export function log(
  week: Pick<Week, 'weeklyEventsLog'>,
  kind: EventKind,
  ...parts: EventLine['parts']
): void {
  week.weeklyEventsLog.push({ kind, parts });
}

/** Adds what happened to a song, in the words around its title. */
export function logOfSong(
  { weeklyEventsLog }: Pick<Week, 'weeklyEventsLog'>,
  kind: EventKind,
  title: string,
  [before, after]: readonly [before: string, after: string],
): void {
  weeklyEventsLog.push({
    kind,
    parts: [`${before}"${title}"${after}`],
    alike: { what: `${before}${after}`, title },
  });
}
