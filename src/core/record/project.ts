import { nextId } from '../ids';
import type { InnerLists } from './list';
import {
  type Certified,
  type ChartStanding,
  type LabelCredit,
  type ReleaseApproval,
  type ReleaseFields,
  type ReleaseStatus,
  releaseDefaults,
  releaseLists,
} from './release';
import { type CatalogueSource, type CollabEntry, type Collaborator, sourceTracks } from './song-credits';
import type { LabelCampaign } from './song-promotion';

/**
 * An album-sized release: album, EP, mixtape, deluxe edition, reissue or compilation. Use `makeProject` to create one.
 * Its songs are in the career's song list, and name it in their `project`.
 */
export interface Project
  extends ProductionPlan,
    Edition,
    LabelAlbum,
    MadeAtOnce,
    Rollout,
    ReleaseFields,
    ReleaseApproval,
    LabelCredit,
    ChartStanding,
    Certified {
  id: number;
  title: string;
  /** "Studio Album", "EP", "Mixtape", "Deluxe Album" and so on. It decides how many tracks the project can have. */
  type: string;
  coverArt: string | null;
  status: ReleaseStatus;
  /** Song ids in track order. */
  songs: number[];
  genre: string;
  subGenre?: string;
  explicit?: boolean;
  leadSingleId?: number | null;
  createdWeek?: number;
  /** How far production is, as text for the album screens. */
  albumStatus: string;
  /** Details for the page of the album. */
  albumMeta: AlbumMeta;
  singlesStrategy: { lead: number | null; second: number | null; third: number | null; promos: number[] };
  /** Streams of its tracks in the first counted week. */
  firstWeekStreams: number;
  projectedFirstWeekStreams?: number;
  /** Streams of its tracks when it was four weeks old; 0 until then. */
  firstFourWeekStreams: number;
  chartPeak?: number;
  /** The album leaked before its release. */
  leaked?: boolean;
  /** Every certification so far. */
  certifications: string[];
}

export interface AlbumMeta {
  genre?: string;
  albumType?: string;
  description?: string;
  mood?: string;
  era?: string;
  concept?: string;
  budget?: number;
  label?: string;
  billedTo?: string;
  /** The album in the outside music catalogue that it was imported from. */
  autoMusicSource?: CatalogueSource;
}

/** What the player chose and paid for when putting the album together. Later editions of an album lack most of it. */
export interface ProductionPlan {
  creationCost?: number;
  recordingBudget?: number;
  /** Another copy of the recording budget, which the launch reads. */
  budget?: number;
  /** Dollars spent on promotion so far. */
  marketing: number;
  /** The part of `marketing` that was paid when the album was created. */
  marketingCost?: number;
  marketingBoost?: number;

  /** "label", "own-label" or the id of a distributor. */
  distributor?: string;
  distributorName?: string;
  distributorInfluence?: number;
  distributorBoost?: number;
  distribution?: 'digital' | 'physical' | 'exclusive';
  distributionName?: string;
  distributionReachMultiplier?: number;
  revenueMultiplier?: number;

  /** A text until the player has planned the release; then the plan. */
  releaseStrategy?: 'standard' | 'surprise' | 'long' | ReleasePlan;
  rolloutName?: string;
  rolloutWeeks?: number;
  rolloutBoost?: number;
  rolloutBuzzBoost?: number;

  performanceProfile?: StrengthProfile;
  albumStrength?: number;
  averageQuality?: number;
  genreCohesion?: number;
  /** The label it comes out on: the player's own, or the one that has signed them. */
  labelId?: 'own' | 'signed' | null;
}

/** How strong the album was when it was put together. All values are from 0 to 100. */
export interface StrengthProfile {
  strength: number;
  averageQuality: number;
  /** How well the songs fit the album's genre. */
  cohesion: number;
  leadSingle: number;
  featureStrength: number;
  trackBalance: number;
  /** Up to 10. */
  budgetBoost: number;
}

