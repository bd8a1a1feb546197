import { keepInCareer } from '../../core/keep-in-career';
import { orZero, within } from '../../core/numbers';
import { state } from '../../core/state';
import type { JsonRecord } from '../../platform/store/json';
import { fesDecisionWeek, fesWeekOfYear, fesYear } from './calendar';
import { type Festival, fesById } from './catalogue.data';

/** Where on the bill an act stands. */
export type FestivalSlot = 'Headline' | 'Main Stage' | 'Undercard';

/** What became of a night. */
export type NightResult = 'legendary' | 'great' | 'solid' | 'flat' | 'disaster' | 'no-show';

/** The player's way to one festival in one year. */
export interface FestivalEntry {
  fid: string;
  year: number;
  status:
    | 'open'
    | 'submitted'
    | 'accepted'
    | 'rejected'
    | 'missed'
    | 'declined'
    /** The festival week has come, and the night is still to be played. */
    | 'awaiting_night'
    | 'performed'
    | 'flopped';
  /** Weeks of the career. */
  openedWeek: number;
  submittedWeek?: number;
  /** Percent. Those of the application are the ones that are rolled against. */
  odds: number;
  slot: FestivalSlot | null;
  result: NightResult | null;

  /** The night writes the rest. */
  score?: number;
  /** Titles, up to eight. */
  played?: string[];
  /** Whom the player brought out. */
  guest?: string | null;
  /** The car that the player came in. */
  ride?: string | null;
}

/** A paragraph, or the heading above one. */
export interface ArticleBlock {
  p?: string;
  h?: string;
}

/** One story of the festival desk, complete as it was printed. */
export interface FestivalArticle {
  id: string;
  kind: ArticleKind;
  fid: string;
  fname: string;
  accent: string;
  outlet: string;
  outletColour: string;
  headline: string;
  standfirst: string;
  blocks: ArticleBlock[];
  /** Of the career. */
  week: number;
  year: number;
  aboutPlayer: boolean;
}

export type ArticleKind =
  'open' | 'lineup' | 'booked' | 'accepted' | 'rejected' | 'declined' | 'preview' | 'clash' | 'night';

/** The night that is being played. */
export interface FestivalNight {
  fid: string;
  year: number;
  step: 'arrival' | 'site' | 'backstage' | 'setlist' | 'set' | 'result';
  slot: FestivalSlot;
  score: number;
  ride: { name: string; flex: number } | null;
  setlist: number[];
  /** The id of a project that is played from front to back instead. */
  project: string | null;
  log: NightLogEntry[];
  /** Encounters backstage that are over, and which they were. */
  enc: number;
  seen: string[];
  /** The one on view. */
  _enc?: { id: string; who: string };
  guest?: string | null;
  rewards?: { fans: number; buzz: number; streams: number };
}

/** What a choice of the night came to. */
export interface NightLogEntry {
  /** The part of the night, what happened, and what it did to the score. */
  t: string;
  d: string;
  v: number;
}

export interface FestivalState {
  /** Newest first, like the news. */
  entries: FestivalEntry[];
  news: FestivalArticle[];
  /** By festival, from −4 to 5. Read it with `standingWith`. */
  standing: Record<string, number>;
  /** "2027:glasto:decision", with the week in which it came. */
  processedMilestones: Record<string, number>;
  night: FestivalNight | null;
  /** The latest encounters backstage. */
  lastEnc: string[];
}

interface FestivalFields {
  fes: FestivalState;
}

declare module '../../core/record/career' {
  interface Career extends FestivalFields {}
}

export const MOST_ENTRIES = 140;
export const MOST_ARTICLES = 70;

