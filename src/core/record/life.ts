import { type Film, type FilmProduction, films } from './film';
import { emptyLists, type Lists } from './list';

/** The player's current job. */
export interface Job {
  id: string;
  name: string;
  wage: number;
  isIllegal: boolean;
  risk: number;
  totalWeeks: number;
  weeksLeft: number;
  earned: number;
}

export interface PastJob {
  name: string;
  date: string;
  totalEarned: number;
}

export interface Lawyer {
  id: 'public' | 'private' | 'elite';
  name: string;
  /** The retainer in dollars. */
  cost: number;
  /** Added to the chance of an appeal, in percentage points. */
  boost: number;
  desc: string;
}

export interface Jail {
  active: boolean;
  /** Weeks remaining. */
  sentence: number;
  /** At 0 the player dies. */
  health: number;
  /** In dollars. Nobody accepts it. */
  bail: number;
  history: string[];
  /** The reputation among the inmates, from 0 to 100. */
  rep: number;
  /** The recording equipment: a contraband phone, a smartphone, or a studio microphone. */
  phoneTier: 1 | 2 | 3;
  shivs: number;
  songsRecordedThisSentence: number;
  /** How many songs were recorded in the cell, by the week of the career. */
  songsRecordedByWeek?: Record<string, number>;
  /** How many courts have been won. The next one is the court of this level. */
  appealsLevel: number;
  /** Missing for the public defender. */
  lawyer?: Lawyer;
  /** The court whose fee is paid, and which waits for the inmate's words. */
  hearing?: string;
}

/** A sentence that the artist has begun. */
export interface PrisonTerm {
  /** The week of the arrest. */
  week: number;
  /** The weeks that the artist has spent inside. */
  served: number;
}

/** Work, the law and the film business. */
export interface LifeFields {
  job: Job | null;
  /** Oldest first. */
  jobHistory: PastJob[];
  jail: Jail;
  /** Oldest first. */
  prisonTerms: PrisonTerm[];
  /** What the artist is filming. */
  activeProduction: FilmProduction | null;
  /** Newest first. */
  movies: Film[];
  godMode: boolean;
}

export const lifeLists: Lists<LifeFields> = {
  jobHistory: { least: { name: '', date: '', totalEarned: 0 }, oldestFirst: true },
  prisonTerms: { least: { week: 0, served: 0 }, oldestFirst: true },
  movies: films,
  'activeProduction.soundtrack': { holds: 'songIds' },
  'jail.history': { holds: 'texts' },
};

export const lifeDefaults = (): LifeFields => ({
  ...emptyLists(lifeLists),
  job: null,
  jail: {
    active: false,
    sentence: 0,
    health: 100,
    bail: 0,
    history: [],
    rep: 20,
    phoneTier: 1,
    shivs: 0,
    songsRecordedThisSentence: 0,
    appealsLevel: 0,
  },
  activeProduction: null,
  godMode: false,
});
