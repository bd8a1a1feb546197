import type { AlbumAnnouncement, DanceChallenge, SnippetCampaign } from './campaigns';
import { emptyLists, type Lists, type Records } from './list';
import { type ManagerRecord, managerDefaults } from './manager';
import { noTourMilestones, pastTours, type TourHistoryEntry, type TourMilestones } from './past-tour';
import { type Tour, type TourRest, type TourSetlist, tourLists } from './tour';

/** The player's entry in one category of one award season. */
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
  /** Entered without the player. */
  auto?: boolean;
  campaignStrength?: number;
  campaignBoost?: number;
}

export type AwardedWork = 'song' | 'project' | 'video' | 'artist';

export interface AwardWin {
  /** The show's id. */
  id: string;
  uniqueId: number;
  year: number;
  /** The category's name. */
  category: string;
  title: string;
  img: string | null;
  workId?: number | string | null;
  workType?: AwardedWork | null;
}

/** What became of the player's work in one category of one season. */
export interface AwardHistoryEntry {
  uid: number;
  year: number;
  showId: string;
  category: string;
  title: string;
  result: 'won' | 'nominated';
  img: string;
}

/** Who was up for an award, and what for. */
export interface SeasonNominee {
  artist: string;
  name?: string;
  title: string;
  img: string;
  isPlayer: boolean;
  winner: boolean;
  /** Only until the night is over. */
  score?: number;
}

/** The nominees of one season of a show, by category id. */
export type AwardSeasonResult = Record<string, SeasonNominee[]>;

export interface InterviewOutlet {
  id: string | number;
  name: string;
  type: string;
  size: 'Small' | 'Medium' | 'Large' | 'Viral';
  icon: string;
  color: string;
}

export interface InterviewRequest {
  id: number;
  outlet: InterviewOutlet;
  tone: 'Friendly' | 'Neutral' | 'Spicy';
  topics: string[];
}

export interface InterviewResult {
  outlet: InterviewOutlet;
  /** The day on the player's calendar, as text. */
  date: string;
  week: number;
  result: 'Positive' | 'Mixed' | 'Disaster';
  stats: { fans: number; buzz: number };
}

export interface Interviews {
  /** Newest first. */
  requests: InterviewRequest[];
  /** In the order in which they were accepted. */
  scheduled: InterviewRequest[];
  /** The player sits in it. */
  running?: InterviewRequest;
  /** Newest first. */
  archive: InterviewResult[];
}

/** What the radio stations remember of the player, by station. */
export interface RadioState {
  contacts: unknown[];
  submissions: unknown[];
  /** How well the host knows the player, up to 100. */
  djs: Record<string, number>;
  /** The week of the last pitch. */
  lastSubmission: Record<string, number>;
  /** The week in which the player was last on the air. */
  interviews: Record<string, number>;
}

/** A social event attended or hosted, or a concert played. */
export interface PastEvent {
  type?: 'concert';
  name: string;
  /** "Week 12". */
  date: string;
  year: number;
  outcome: string;
  buzz: number;
  fans: number;

  /** Of a concert: people, places, percent and dollars. */
  attendance?: number;
  capacity?: number;
  fillRate?: number;
  earnings?: number;
}

