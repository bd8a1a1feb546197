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
import { type CatalogueSource, type Collaborator, sourceTracks } from './song-credits';
import type { LabelCampaign } from './song-promotion';

/**
 * An album-sized release: album, EP, mixtape, deluxe edition, reissue, compilation. `makeProject` makes one. The songs
 * themselves stand in the career's song list and point back here by their `project`.
 */
export interface Project
  extends ProductionPlan,
    Edition,
    LabelAlbum,
    Rollout,
    ReleaseFields,
    ReleaseApproval,
    LabelCredit,
    ChartStanding,
    Certified {
  id: number;
  title: string;
  /** "Studio Album", "EP", "Mixtape", "Deluxe Album" and so on; decides how many tracks it takes. */
  type: string;
  coverArt: string | null;
  status: ReleaseStatus;
  /** The track order, by song id. */
  songs: number[];
  genre: string;
  subGenre?: string;
  explicit?: boolean;
  leadSingleId?: number | null;
  createdWeek?: number;
  /** The state of production that the album screens show. */
  albumStatus: string;
  /** What the album's own page says about it. */
  albumMeta: AlbumMeta;
  singlesStrategy: { lead: number | null; second: number | null; third: number | null; promos: number[] };
  /** Streams of its tracks in the first counted week. */
  firstWeekStreams: number;
  projectedFirstWeekStreams?: number;
  /** Streams of its tracks when it was four weeks old; 0 until then. */
  firstFourWeekStreams: number;
  chartPeak?: number;
  /** It got out before its time. */
  leaked?: boolean;
  /** Every certification it has reached. */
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
  /** The entry of the outside catalogue that it was made from. */
  autoMusicSource?: CatalogueSource;
}

/** What was chosen and paid when the album was put together. Editions of an earlier album lack most of it. */
export interface ProductionPlan {
  creationCost?: number;
  recordingBudget?: number;
  /** The recording budget again, as the launch reads it. */
  budget?: number;
  /** What was spent on promotion; it grows with every further action. */
  marketing: number;
  /** What of that was paid at creation. */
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

  /** Text until a release date was chosen, then what was chosen. */
  releaseStrategy?: 'standard' | 'surprise' | 'long' | ReleasePlan;
  rolloutName?: string;
  rolloutWeeks?: number;
  rolloutBoost?: number;
  rolloutBuzzBoost?: number;

  performanceProfile?: StrengthProfile;
  albumStrength?: number;
  averageQuality?: number;
  genreCohesion?: number;
  /** Which of the player's labels it comes out on. */
  labelId?: 'own' | 'signed' | null;
}

/** How strong the album was when it was put together; everything from 0 to 100. */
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

/** Albums that build on what is out already. */
export interface Edition {
  /** Its songs stay on the releases they came from. */
  isCompilation?: boolean;
  isDeluxe?: boolean;
  isReissue?: boolean;
  /** Recorded on a tour, and where it was fullest. */
  isLiveAlbum?: boolean;
  sourceTourId?: string;
  sourceTourName?: string;
  recordingCity?: string;
  /** The album that it extends, and the songs that album had then. */
  parentId?: number;
  originalSongIds?: number[];
  /** It came out once more, with all its tracks: remastered, or for an anniversary. */
  isRemaster?: boolean;
  remasterParentId?: number;
  isAnniversary?: boolean;
  anniversaryParentId?: number;
}

/** Albums made with others: label mates, or the whole roster of a label. */
export interface LabelAlbum {
  /** Artists who were hired for the whole album. */
  jointArtists?: string[];
  /** It belongs to the label; each track stays credited to its artist. */
  isLabelAlbum?: boolean;
  billedTo?: string;
  /** Percent of the tracks that the player is on. */
  yourShare?: number;
  labelTracks: RosterTrack[];
  contributors: string[];
  jointAlbum?: boolean;
  /** Made with artists of the label that had signed the player. */
  labelCollab?: boolean;
  collabArtist?: Collaborator | null;
  participatingArtists: string[];
  artistCredit?: string;
  /** By artist: the answer of each one who is on it, and the week from which they give it. */
  mateApprovals?: Record<string, MateAnswer>;
  /** How good it was said to be when it was recorded. Its tracks say how good it is. */
  quality?: number;
  /** The part of its money that is the player's, as it was agreed. Each song carries its own. */
  royaltySplit?: number;
  /** A second copy of its track list. */
  mogulTrackIds?: number[];
}

