import type { Lists } from './list';
import type { LabelCampaign } from './song-promotion';

export type FormatId = 'single' | 'ep' | 'mixtape' | 'album';

/** Somebody who runs a department of the label, or would like to. */
export interface LabelStaff {
  id: string;
  name: string;
  dept: string;
  /** In years. */
  exp: number;
  /** From 5 to 99. */
  skill: number;
  /** Dollars a week. */
  salary: number;
  /** From 0 to 100. */
  loyalty: number;
  trait: string;
  traitName: string;
  traitDesc: string;
  /** How much skill they gain in a good week. */
  growth: number;
}

export interface DepartmentSlot {
  hired: LabelStaff | null;
  /** From the last search, the most skilled first. */
  candidates: LabelStaff[];
  scoutedWeek: number;
}

/** An artist signed to the player's own label. */
export interface RosterArtist {
  name: string;
  img: string;
  genre: string;
  /** From 10 to 99. */
  talent: number;
  /** The artist's share of what their records earn, in percent. */
  split: number;
  /** Paid at the signing, and how much of it their share has paid back. */
  advance: number;
  recouped: number;
  weeklyStreams: number;
  /** The part of the streams that they brought with them. It fades within a year. */
  legacyStreams: number;
  totalStreams: number;
  monthlyStreams: number;
  /** Monthly listeners. */
  monthly: number;
  /** Weeks in a row without any release. */
  idleWeeks: number;
  /** From 0 to 100. */
  mood: number;
  signedWeek: number;
  releaseCount: number;
  lastReleaseWeek?: number;
  bio: string;
  contractYears: number;
  contractEndWeek: number;
  renewals: number;
  /** How fast they work, from 0 to 100, and how much they polish. */
  workEthic: number;
  perfectionism: number;
  /** Known of artists whom the staff have signed. */
  buzz?: number;
  interest?: number;
}

/** A record that an artist of the label is working on. */
export interface LabelProject {
  id: string;
  artistName: string;
  artistImg: string;
  format: FormatId;
  formatName: string;
  icon: string;
  title: string;
  tracks: number;
  stage: 'writing' | 'recording' | 'mixing' | 'ready';
  /** Points of work that are done, of those in `work`. */
  progress: number;
  work: number;
  cover: string;
  /** Known once it is ready. */
  quality?: number;
}

export interface LabelTrack {
  title: string;
  streams: number;
}

/** A record that the label has released. It keeps its masters, whoever leaves. */
export interface LabelRelease {
  id: string;
  title: string;
  artistName: string;
  artistImg: string;
  format: FormatId;
  formatName: string;
  icon: string;
  tracks: number;
  quality: number;
  cover: string;
  week: number;
  /** The streams of its first week, which all later weeks follow. */
  debutStreams: number;
  weeklyStreams: number;
  totalStreams: number;
  /** What the artist gets of it, in percent. */
  artistSplit: number;
  trackList: LabelTrack[];
  /** The staff released it. */
  autonomous?: boolean;
}

/** An artist whom the head of A&R has found. */
export interface ShortlistProspect {
  name: string;
  talent: number;
  buzz: number;
  genre: string;
  img: string;
  advance: number;
  split: number;
  years: number;
  /** The chance in percent that they sign. */
  interest: number;
}

/** Something on the label's desk that the player has to decide. */
export interface LabelDecision {
  id: string;
  kind: 'shortlist' | 'expiry' | 'raise' | 'poach' | 'heat' | 'budget';
  icon: string;
  color: string;
  title: string;
  blurb: string;
  body: string;
  artist?: string;
  optA?: string;
  optB?: string;
  /** What the answers cost, and their odds in percent. */
  fee?: number;
  feeB?: number;
  odds?: number;
  oddsB?: number;
  years?: number;
  scout?: string;
  list: ShortlistProspect[];
  scoutedWeek?: number;
}

/** One week of the label in its books. */
export interface LabelHistoryEntry {
  week: number;
  rev: number;
  costs: number;
  net: number;
}

export interface LabelFeedEntry {
  icon: string;
  color: string;
  title: string;
  body: string;
  week: number;
}

export interface AudiencePoint {
  week: number;
  listeners: number;
  streams: number;
}

export interface RecentActivity {
  type: 'release';
  id: string;
  title?: string;
  artistName?: string;
  week?: number;
}

/** What the staff may do without asking. */
export interface LabelAutomation {
  master: boolean;
  autoScout: boolean;
  autoSign: boolean;
  autoRelease: boolean;
  autoApprove: boolean;
  autoMarketing: boolean;
  autoPlaylist: boolean;
  autoContracts: boolean;
}

/** What the label does for the player's own music. */
export interface PlayerServices {
  level: string;
  platforms: Record<string, boolean>;
  playlistPitch: boolean;
  radioPush: boolean;
  socialRollout: boolean;
  history: CampaignRecord[];
  lifetimeSpend: number;
}

export interface CampaignRecord extends Pick<LabelCampaign, 'id' | 'level' | 'platforms'> {
  week: number;
  title: string;
  cost: number;
  tracks: number;
  manual: boolean;
}