/** Marks of albums that reuse older songs. */
export interface Edition {
  /** The songs also stay on the releases they came from. */
  isCompilation?: boolean;
  isDeluxe?: boolean;
  isReissue?: boolean;
  /** Recorded on a tour. The fields below name the tour and its fullest show. */
  isLiveAlbum?: boolean;
  sourceTourId?: string;
  sourceTourName?: string;
  recordingCity?: string;
  /** For an extended edition: the original album, and the songs that it had at the time. */
  parentId?: number;
  originalSongIds?: number[];
  /** The vinyl editions of this album, what they earned, and the copies of their first week. */
  vinylEditionIds?: number[];
  vinylRevenue?: number;
  physicalFirstSalesWeek?: number;
  physicalDebutSales?: number;
  /** This release gathers songs that were only on the records of that album. */
  vinylDigitalParentId?: number;
  vinylDigitalStrategy?: 'deluxe' | 'ep' | 'anniversary';
  /** A re-release with all its tracks, remastered or for an anniversary. */
  isRemaster?: boolean;
  remasterParentId?: number;
  isAnniversary?: boolean;
  anniversaryParentId?: number;
}

/** Albums made with other artists: label mates, or the whole roster of a label. */
export interface LabelAlbum {
  /** Artists who were hired for the whole album. */
  jointArtists?: string[];
  /** The album is by the label. Each track is credited to its own artist. */
  isLabelAlbum?: boolean;
  billedTo?: string;
  /** The percentage of tracks with the player on them. */
  yourShare?: number;
  labelTracks: RosterTrack[];
  contributors: string[];
  jointAlbum?: boolean;
  /** Made with artists of the label that the player was signed to. */
  labelCollab?: boolean;
  collabArtist?: Collaborator | null;
  participatingArtists: string[];
  artistCredit?: string;
  /** The answers of the label mates on this album, by name, and the week from which each answer is given. */
  mateApprovals?: Record<string, MateAnswer>;
  /** An estimate from when it was recorded. The real quality is that of its tracks. */
  quality?: number;
  /** The agreed share of the income that goes to the player. Each song has its own copy. */
  royaltySplit?: number;
  /** Another copy of `songs`. */
  mogulTrackIds?: number[];
  /** The batch in which the album was made together with its songs. */
  mogulBatchId?: string;
}

/** An album that was planned in the command center, together with its songs. */
export interface MadeAtOnce {
  mogulCreated?: boolean;
  mogulBatchId?: string;
  /** Everybody who worked on one of its tracks, and the guests who are on all of them. */
  producerCredits?: string[];
  writerCredits?: string[];
  composerCredits?: string[];
  mixerCredits?: string[];
  collaborators?: string[];
  featureArtists?: string[];
  collabs?: CollabEntry[];
}

export interface MateAnswer {
  status: 'pending' | 'approved' | 'rejected';
  approvalWeek?: number;
}

/** Another artist's track on a label album. It is stored only here, not in the career's song list. */
export interface RosterTrack {
  title: string;
  artist: string;
  quality: number;
  img: string;
  /** "joint" if the player is on it too. */
  kind: 'theirs' | 'joint';
  /** The position among the tracks of the roster, from 0. */
  order: number;
  streams: number;
  weeklyStreams: number;
  earnings?: number;
}

export interface ReleasePlan {
  scheduleType: 'now' | 'schedule' | 'none';
  weeksOut: number;
}

/** The plan for the release, and how far it has come. */
export interface Rollout {
  releaseSettings: ReleasePlan;
  /** How many weeks ahead the release was scheduled. */
  timerTotalWeeks?: number | null;
  /** The player has been told that the scheduled release is held back. */
  _timerWarned?: boolean;
  promoSettings: PromoSettings;
  /** The pre-save campaign is running. */
  presaveEnabled?: boolean;
  presaveCount: number;
  presaveStartWeek?: number | null;
  /** The pre-saves have been turned into sales and buzz. This happens only once. */
  presaveConverted?: boolean;
  promoHype: number;
  /** The project's hype in dollars of promotion. Raise it through `raiseHype`, as for a song. */
  promotionBudget: number;
  /** As for a song. */
  _mogulPromoCaptureDepth?: number;
  _mogulPromotionFloor?: number;
  /** Demand from the social apps. At the release, the tracks share it. */
  albumSocialDemand: number;
  /** Demand that promotion blueprints have added. */
  preReleaseDemand?: number;
  /** Streams gained by paid campaigns. */
  mogulCampaignStreams?: number;
  /** The promotion blueprint that was applied last. */
  mogulBlueprintId?: string;
  _launchMomentumApplied?: boolean;

