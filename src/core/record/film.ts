import type { Records } from './list';
import { byId } from './list-pictures';

export type RoleType = 'cameo' | 'supporting' | 'lead' | 'voice' | 'musical';
export type Distribution = 'theatrical' | 'hybrid' | 'streaming';

/** What a production and the finished film have in common. */
interface Work {
  title: string;
  genre: string;
  /** The player's credit, such as "Supporting". */
  role: string;
  roleName?: string;
  /** The name of the character that the player plays. */
  character?: string;
  /** `cover` and `poster` are the same picture. */
  cover: string;
  poster: string;
  studio: string;
  director: string;
  /** In dollars. */
  budget: number;
  marketingBudget?: number;
  /** Guaranteed to the player, in dollars. */
  salary: number;
  billing: string;
  /** A successful film can get a sequel. */
  sequelOption: boolean;
  /** The film that this one continues, and the series that they belong to. */
  sequelOf?: string | null;
  franchiseId?: string | null;
  sequelNumber?: number;
  scriptQuality: number;
  isOwnProduction: boolean;
  soundtrackSongId?: string | number | null;
}

/** What the artist is filming, for a studio or as a producer. */
export interface FilmProduction extends Work {
  productionId: string;
  type: 'Film' | 'Series';
  roleType: RoleType;
  distribution: Distribution;
  directorQuality: number;
  /** Only known for the player's own productions. */
  productionQuality?: number;
  /** The same as `productionQuality`. */
  productionValue?: number;
  scriptSummary?: string;
  /** Holds the song of `soundtrackSongId`. */
  soundtrack?: (string | number)[];
  /** The same as `salary`, for an acting job. */
  pay?: number;
  /** The player's part of the profit, in percent. */
  backend: number;
  weeks: number;
  /** The weeks that have been filmed. */
  weeksDone: number;
  startedWeek: number;
  contractPackage?: string;
}

/** A film that has come out, with the figures of its release. */
export interface Film extends Work {
  id: string;
  /** 0 if it isn't known. */
  year: number;
  roleType: RoleType;
  distribution: Distribution;
  /** "Film" or "Series". */
  format: string;
  backendPercent: number;
  backendPay: number;
  domesticBoxOffice: number;
  internationalBoxOffice: number;
  /** Worldwide. Later actions raise only this figure. */
  boxOffice: number;
  /** What the film has made above its budget. Below 0 for a flop. */
  profit: number;
  /** From 1 to 100. */
  criticScore: number;
  audienceScore: number;
  actingPerformance: number;
  productionQuality: number;
  releaseQuality: number;
  awareness: number;
  soundtrackTitle?: string;
  soundtrackImpact: number;
  review: string;
  releasedWeek: number;
  isHit: boolean;
  playerPay: number;
  fanGain: number;
  buzzGain: number;
  premiereDone?: boolean;
  pressTourDone?: boolean;
  awardsCampaign?: boolean;
  awardCampaignBoost?: number;
  rereleased?: boolean;
  awardNominations: number;
  awardWins: number;
  /** The film has been at an award ceremony. There is only one for each. */
  awardsProcessed?: boolean;
}

export const films: Records<Film> = {
  least: {
    title: 'Untitled',
    genre: '',
    role: '',
    cover: '',
    poster: '',
    studio: 'Independent',
    director: '',
    budget: 0,
    salary: 0,
    billing: 'Standard',
    sequelOption: false,
    scriptQuality: 0,
    isOwnProduction: false,
    year: 0,
    format: 'Film',
    backendPercent: 0,
    backendPay: 0,
    domesticBoxOffice: 0,
    internationalBoxOffice: 0,
    boxOffice: 0,
    profit: 0,
    actingPerformance: 0,
    productionQuality: 0,
    releaseQuality: 0,
    awareness: 0,
    soundtrackImpact: 0,
    review: '',
    releasedWeek: 0,
    isHit: false,
    playerPay: 0,
    fanGain: 0,
    buzzGain: 0,
    awardNominations: 0,
    awardWins: 0,
  },
  signed: ['profit'],
  pictures: [{ from: ['cover', 'poster'], to: ['cover', 'poster'], keyOf: byId('film') }],
  leadsToSongs: { soundtrackSongId: [] },
};
