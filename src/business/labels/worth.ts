import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { CONTRACT_DETAILS } from '../../data/contract-clauses.data';
import type { RecordLabel } from '../../data/labels.data';
import { deliverablesOf, isTheirGenre, labelWith, type Offer } from './offer';
import { beyondWrittenOff } from './written-off';

/** Last week's income from music, before any shares were taken. */
export const lastWeeksMusic = (): number => orZero(state.weeklyFinancials?.music);

type Terms = Pick<Offer, 'labelId' | 'albums' | 'baseAdvanceRef' | 'dealType' | 'ownsMasters'>;

/** The factor for the advance if the artist gives up these rights. */
const times = ({ dealType, ownsMasters }: Terms, of360: number, ofMasters: number): number =>
  (dealType === '360 Deal' ? of360 : 1) * (ownsMasters ? 1 : ofMasters);

/** The advance that the buzz would justify. */
const dreamtOf = (terms: Terms): number => terms.baseAdvanceRef * times(terms, 2, 5);

/**
 * The label expects to earn its share for this many weeks with each album. A tough negotiator can get nearly three
 * times as much.
 */
const WEEKS_AN_ALBUM = 8;
/** The advance that any label risks for an artist without income. */
const BET = 150_000;

const QUARTER = 12;

/** The income from music that can be expected to last: last week's, or the average of all income if that is lower. */
function steadyMusic(): number {
  const lately = state.financialHistory.slice(-QUARTER);
  const mean = lately.reduce((sum, income) => sum + orZero(income), 0) / lately.length;
  return lately.length > 0 ? Math.min(lastWeeksMusic(), mean) : lastWeeksMusic();
}

function earnedBack({ labelId, albums }: Terms): number {
  const labelsPart = 1 - (labelWith(labelId)?.baseRoyaltyOffer ?? 0) / 100;
  return steadyMusic() * labelsPart * WEEKS_AN_ALBUM * albums;
}

/** The advance that the label can afford to lose. It is higher if the label keeps the recordings. */
const canRisk = (terms: Terms): number => Math.max(BET, earnedBack(terms)) * times(terms, 1.2, 1.5);

/**
 * The advance that the label expects to pay: the lower of the two limits, minus what others have lost with the artist.
 */
export const expectedAdvance = (terms: Terms): number =>
  beyondWrittenOff(Math.floor(Math.min(dreamtOf(terms), canRisk(terms))));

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