/** The label the player founded. */
export interface OwnedLabel {
  name: string;
  genre: string;
  vibe: string;
  theme: string;
  logoImage: string | null;
  iconFa: string;
  /** The accent in force. `accentHex` is one that the player chose. */
  colorHex: string;
  accentHex?: string;
  cardFinish?: string;
  tagline?: string;
  /** Dollars, apart from the player's cash. Below 0 after bad weeks. */
  bank: number;
  /** From 0 to 100, like `heat`: how much is known of it while the player is signed elsewhere. */
  reputation: number;
  heat: number;
  lifetimeRev: number;
  taxPaid: number;
  xp: number;
  pointsSpent: number;
  /** The player's own music counts on the label's pages. */
  showOwnMusic: boolean;
  foundedWeek: number;
  roster: RosterArtist[];
  releases: LabelRelease[];
  projects: LabelProject[];
  history: LabelHistoryEntry[];
  inbox: LabelDecision[];
  feed: LabelFeedEntry[];
  recent: RecentActivity[];
  audienceHistory: AudiencePoint[];
  /** By the key of the department or upgrade. */
  depts: { [key: string]: DepartmentSlot };
  upgrades: { [key: string]: number };
  automation: LabelAutomation;
  playerServices: PlayerServices;
  migratedStaff: boolean;
  schema: number;
  /** What the player last answered to the finance department's plan. */
  budgetApproved?: boolean;
  _blockedNoted?: number;
  _lastScoutRefreshWeek?: number;
}

export const ownLabelDefaults = (): OwnedLabel => ({
  name: 'My label',
  genre: 'Hip-Hop',
  vibe: 'underground',
  theme: 'violet',
  logoImage: null,
  iconFa: 'fa-crown',
  colorHex: '#a78bfa',
  bank: 0,
  reputation: 10,
  heat: 0,
  lifetimeRev: 0,
  taxPaid: 0,
  xp: 0,
  pointsSpent: 0,
  showOwnMusic: true,
  foundedWeek: 1,
  roster: [],
  releases: [],
  projects: [],
  history: [],
  inbox: [],
  feed: [],
  recent: [],
  audienceHistory: [],
  depts: {},
  upgrades: {},
  automation: {
    master: true,
    autoScout: true,
    autoSign: false,
    autoRelease: true,
    autoApprove: true,
    autoMarketing: true,
    autoPlaylist: true,
    autoContracts: false,
  },
  playerServices: {
    level: 'standard',
    platforms: {},
    playlistPitch: true,
    radioPush: true,
    socialRollout: true,
    history: [],
    lifetimeSpend: 0,
  },
  migratedStaff: true,
  schema: 0,
});

const work = {
  id: '',
  title: 'Untitled',
  artistName: '',
  artistImg: '',
  format: 'single',
  formatName: 'Single',
  icon: 'fa-play',
  tracks: 1,
  cover: '',
} as const;

/** What can't be said of a stored artist here, such as the streams they came with, `lblEnsure` works out. */
export const ownLabelLists: Lists<{ ownedLabel: OwnedLabel | null }> = {
  'ownedLabel.roster': {
    least: { name: '', img: '', genre: 'Pop', talent: 50, split: 20, advance: 0, recouped: 0, mood: 70 },
  },
  'ownedLabel.releases': {
    least: { ...work, quality: 50, week: 1, weeklyStreams: 0, trackList: [] },
    lists: { trackList: { least: { title: 'Untitled', streams: 0 } } },
  },
  'ownedLabel.projects': { least: { ...work, stage: 'writing' } },
  'ownedLabel.history': {
    least: { week: 1, rev: 0, costs: 0, net: 0 },
    signed: ['net'],
    oldestFirst: true,
    most: 52,
  },
  'ownedLabel.inbox': {
    least: {
      id: '',
      kind: 'budget',
      icon: 'fa-envelope',
      color: '#94a3b8',
      title: '',
      blurb: '',
      body: '',
      list: [],
    },
    lists: {
      list: {
        least: {
          name: '',
          talent: 50,
          buzz: 0,
          genre: 'Pop',
          img: '',
          advance: 0,
          split: 20,
          years: 3,
          interest: 50,
        },
      },
    },
    oldestFirst: true,
    most: 6,
  },
  'ownedLabel.feed': {
    least: { icon: 'fa-rss', color: '#94a3b8', title: '', body: '', week: 1 },
    oldestFirst: true,
    most: 40,
  },
  'ownedLabel.recent': { least: { type: 'release', id: '' }, most: 8 },
  'ownedLabel.audienceHistory': {
    least: { week: 1, listeners: 0, streams: 0 },
    oldestFirst: true,
    most: 52,
  },
  'ownedLabel.playerServices.history': {
    least: {
      id: '',
      week: 1,
      title: '',
      level: 'standard',
      cost: 0,
      tracks: 1,
      platforms: [],
      manual: false,
    },
    lists: { platforms: 'texts' },
    most: 40,
  },
};
