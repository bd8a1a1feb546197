export interface Job {
  [field: string]: unknown;
}

export interface Jail {
  active: boolean;
  /** Weeks remaining. */
  sentence: number;
  /** 0 means death. */
  health: number;
  bail: number;
  history: unknown[];
}

/** Work, the law and the film business. */
export interface LifeFields {
  job: Job | null;
  jobHistory: Job[];
  availableJobs: Job[];
  jail: Jail;
  agent: { name: string; patience: number; cut: number };
  activeProduction: Record<string, unknown> | null;
  movies: Record<string, unknown>[];
  actingSkill: number;
  godMode: boolean;
}

export const lifeDefaults = (): LifeFields => ({
  job: null,
  jobHistory: [],
  availableJobs: [],
  jail: { active: false, sentence: 0, health: 100, bail: 0, history: [] },
  agent: { name: 'Mara Castellan', patience: 100, cut: 15 },
  activeProduction: null,
  movies: [],
  actingSkill: 10,
  godMode: false,
});