/** Promotion, awards and the stage. */
export interface StageFields {
  radio: RadioState;
  interviews: Interviews;
  /** Newest first, like the challenges. */
  snippetCampaigns: SnippetCampaign[];
  danceChallenges: DanceChallenge[];
  albumAnnouncements: AlbumAnnouncement[];
  management: ManagerRecord;
  activeNominations: Nomination[];
  myAwards: AwardWin[];
  /** Newest first. */
  awardHistory: AwardHistoryEntry[];
  nominationsCount: number;
  /** By show and year: "grammy_2031". */
  awardSeason: Record<string, AwardSeasonResult>;
  /** What of each season is done: "<show>_<year>_open", "_auto" and "_noms". */
  awardSeasonFlags: Record<string, true>;
  tour: Tour | TourRest;
  /** Newest first. */
  tourHistory: TourHistoryEntry[];
  tourSetlists: TourSetlist[];
  tourMilestones: TourMilestones;
  /** What people expect of a show, from 0 to 100. */
  liveReputation: number;
  /** Newest first. */
  pastEvents: PastEvent[];
  /** The weeks of concerts that were played to the end, as far as people remember them. */
  concertLog: number[];
  /** The nights that the next review of a week tells of. */
  stageNights: { place: string; news: string }[];
  /** Festivals and local gigs that were played. Concerts and tours count their own evenings. */
  otherGigs?: number;
  /** In which the player last went on a stage of their own. */
  lastConcertWeek: number | null;
}

const outlet: InterviewOutlet = { id: '', name: '', type: '', size: 'Small', icon: '', color: '' };
const request: Records<InterviewRequest> = {
  least: { outlet, tone: 'Neutral', topics: [] },
  lists: { topics: 'texts' },
};

const noViews = () => ({ cliptok: 0, instapic: 0, chirp: 0 });
const campaign = {
  songTitle: '',
  week: 0,
  score: 5,
  totalViews: 0,
  weeksRemaining: 0,
  platforms: noViews(),
};
/** What only posts show, which keep a copy of it. */
const POSTER = { from: ['cover', 'image', 'poster'], to: [], keyOf: () => null };

export const stageLists: Lists<StageFields> = {
  'interviews.requests': request,
  'interviews.scheduled': request,
  'interviews.running.topics': { holds: 'texts' },
  'interviews.archive': {
    least: { outlet, date: '', week: 0, result: 'Mixed', stats: { fans: 0, buzz: 0 } },
    signed: ['fans', 'buzz'],
  },
  snippetCampaigns: {
    least: { ...campaign, preSaves: 0, hypeGain: 0 },
    stored: 120,
    pictures: [POSTER],
    aboutSong: true,
  },
  danceChallenges: {
    least: { ...campaign, hashtag: '#Challenge', uses: 0, peakUses: 0, momentum: 0.5 },
    aboutSong: true,
  },
  albumAnnouncements: {
    least: { projectTitle: '', week: 0, caption: '', trackTitles: [], totalViews: 0, preSaves: 0, score: 8 },
    lists: { trackTitles: 'texts' },
    stored: 80,
    pictures: [POSTER],
  },
  'management.tasks': { least: { key: '', label: '', status: 'expired', week: 0 } },
  'management.activity': { least: { week: 0, text: '' } },
  activeNominations: { least: { key: '', catName: '', year: 0, title: '', quality: 0 } },
  myAwards: { least: { id: '', year: 0, category: '', title: '' } },
  awardHistory: { least: { year: 0, showId: '', category: '', title: '', result: 'nominated', img: '' } },
  ...tourLists,
  tourHistory: pastTours,
  tourSetlists: { least: { name: '', ids: [] }, lists: { ids: 'songIds' } },
  'tourMilestones.unlocked': { holds: 'texts' },
  pastEvents: {
    least: { name: '', date: '', year: 0, outcome: '', buzz: 0, fans: 0 },
    signed: ['buzz', 'fans'],
    stored: 400,
  },
  concertLog: { holds: 'counts', oldestFirst: true },
  stageNights: { least: { place: '', news: '' }, oldestFirst: true },
};

export const stageDefaults = (): StageFields => ({
  ...emptyLists(stageLists),
  radio: { contacts: [], submissions: [], djs: {}, lastSubmission: {}, interviews: {} },
  interviews: { requests: [], scheduled: [], archive: [] },
  management: managerDefaults(),
  nominationsCount: 0,
  awardSeason: {},
  awardSeasonFlags: {},
  lastConcertWeek: null,
  tour: { active: false, cooldown: 0, log: [] },
  tourMilestones: noTourMilestones(),
  liveReputation: 0,
});
