/** What a manager can be asked to do. */
export type ManagerCategory = SocialCategory | 'promotion' | 'awards' | 'events';
export type SocialCategory = 'chirp' | 'instapic' | 'cliptok';

/** Never, only with the player's yes, or by themselves. */
export type ManagerMode = 'off' | 'ask' | 'auto';
export type ManagerGoal = 'balanced' | 'hype' | 'community';

/** What each kind of work needs to know. `target` names a release: "song:7", "album:12". */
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
  /** It shows the release; otherwise the artist says hello. */
  useReleaseArt?: boolean;
}

interface Task<Category extends ManagerCategory> {
  category: Category;
  /** As long as the task is kept, nothing else with this key is prepared. */
  key: string;
  label: string;
  data: ManagerWork[Category];
  status: 'pending' | 'done' | 'declined' | 'expired';
  /** In which it was prepared. */
  week: number;
  result?: string;
  /** Why it did not work out the last time. */
  error?: string;
}

/** One thing that the manager does or wants to do. */
export type ManagerTask<Category extends ManagerCategory = ManagerCategory> = {
  [Each in Category]: Task<Each>;
}[Category];

/** The contract with a manager and everything that came of it. Who they are stands in the roster. */
export interface ManagerRecord {
  /** Missing until somebody was hired under the present terms. */
  version?: 2;
  managerId?: string;
  /** Dollars for four weeks. */
  salary: number;
  /** Hired under older terms: nothing is done and nothing charged until the player has agreed to the new ones. */
  needsContract: boolean;
  /** No work is done. */
  paused: boolean;
  /** From 0 to 100. */
  morale: number;
  /** The first one is paid on signing. */
  monthsPaid: number;
  nextPayWeek: number;
  /** The week that the manager has already had. */
  lastWeek: number | null;
  nextRaiseReview: number;
  raise: { amount: number; dueWeek: number } | null;
  lastBillAttempt: number | null;
  /** The due week of the last salary that could not be paid: it costs morale once. */
  lastMissedPeriod: number | null;
  tasks: ManagerTask[];
  /** Newest first. */
  activity: { week: number; text: string }[];
  modes: Record<ManagerCategory, ManagerMode>;
  /** The release that the player wants to be worked on. */
  target?: string;
  goal: ManagerGoal;
  results: Record<'tasks' | 'hype' | 'demand' | 'posts' | 'submissions' | 'reviews', number>;
  lastSocialPlanWeek: number | null;
  socialPlans: number;
  /** The terms of a label that were reviewed last. */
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
