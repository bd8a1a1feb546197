import { keepInCareer } from '../../core/keep-in-career';

/** What a manager can be asked to do. */
export type ManagerCategory = SocialCategory | 'promotion' | 'awards' | 'events';
export type SocialCategory = 'chirp' | 'instapic' | 'cliptok';

/** `off`: never. `ask`: only after the player agrees. `auto`: without asking. */
export type ManagerMode = 'off' | 'ask' | 'auto';
export type ManagerGoal = 'balanced' | 'hype' | 'community';

/** What a task of each kind needs to know. `target` names a release: "song:7", "album:12". */
export interface ManagerWork {
  promotion: { target: string };
  chirp: ManagerPost;
  instapic: ManagerPost;
  cliptok: ManagerPost;
  awards: { id: string; year: number };
  events: { id: string; year: number };
}

export interface ManagerPost {
  target: string;
  caption?: string;
  /** The post shows the release; otherwise it is a greeting from the artist. */
  useReleaseArt?: boolean;
}

interface Task<Category extends ManagerCategory> {
  category: Category;
  /** While this task is on the list, no other one with the same key is prepared. */
  key: string;
  label: string;
  data: ManagerWork[Category];
  status: 'pending' | 'done' | 'declined' | 'expired';
  /** The week in which the task was prepared. */
  week: number;
  result?: string;
  /** Why the last attempt failed. */
  error?: string;
}

/** A task that the manager has done or suggests. */
export type ManagerTask<Category extends ManagerCategory = ManagerCategory> = {
  [Each in Category]: Task<Each>;
}[Category];

/** The contract with a manager, and what they have done so far. The person is described in the roster. */
export interface ManagerRecord {
  /** Missing until the player has hired somebody under the current kind of contract. */
  version?: 2;
  managerId?: string;
  /** Dollars for four weeks. */
  salary: number;
  /**
   * Hired under an older kind of contract. The manager neither works nor costs anything until the player has agreed to
   * the new terms.
   */
  needsContract: boolean;
  /** The player has paused the manager's work. */
  paused: boolean;
  /** From 0 to 100. */
  morale: number;
  /** How many months have been paid. The first one is paid on signing. */
  monthsPaid: number;
  nextPayWeek: number;
  /** The last week that was worked out for the manager, so that none counts twice. */
  lastWeek: number | null;
  nextRaiseReview: number;
  raise: { amount: number; dueWeek: number } | null;
  lastBillAttempt: number | null;
  /** The week of the last salary that the player couldn't pay. It keeps morale from dropping twice for the same one. */
  lastMissedPeriod: number | null;
  tasks: ManagerTask[];
  /** Newest first. */
  activity: { week: number; text: string }[];
  modes: Record<ManagerCategory, ManagerMode>;
  /** The release that the manager should work on. */
  target?: string;
  goal: ManagerGoal;
  results: Record<'tasks' | 'hype' | 'demand' | 'posts' | 'submissions' | 'reviews', number>;
  lastSocialPlanWeek: number | null;
  socialPlans: number;
  /** Identifies the label deal that the manager reviewed last. */
  lastDealReviewKey?: string;
}

export const managerDefaults = (): ManagerRecord => ({
  salary: 0,
  needsContract: false,
  paused: false,
  morale: 80,
  monthsPaid: 0,
  nextPayWeek: 0,
  lastWeek: null,
  nextRaiseReview: 0,
  raise: null,
  lastBillAttempt: null,
  lastMissedPeriod: null,
  tasks: [],
  activity: [],
  modes: { promotion: 'ask', chirp: 'ask', awards: 'ask', instapic: 'ask', events: 'ask', cliptok: 'ask' },
  goal: 'balanced',
  results: { tasks: 0, hype: 0, demand: 0, posts: 0, submissions: 0, reviews: 0 },
  lastSocialPlanWeek: null,
  socialPlans: 0,
});

/** In the order in which the player sees them. */
export const MANAGER_CATEGORIES = Object.keys(managerDefaults().modes) as ManagerCategory[];

interface ManagementFields {
  management: ManagerRecord;
}

declare module '../../core/record/career' {
  interface Career extends ManagementFields {}
}

keepInCareer<ManagementFields>(
  {
    'management.tasks': { least: { key: '', label: '', status: 'expired', week: 0 } },
    'management.activity': { least: { week: 0, text: '' } },
  },
  () => ({ management: managerDefaults() }),
);