  /** How often each promotion was used. */
  albumAnnouncementCount?: number;
  teaseTracklistCount?: number;
  pressRunCount?: number;
  albumTeaserCount?: number;
  movieCreated?: boolean;
  listeningPartyHosted?: boolean;

  /** The song that leads the campaign after the release, and the week in which the player chose it. */
  focusTrackId?: number | null;
  focusTrackSetWeek?: number;
  /** Every song chosen so far, the first one first. */
  focusTrackHistory?: { songId: number; title: string; week: number }[];
  /** The streams that all of them gained by it. */
  focusCampaignStreams?: number;
  _lastFocusProcessedWeek?: number;

  /** Dollars that the player's own label has spent. */
  preReleaseMarketing?: number;
  preReleaseFundedBy?: string;
  labelCampaign?: LabelCampaign;
  _ownedLabelAutoMarketed?: boolean;
}

/** The steps of the rollout that were done. Each pays off at the release. */
export interface PromoSettings {
  campaign: 'Low' | 'Medium' | 'Major';
  presaves: boolean;
  teaser: boolean;
  musicVideo: boolean;
  press: boolean;
  shortForm: boolean;
  fanEngagement: boolean;
}

export const projectLists: InnerLists<Project> = {
  ...releaseLists,
  songs: 'complete',
  originalSongIds: 'songIds',
  mogulTrackIds: 'songIds',
  vinylEditionIds: 'ids',
  'singlesStrategy.promos': 'songIds',
  'labelCampaign.platforms': 'texts',
  'albumMeta.autoMusicSource.coverAlternates': 'texts',
  'albumMeta.autoMusicSource.tracks': sourceTracks,
  certifications: 'texts',
  jointArtists: 'texts',
  contributors: 'texts',
  participatingArtists: 'texts',
  labelTracks: { least: { title: '', artist: '', quality: 50, streams: 0, weeklyStreams: 0 } },
  producerCredits: 'texts',
  writerCredits: 'texts',
  composerCredits: 'texts',
  mixerCredits: 'texts',
  collaborators: 'texts',
  featureArtists: 'texts',
  collabs: 'complete',
  focusTrackHistory: { least: { title: '', week: 0 } },
};

/** The fields that `makeProject` can't guess. */
type NewProject = Pick<Project, 'title' | 'type' | 'genre' | 'coverArt'> & Partial<Project>;

/** Creates an unreleased project, unless the fields say otherwise. The caller has to add it to the career. */
export const makeProject = (fields: NewProject): Project => ({
  id: nextId(),
  ...projectDefaults(fields),
  ...fields,
});

/** The defaults for the fields that a stored project lacks. */
export const projectDefaults = ({ status = 'unreleased' }: Partial<Project>) => ({
  status,
  albumStatus: status === 'released' ? 'Released' : 'Recording',
  songs: [],
  albumMeta: {},
  singlesStrategy: { lead: null, second: null, third: null, promos: [] },
  ...releaseDefaults(),
  firstWeekStreams: 0,
  firstFourWeekStreams: 0,
  certifications: [],
  marketing: 0,
  labelTracks: [],
  contributors: [],
  participatingArtists: [],
  releaseSettings: { scheduleType: 'now' as const, weeksOut: 4 },
  promoSettings: {
    campaign: 'Low' as const,
    presaves: false,
    teaser: false,
    musicVideo: false,
    press: false,
    shortForm: false,
    fanEngagement: false,
  },
  presaveCount: 0,
  promoHype: 0,
  promotionBudget: 0,
  albumSocialDemand: 0,
});