keepInCareer<FestivalFields>(
  {
    'fes.entries': {
      least: { fid: '', year: 0, status: 'missed', openedWeek: 0, odds: 3, slot: null, result: null },
      most: MOST_ENTRIES,
      lists: { played: 'texts' },
    },
    'fes.news': {
      least: {
        id: '',
        fid: '',
        fname: '',
        accent: '#888',
        outlet: 'The Music Wire',
        outletColour: '#60a5fa',
        standfirst: '',
        week: 0,
        year: 0,
        aboutPlayer: false,
      },
      most: MOST_ARTICLES,
      texts: ['headline', 'standfirst'],
      lists: { blocks: { least: {}, texts: ['p'] } },
      complete: completeArticle,
    },
    'fes.lastEnc': { holds: 'texts' },
    'fes.night.setlist': { holds: 'songIds' },
    'fes.night.log': { least: { t: '', d: '', v: 0 }, signed: ['v'] },
    'fes.night.seen': { holds: 'texts' },
  },
  () => ({
    fes: { entries: [], news: [], standing: {}, processedMilestones: {}, night: null, lastEnc: [] },
  }),
);

/** Older articles were one text with empty lines in it. */
function completeArticle(article: JsonRecord): void {
  article.headline ||= article.fname || 'Festival update';
  if (!Array.isArray(article.blocks)) {
    const paragraphs = typeof article.body === 'string' ? article.body.split('\n\n').filter(Boolean) : [];
    article.blocks = (paragraphs.length > 0 ? paragraphs : [article.standfirst]).map((p) => ({ p }));
  }
  delete article.body;
}

/**
 * The circuit as the calendar has it today: windows that nobody used are closed, bookings whose week has come wait for
 * their night, and one that nobody played in its year was an ordinary evening. Ask it wherever something happens; a screen
 * reads `state.fes`.
 */
export function fesEnsure(): FestivalState {
  for (const entry of state.fes.entries) {
    if (entry.status === 'open' && hasCome(entry, fesDecisionWeek)) entry.status = 'missed';
    if (!isBooked(entry)) continue;
    if (entry.year < fesYear()) {
      entry.status = 'performed';
      entry.result ??= 'solid';
      entry.score ??= 50;
      entry.played ??= [];
    } else if (hasCome(entry, ({ eventWeek }) => eventWeek)) entry.status = 'awaiting_night';
  }
  return state.fes;
}

/** The calendar has reached this week of the festival, in the year of the entry. */
function hasCome({ fid, year }: FestivalEntry, weekOf: (festival: Festival) => number): boolean {
  const festival = fesById(fid);
  if (year !== fesYear()) return year < fesYear();
  return festival !== null && weekOf(festival) <= fesWeekOfYear();
}

/** The festival has decided while the player was where no post arrives. */
export const isUnanswered = (entry: FestivalEntry): boolean =>
  entry.status === 'submitted' && hasCome(entry, fesDecisionWeek);

/** The player is on the bill, and the night is still to come. */
export const isBooked = ({ status }: FestivalEntry): boolean =>
  status === 'accepted' || status === 'awaiting_night';

/** The player has been on the stage, or should have been. */
export const isOver = ({ status }: FestivalEntry): boolean => status === 'performed' || status === 'flopped';

export const fesEntry = (fid: string, year = fesYear()): FestivalEntry | null =>
  state.fes.entries.find((entry) => entry.fid === fid && entry.year === year) ?? null;

/** The year of the edition that is still to come, or that waits for the player. This year's may be over. */
export function yearAhead({ id, eventWeek }: Festival): number {
  const entry = fesEntry(id);
  const isPast = eventWeek < fesWeekOfYear() && !(entry && isBooked(entry));
  return fesYear() + (isPast ? 1 : 0);
}

/** Newest year first. */
export const fesHistory = (fid: string): FestivalEntry[] =>
  festivalsPlayed().filter((entry) => entry.fid === fid);

/** All festivals of the career, newest year first. */
export const festivalsPlayed = (): FestivalEntry[] =>
  state.fes.entries.filter(isOver).sort((one, other) => other.year - one.year);

/** Older careers have only their concerts counted. */
export function countOlderFestivals(): void {
  state.otherGigs ??= festivalsPlayed().length;
}

/** What a festival thinks of the player, from −4 to 5. */
export const standingWith = (fid: string): number => within(-4, orZero(state.fes.standing[fid]), 5);

/** It never fades, and moves by this alone. */
export function moveStanding(fid: string, by: number): void {
  state.fes.standing[fid] = within(-4, standingWith(fid) + by, 5);
}
