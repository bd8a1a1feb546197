import { keepInCareer } from '../../core/keep-in-career';
import { orZero, within } from '../../core/numbers';
import { state } from '../../core/state';
import type { JsonRecord } from '../../platform/store/json';
import { fesDecisionWeek, fesWeekOfYear, fesYear } from './calendar';
import { type Festival, fesById } from './catalogue.data';

/** The place on the poster. */
export type FestivalSlot = 'Headline' | 'Main Stage' | 'Undercard';

export type NightResult = 'legendary' | 'great' | 'solid' | 'flat' | 'disaster' | 'no-show';

/** The player's application to one festival in one year, with its result. */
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
    /** The week of the festival has come, and the player still has to play. */
    | 'awaiting_night'
    | 'performed'
    | 'flopped';
  /** Weeks of the career, not of the year. */
  openedWeek: number;
  submittedWeek?: number;
  /** The chance in percent. After the application it stays fixed until the festival decides. */
  odds: number;
  slot: FestivalSlot | null;
  result: NightResult | null;

  /** These fields are set after the night. */
  score?: number;
  /** The titles of up to eight songs. */
  played?: string[];
  /** The guest on stage. */
  guest?: string | null;
  /** The vehicle in which the player arrived. */
  ride?: string | null;
}

/** A paragraph, or a heading. */
export interface ArticleBlock {
  p?: string;
  h?: string;
}

/** A finished article about a festival. */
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
  /** The week of the career. */
  week: number;
  year: number;
  aboutPlayer: boolean;
}

export type ArticleKind =
  'open' | 'lineup' | 'booked' | 'accepted' | 'rejected' | 'declined' | 'preview' | 'clash' | 'night';

/** The running festival night. */
export interface FestivalNight {
  fid: string;
  year: number;
  step: 'arrival' | 'site' | 'backstage' | 'setlist' | 'set' | 'result';
  slot: FestivalSlot;
  score: number;
  ride: { name: string; flex: number } | null;
  setlist: number[];
  /** The id of an album that is played in full instead of single songs. */
  project: string | null;
  log: NightLogEntry[];
  /** How many scenes backstage are done, and their ids. */
  enc: number;
  seen: string[];
  /** The current scene. */
  _enc?: { id: string; who: string };
  guest?: string | null;
  rewards?: { fans: number; buzz: number; streams: number };
}

/** A choice of the night and its result. */
export interface NightLogEntry {
  /** The part of the night, what happened, and the change of the score. */
  t: string;
  d: string;
  v: number;
}

export interface FestivalState {
  /** Newest first, like the news. */
  entries: FestivalEntry[];
  news: FestivalArticle[];
  /** What each festival thinks of the player, from −4 to 5. Read this through `standingWith`. */
  standing: Record<string, number>;
  /** Steps that are done, with their week. A key looks like "2027:glasto:decision". */
  processedMilestones: Record<string, number>;
  night: FestivalNight | null;
  /** The ids of the last scenes backstage. */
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
      lists: { blocks: { least: {} } },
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

/** In older careers, an article is one text with empty lines. This divides it into blocks. */
function completeArticle(article: JsonRecord): void {
  article.headline ||= article.fname || 'Festival update';
  if (!Array.isArray(article.blocks)) {
    const paragraphs = typeof article.body === 'string' ? article.body.split('\n\n').filter(Boolean) : [];
    article.blocks = (paragraphs.length > 0 ? paragraphs : [article.standfirst]).map((p) => ({ p }));
  }
  delete article.body;
}

/**
 * Brings all applications up to date with the calendar: unused chances expire, and due shows become playable. A show
 * from last year that the player missed counts as an ordinary one. Call this in rules; screens just read `state.fes`.
 */
export function fesEnsure(): FestivalState {
  // Nobody could open an article without an id.
  state.fes.news = state.fes.news.filter(({ id }) => id);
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

/** Whether the festival has reached this week in the year of the entry. */
function hasCome({ fid, year }: FestivalEntry, weekOf: (festival: Festival) => number): boolean {
  const festival = fesById(fid);
  if (year !== fesYear()) return year < fesYear();
  return festival !== null && weekOf(festival) <= fesWeekOfYear();
}

/** The festival has decided, but the player couldn't be told, for example in jail. */
export const isUnanswered = (entry: FestivalEntry): boolean =>
  entry.status === 'submitted' && hasCome(entry, fesDecisionWeek);

/** The player is booked, and the show is still to come. */
export const isBooked = ({ status }: FestivalEntry): boolean =>
  status === 'accepted' || status === 'awaiting_night';

/** The show was played or missed. */
export const isOver = ({ status }: FestivalEntry): boolean => status === 'performed' || status === 'flopped';

export const fesEntry = (fid: string, year = fesYear()): FestivalEntry | null =>
  state.fes.entries.find((entry) => entry.fid === fid && entry.year === year) ?? null;

/** Newest year first. */
export const fesHistory = (fid: string): FestivalEntry[] =>
  festivalsPlayed().filter((entry) => entry.fid === fid);

/** All festivals that the player has played, newest first. */
export const festivalsPlayed = (): FestivalEntry[] =>
  state.fes.entries.filter(isOver).sort((one, other) => other.year - one.year);

/** What a festival thinks of the player, from −4 to 5. */
export const standingWith = (fid: string): number => within(-4, orZero(state.fes.standing[fid]), 5);

/** Changes the festival's opinion of the player. Nothing else does, and it never fades. */
export function moveStanding(fid: string, by: number): void {
  state.fes.standing[fid] = within(-4, standingWith(fid) + by, 5);
}
