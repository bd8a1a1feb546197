import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { isSameGenre } from '../../data/genres';
import { LABELS, type RecordLabel } from '../../data/labels.data';
import { CONTRACT_DETAILS, type ContractDetails } from './contract-clauses.data';

/** The facts about a label that a manager needs for advice. */
export type OutsideLabel = Pick<RecordLabel, 'id' | 'predatory' | 'baseRoyaltyOffer' | 'preferredGenres'>;

/** The terms that are being negotiated. Nothing is valid until the contract is signed. */
export interface DealTerms {
  labelId: string;
  name: string;
  /** In dollars. It is paid back from the royalties. */
  advance: number;
  /** The artist's share in percent. */
  royalty: number;
  singles: number;
  albums: number;
  eps: number;
  videos: number;
  dealType: 'Standard' | '360 Deal';
  ownsMasters: boolean;
  creativeControl: boolean;
  /** How much the player asks for. From 2.2 on, the label is offended; from 2.8 on, it leaves. */
  moodScore: number;
}

export interface Offer extends DealTerms, Pick<ContractDetails, 'extras' | 'clause' | 'clauseNote'> {
  /** The advance that the buzz would justify if the artist gives up no rights. */
  baseAdvanceRef: number;
}

/** The current offer. There is only one, and it isn't stored. */
export const tempDeal = careerMemory<Offer | null>(() => null);

export const labelWith = (id: string | undefined): RecordLabel | undefined =>
  LABELS.find((label) => label.id === id);

export const isTheirGenre = ({ preferredGenres }: Pick<RecordLabel, 'preferredGenres'>): boolean =>
  preferredGenres.some((genre) => genre === 'All' || isSameGenre(genre, state.genre));

/** What the artist must deliver in one cycle of the contract. */
export type Deliverables = Pick<DealTerms, 'albums' | 'singles' | 'eps' | 'videos'>;

/** The deliverables of a label's contract. They are the same after a renewal. */
export function deliverablesOf(labelId: string | undefined): Deliverables {
  const details = CONTRACT_DETAILS[labelId ?? ''];
  return {
    albums: labelWith(labelId)?.baseAlbums ?? 2,
    singles: details?.singles ?? 0,
    eps: details?.eps ?? 0,
    videos: details?.videos ?? 0,
  };
}

/** Labels that want to sign the player, the biggest first. Their offers don't expire. */
export const incomingOffers = (): RecordLabel[] => LABELS.filter(({ minBuzz }) => state.buzz >= minBuzz);

/** The advance that the label expects to pay. It is higher if the artist gives up rights. */
export const expectedAdvance = ({
  baseAdvanceRef,
  dealType,
  ownsMasters,
}: Pick<Offer, 'baseAdvanceRef' | 'dealType' | 'ownsMasters'>): number =>
  Math.floor(baseAdvanceRef * (dealType === '360 Deal' ? 2 : 1) * (ownsMasters ? 1 : 5));

const ADVANCE_PER_BUZZ = 200;

export function openingOffer(label: RecordLabel): Offer {
  const { id, name, baseAdvanceMult, baseRoyaltyOffer } = label;
  const { extras = [], clause = '', clauseNote = '' } = CONTRACT_DETAILS[id] ?? {};
  const interest = isTheirGenre(label) ? 1.25 : 0.55;
  const advance = Math.floor(orZero(state.buzz) * ADVANCE_PER_BUZZ * baseAdvanceMult * interest);
  return {
    labelId: id,
    name,
    advance,
    baseAdvanceRef: advance,
    royalty: baseRoyaltyOffer,
    ...deliverablesOf(id),
    extras,
    clause,
    clauseNote,
    dealType: 'Standard',
    ownsMasters: true,
    creativeControl: true,
    moodScore: 0,
  };
}
