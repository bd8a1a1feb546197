import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { CONTRACT_DETAILS, type RecordLabel } from '../../data/labels.data';
import { deliverablesOf, isTheirGenre, labelWith, type Offer } from './offer';
import { lastWeeksMusic } from './outlook';
import { beyondWrittenOff } from './written-off';

type Terms = Pick<Offer, 'labelId' | 'albums' | 'baseAdvanceRef' | 'dealType' | 'ownsMasters'>;

/** What each thing that the artist gives up does to the advance: to the one a label dreams of, and to what it can risk. */
const times = ({ dealType, ownsMasters }: Terms, of360: number, ofMasters: number): number =>
  (dealType === '360 Deal' ? of360 : 1) * (ownsMasters ? 1 : ofMasters);

/** The talk about an artist makes a label dream. */
const dreamtOf = (terms: Terms): number => terms.baseAdvanceRef * times(terms, 2, 5);

/** It counts on its part of so many weeks for each album. Whoever bargains hard gets nearly three times that. */
const WEEKS_AN_ALBUM = 8;
/** Every label bets that much on somebody who earns nothing yet. */
const BET = 150_000;

const QUARTER = 12;

/** What the music earns today. Nobody counts on one good week: it is no more than the artist had of everything lately. */
function steadyMusic(): number {
  const lately = state.financialHistory.slice(-QUARTER);
  const mean = lately.reduce((sum, income) => sum + orZero(income), 0) / lately.length;
  return lately.length > 0 ? Math.min(lastWeeksMusic(), mean) : lastWeeksMusic();
}

function earnedBack({ labelId, albums }: Terms): number {
  const labelsPart = 1 - (labelWith(labelId)?.baseRoyaltyOffer ?? 0) / 100;
  return steadyMusic() * labelsPart * WEEKS_AN_ALBUM * albums;
}

/** Recordings that stay bring money when the artist is long gone. */
const canRisk = (terms: Terms): number => Math.max(BET, earnedBack(terms)) * times(terms, 1.2, 1.5);

/** What the label would pay for all that the artist gives up: buzz grows for years, and nobody lends what never comes back. */
export const expectedAdvance = (terms: Terms): number =>
  beyondWrittenOff(Math.floor(Math.min(dreamtOf(terms), canRisk(terms))));

/** Why it is as much as it is. */
export function reasonFor(terms: Terms): 'buzz' | 'music' | 'bet' {
  if (dreamtOf(terms) <= canRisk(terms)) return 'buzz';
  return earnedBack(terms) > BET ? 'music' : 'bet';
}

const ADVANCE_PER_BUZZ = 200;

export function openingOffer(label: RecordLabel): Offer {
  const { id, name, baseAdvanceMult, baseRoyaltyOffer } = label;
  const { extras = [], clause = '', clauseNote = '' } = CONTRACT_DETAILS[id] ?? {};
  const interest = isTheirGenre(label) ? 1.25 : 0.55;
  const worth = Math.floor(Math.max(0, state.buzz) * ADVANCE_PER_BUZZ * baseAdvanceMult * interest);
  const offer: Offer = {
    labelId: id,
    name,
    advance: 0,
    baseAdvanceRef: worth,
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
  return { ...offer, advance: expectedAdvance(offer) };
}
