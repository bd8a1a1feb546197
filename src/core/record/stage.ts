/** The tour record with its shows and ticket ledger. */
export interface Tour {
  active: boolean;
  type: string | null;
  name: string;
  week: number;
  totalWeeks: number;
  earnings: number;
  fansGained: number;
  cities: unknown[];
  setlist: unknown[];
  [field: string]: unknown;
}

export interface Nomination {
  status?: string;
  [field: string]: unknown;
}

export interface AwardWin {
  [field: string]: unknown;
}

/** Promotion, awards and the stage. */
export interface StageFields {
  radio: { contacts: unknown[]; submissions: unknown[] };
  interviews: { requests: unknown[]; scheduled: unknown[]; archive: unknown[] };
  snippetCampaigns: Record<string, unknown>[];
  danceChallenges: Record<string, unknown>[];
  albumAnnouncements: Record<string, unknown>[];
  activeNominations: Nomination[];
  myAwards: AwardWin[];
  nominationsCount: number;
  awardSeason: Record<string, unknown>;
  tour: Tour;
  tourHistory: Record<string, unknown>[];
  /** Social events attended or hosted and concerts played, newest first. */
  pastEvents: Record<string, unknown>[];
}

export const stageDefaults = (): StageFields => ({
  radio: { contacts: [], submissions: [] },
  interviews: { requests: [], scheduled: [], archive: [] },
  snippetCampaigns: [],
  danceChallenges: [],
  albumAnnouncements: [],
  activeNominations: [],
  myAwards: [],
  nominationsCount: 0,
  awardSeason: {},
  tour: {
    active: false,
    type: null,
    name: '',
    week: 0,
    totalWeeks: 0,
    earnings: 0,
    fansGained: 0,
    cities: [],
    setlist: [],
  },
  tourHistory: [],
  pastEvents: [],
});
