import type { Job } from '../../core/record/life';
import { state } from '../../core/state';
import { getLevelCeilings, type LevelCeilings } from '../model/level-ceilings';

/** How the player should take a line. It decides the colour. */
export type EventKind =
  'good' | 'hype' | 'info' | 'cost' | 'severe' | 'caution' | 'fade' | 'social' | 'muted' | 'plain';

/** Usually a name. Set `isText` for the game's own words, which other languages translate. */
interface Bold {
  bold: string;
  isText?: true;
}

/** One line of the weekly review. Its parts are shown as plain text, since titles contain whatever the player typed. */
export interface EventLine {
  kind: EventKind;
  parts: readonly (string | Bold)[];
  /** The whole line is bold. */
  strong?: boolean;
  /** The whole line is in capitals. */
  isLoud?: true;
  /** Opens the screen with more about this line. */
  leadsTo?: () => unknown;
}

export type WeeklyEventLog = EventLine[];

/**
 * The figures of the running week. Earlier phases set them for later ones, and they are dropped at the end. Money is in
 * dollars.
 */
export interface Week {
  weeklyEventsLog: WeeklyEventLog;
  /** The fans and the buzz before the week was worked out. */
  prevFans: number;
  prevBuzz: number;
  /** The artist is on a break, so no event changes the buzz or claims to. */
  isBuzzFrozen: boolean;
  artistActivityThisWeek: boolean;
  calcVidTubeSubs: number;
  calcClipTokFollowers: number;
  calcInstapicFollowers: number;

  /** This week's factor for all streams, and the limit of one song. */
  diffMod: number;
  spamPenalty: number;
  buzzMult: number;
  _ceil: LevelCeilings;
  streamCeil: number;

  totalWeeklyStreams: number;
  weeklyEarnings: number;
  jobIncome: number;
  merchEarnings: number;
  socialEarnings: number;
  /** The week's streams in millions. New followers in the apps depend on them. */
  streamMillions: number;
  buzzSqrt: number;
  /** All income that is shared and taxed, and what the others took of it. */
  grossIncome: number;
  labelCut: number;
  incomeTax: number;
  totalDeductions: number;

  /**
   * The date before it moved on, as a date and as ledger text. Below it, the months before and after, counted from 0.
   */
  dayBefore: Date;
  dateStr: string;
  currentMonth: number;
  newMonth: number;

  /** This week had enough streams to keep the buzz up. */
  _buzzStreamSupported: boolean;
  releasedSongsCount: number;

  /** The job for which the police came. It is kept here, because the player may lose the job this week. */
  copEncounter: Job | null;
}

/** The figures before the first phase. */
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
  totalWeeklyStreams: 0,
  weeklyEarnings: 0,
  jobIncome: 0,
  merchEarnings: 0,
  socialEarnings: 0,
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
  _buzzStreamSupported: false,
  releasedSongsCount: 0,
  copEncounter: null,
});

/** Adds a line to the weekly review: `log(week, 'plain', 'Released ', { bold: title })`. */
export function log(
  week: Pick<Week, 'weeklyEventsLog'>,
  kind: EventKind,
  ...parts: EventLine['parts']
): void {
  week.weeklyEventsLog.push({ kind, parts });
}
