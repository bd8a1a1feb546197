/*
 * Works out the label's side of the money: its first offer, and the advance it expects to pay as
 * rights change hands. `openingOffer` stores its advance as `baseAdvanceRef`, from which
 * `expectedAdvance` starts. A base of 1,000 becomes 2,000 in a 360 deal, 5,000 without the masters
 * and 10,000 with both.
 */
import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import type { RecordLabel } from '../../data/labels.data';
import { CONTRACT_DETAILS } from './contract-clauses.data';
import { deliverablesOf, isTheirGenre, type Offer } from './offer';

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
  // With a buzz of 100 and a label multiplier of 1, the advance is 25,000 in the label's genre and
  // 11,000 outside it.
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
