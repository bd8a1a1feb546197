import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { CONTRACT_DETAILS, type ContractDetails, LABELS, type RecordLabel } from '../../data/labels.data';
import { appOf, isBuilt } from '../../shell/features';

/** A label, as far as an adviser looks at it. */
export type OutsideLabel = Pick<RecordLabel, 'id' | 'predatory' | 'baseRoyaltyOffer' | 'preferredGenres'>;

/** What the player and a label are talking about. Nothing of it holds until it is signed. */
export interface DealTerms {
  labelId: string;
  /** Of the label. */
  name: string;
  /** Dollars, paid back out of the royalties. */
  advance: number;
  /** Percent for the artist. */
  royalty: number;
  singles: number;
  albums: number;
  eps: number;
  videos: number;
  dealType: 'Standard' | '360 Deal';
  ownsMasters: boolean;
  creativeControl: boolean;
  /** How much the player asks for: from 2.2 on the label is offended, from 2.8 it walks away. */
  moodScore: number;
}

export interface Offer extends DealTerms, Pick<ContractDetails, 'extras' | 'clause' | 'clauseNote'> {
  /** What the talk about the artist is worth to the label if they give up nothing. */
  baseAdvanceRef: number;
}

/** The offer that lies on the table. There is one at a time, and it is never stored. */
export const tempDeal = careerMemory<Offer | null>(() => null);

export const labelWith = (id: string | undefined): RecordLabel | undefined =>
  LABELS.find((label) => label.id === id);

/** Careers write "Hip-Hop" and "Afro-Pop" where a label says "Hip Hop" and "Afropop". */
const spelling = (genre: string): string => genre.toLowerCase().replace(/[\s-]/g, '');

export const isTheirGenre = ({ preferredGenres }: Pick<RecordLabel, 'preferredGenres'>): boolean =>
  preferredGenres.some((genre) => genre === 'All' || spelling(genre) === spelling(state.genre));

/** What a label wants in one cycle of its contract. */
export type Deliverables = Pick<DealTerms, 'albums' | 'singles' | 'eps' | 'videos'>;

/** Nobody owes videos as long as there is nowhere to shoot one. */
export function videosOwed(videos: number | undefined): number {
  const vidTube = appOf('VidTube');
  return vidTube && isBuilt(vidTube) ? (videos ?? 0) : 0;
}

/** As its contract says it; the same when it is renewed. */
export function deliverablesOf(labelId: string | undefined): Deliverables {
  const details = CONTRACT_DETAILS[labelId ?? ''];
  return {
    albums: labelWith(labelId)?.baseAlbums ?? 2,
    singles: details?.singles ?? 0,
    eps: details?.eps ?? 0,
    videos: videosOwed(details?.videos),
  };
}