export interface MateAnswer {
  status: 'pending' | 'approved' | 'rejected';
  approvalWeek?: number;
}

/** Another artist's track on a label album. It lives here only and is no song of the career. */
export interface RosterTrack {
  title: string;
  artist: string;
  quality: number;
  img: string;
  /** "joint" when the player is on it too. */
  kind: 'theirs' | 'joint';
  /** Its place among the roster's tracks, from 0. */
  order: number;
  streams: number;
  weeklyStreams: number;
}

export interface ReleasePlan {
  scheduleType: 'now' | 'schedule' | 'none';
  weeksOut: number;
}

/** The way to the release. */
export interface Rollout {
  releaseSettings: ReleasePlan;
  /** How many weeks ahead the drop was planned. */
  timerTotalWeeks?: number | null;
  /** The player knows that the planned drop is held back. */
  _timerWarned?: boolean;
  promoSettings: PromoSettings;
  /** The pre-save campaign runs. */
  presaveEnabled?: boolean;
  presaveCount: number;
  presaveStartWeek?: number | null;
  /** Pre-saves have been turned into sales and buzz, once. */
  presaveConverted?: boolean;
  promoHype: number;
  /** All of its hype again. It grows through `raiseHype`, like that of a song. */
  promotionBudget: number;
  /** Demand from the social apps, shared out over the tracks at release. */
  albumSocialDemand: number;
  _launchMomentumApplied?: boolean;
  /** What its plan has made of its first week. */
  launchLift?: number;

  /** How often each promotion was used. */
  albumAnnouncementCount?: number;
  teaseTracklistCount?: number;
  pressRunCount?: number;
  albumTeaserCount?: number;
  movieCreated?: boolean;
  listeningPartyHosted?: boolean;

  /** The song that leads its campaign once it is out, and the week in which it was chosen. */
  focusTrackId?: number | null;
  focusTrackSetWeek?: number;
  /** Every choice, the first one first. */
  focusTrackHistory?: { songId: number; title: string; week: number }[];
  /** The streams that this brought, in all. */
  focusCampaignStreams?: number;
  _lastFocusProcessedWeek?: number;

  /** What the player's own label has put in. */
  preReleaseMarketing?: number;
  preReleaseFundedBy?: string;
  labelCampaign?: LabelCampaign;
  _ownedLabelAutoMarketed?: boolean;
}

/** Which beats the rollout had; each pays off at the release. */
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
  'singlesStrategy.promos': 'songIds',
  'labelCampaign.platforms': 'texts',
  'albumMeta.autoMusicSource.coverAlternates': 'texts',
  'albumMeta.autoMusicSource.tracks': sourceTracks,
  certifications: 'texts',
  jointArtists: 'texts',
  contributors: 'texts',
  participatingArtists: 'texts',
  labelTracks: { least: { title: '', artist: '', quality: 50, streams: 0, weeklyStreams: 0 } },
  focusTrackHistory: { least: { title: '', week: 0 } },
};

/** What only the maker of a project can know. */
type NewProject = Pick<Project, 'title' | 'type' | 'genre' | 'coverArt'> & Partial<Project>;

/** A project that is still being made, unless the fields say otherwise. It still has to join the career. */
export const makeProject = (fields: NewProject): Project => ({
  id: nextId(),
  ...projectDefaults(fields),
  ...fields,
});

/** The same for what is known of a project that was stored before some of its fields existed. */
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
