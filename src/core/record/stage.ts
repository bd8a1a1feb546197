import { emptyLists, type Lists } from './list';
import { noTourMilestones, pastTours, type TourHistoryEntry, type TourMilestones } from './past-tour';
import { type Tour, type TourRest, tourLists } from './tour';

/** The player's entry for one category of an award season. */
export interface Nomination {
  key: string;
  awardId: string;
  catId: string;
  catName: string;
  year: number;
  status: 'pending' | 'nominated' | 'rejected';
  submitted: boolean;
  isPlayer: boolean;
  title: string;
  quality: number;
  img: string | null;
  workId: number | string | null;
  workType: AwardedWork;
  /** The entry was made automatically, not by the player. */
  auto?: boolean;
  campaignStrength?: number;
  campaignBoost?: number;
}

export type AwardedWork = 'song' | 'project' | 'video' | 'artist';

export interface AwardWin {
  /** The id of the award show. */
  id: string;
  uniqueId: number;
  year: number;
  /** The name of the category. */
  category: string;
  title: string;
  img: string | null;
  workId?: number | string | null;
  workType?: AwardedWork | null;
}

/** How the player's entry in one category of a season ended. */
export interface AwardHistoryEntry {
  uid: number;
  year: number;
  showId: string;
  category: string;
  title: string;
  result: 'won' | 'nominated';
  img: string;
}

/** A nominee, and the work that was nominated. */
export interface SeasonNominee {
  artist: string;
  /** The same as `artist`, once the show is over. */
  name?: string;
  title: string;
  img: string;
  isPlayer: boolean;
  winner: boolean;
  /** Decides who wins. Removed after the show. */
  score?: number;
}

/** The nominees of one season of a show, by category id. */
export type AwardSeasonResult = Record<string, SeasonNominee[]>;

/** The player's history with the radio stations. All fields go by station. */
export interface RadioState {
  contacts: unknown[];
  submissions: unknown[];
  /** How much the host likes the player, up to 100. */
  djs: Record<string, number>;
  /** The week in which the player last sent them a song. */
  lastSubmission: Record<string, number>;
  /** The week of the player's last interview there. */
  interviews: Record<string, number>;
}

/** A social event that the player attended or hosted, or a concert. */
export interface PastEvent {
  type?: 'concert';
  name: string;
  /** "Week 12". */
  date: string;
  year: number;
  outcome: string;
  buzz: number;
  fans: number;

  /** For concerts only: visitors, seats, how full it was in percent, and dollars. */
  attendance?: number;
  capacity?: number;
  fillRate?: number;
  earnings?: number;
}

/** Radio, awards and live shows. */
export interface StageFields {
  radio: RadioState;
  activeNominations: Nomination[];
  myAwards: AwardWin[];
  /** Newest first. */
  awardHistory: AwardHistoryEntry[];
  nominationsCount: number;
  /** By show and year: "grammy_2031". */
  awardSeason: Record<string, AwardSeasonResult>;
  /** Which steps of each award season are done. The keys are "<show>_<year>_open", "_auto" and "_noms". */
  awardSeasonFlags: Record<string, true>;
  tour: Tour | TourRest;
  /** Newest first. */
  tourHistory: TourHistoryEntry[];
  tourMilestones: TourMilestones;
  /** How good people expect the player's shows to be, from 0 to 100. */
  liveReputation: number;
  /** Newest first. */
  pastEvents: PastEvent[];
}

export const stageLists: Lists<StageFields> = {
  activeNominations: { least: { key: '', catName: '', year: 0, title: '', quality: 0 } },
  myAwards: { least: { id: '', year: 0, category: '', title: '' } },
  awardHistory: { least: { year: 0, showId: '', category: '', title: '', result: 'nominated', img: '' } },
  ...tourLists,
  tourHistory: pastTours,
  'tourMilestones.unlocked': { holds: 'texts' },
  pastEvents: {
    least: { name: '', date: '', year: 0, outcome: '', buzz: 0, fans: 0 },
    signed: ['buzz', 'fans'],
    stored: 400,
  },
};

export const stageDefaults = (): StageFields => ({
  ...emptyLists(stageLists),
  radio: { contacts: [], submissions: [], djs: {}, lastSubmission: {}, interviews: {} },
  nominationsCount: 0,
  awardSeason: {},
  awardSeasonFlags: {},
  tour: { active: false, cooldown: 0, log: [] },
  tourMilestones: noTourMilestones(),
  liveReputation: 0,
});
