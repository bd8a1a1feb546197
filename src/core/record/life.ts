import { emptyLists, type Lists } from './list';

export interface JobOffer {
  id: string;
  name: string;
  wage: number;
  weeks: number;
  reqType: 'skill' | 'fans' | 'none';
  reqVal: number;
  desc: string;
  isIllegal: boolean;
  /** Percent chance of a raid each week. */
  risk: number;
}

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

export interface Jail {
  active: boolean;
  /** Weeks remaining. */
  sentence: number;
  /** At 0 the player dies. */
  health: number;
  bail: number;
  history: unknown[];
}

/** Work, the law and the film business. */
export interface LifeFields {
  job: Job | null;
  /** Oldest first. */
  jobHistory: PastJob[];
  availableJobs: JobOffer[];
  jail: Jail;
  agent: { name: string; patience: number; cut: number };
  activeProduction: Record<string, unknown> | null;
  movies: Record<string, unknown>[];
  actingSkill: number;
  godMode: boolean;
}

export const lifeLists: Lists<LifeFields> = {
  jobHistory: { least: { name: '', date: '', totalEarned: 0 }, oldestFirst: true },
  availableJobs: {
    least: { name: '', wage: 0, weeks: 1, reqType: 'none', reqVal: 0, desc: '', isIllegal: false, risk: 0 },
  },
  movies: { least: {} },
};

export const lifeDefaults = (): LifeFields => ({
  ...emptyLists(lifeLists),
  job: null,
  jail: { active: false, sentence: 0, health: 100, bail: 0, history: [] },
  agent: { name: 'Mara Castellan', patience: 100, cut: 15 },
  activeProduction: null,
  actingSkill: 10,
  godMode: false,
});
