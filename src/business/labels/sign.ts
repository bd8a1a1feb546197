/*
 * Turns the offer on the table into a signed deal. `signContract` refuses an artist who already
 * has a label and starts a short delay, after which `attemptSignDeal` settles the matter. Either
 * the label walks away and the state stays as it was, or `state.label` is replaced as a whole, the
 * advance is paid out and the game is saved.
 */
import { addPostToFeed } from '../../common/posts';
import { receive } from '../../common/price';
import { pick, whole } from '../../core/chance';
import { open, saveGame, updateUI } from '../../core/page';
import type { LabelDeal, LabelMate } from '../../core/record/business';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { underWay } from '../../core/under-way';
import type { RecordLabel } from '../../data/labels.data';
import { getRandomLocalPFP } from '../../data/pictures';
import { sentence } from '../../i18n/sentence';
import { FAKE_ARTISTS } from '../../world/artists/pool';
import { willWalk } from './negotiate';
import { labelWith, type Offer, tempDeal } from './offer';

/** The delay after signing, in milliseconds. */
const SIGNATURE_MS = 350;
/**
 * Holds the answer that is still pending, so that a second click during the delay doesn't start
 * another signing.
 */
const signature = underWay();

export function signContract(): void {
  if (state.label.signed) {
    throw new Refusal('Already Signed', sentence`You are already signed to ${state.label.name}.`);
  }
  refuseUnread();
  if (!signature.has('contract')) signature.answer('contract', SIGNATURE_MS, attemptSignDeal);
}

/** Tries to sign the contract. The label accepts, or ends the negotiation. */
function attemptSignDeal(): void {
  // Everything is looked up again here, because the offer or the deal may have changed during the
  // delay.
  const offer = tempDeal.value;
  const label = labelWith(offer?.labelId);
  if (!offer || !label || state.label.signed) return;
  if (willWalk(offer)) {
    open('_showLabelRejection', { labelId: label.id });
    return;
  }
  // Replaces the previous label record entirely, so scores, counters and mates start afresh.
  state.label = dealOf(offer, label);
  // Booked as an exchange, because it is a debt that the royalties pay back.
  receive({ cash: offer.advance, bookedAs: 'exchange' });
  saveGame();
  open('contractSigned', { offer });
  addPostToFeed(state.name, `Just signed with ${label.name}. New chapter starts now.`);
  updateUI();
}

/**
 * The number of albums is stored twice: `albumsLeft` as what is still owed, `albumsTotal` as the
 * size of the contract.
 */
const dealOf = (offer: Offer, { id, name, tier, execName }: RecordLabel): LabelDeal => ({
  signed: true,
  id,
  name,
  tier,
  execName,
  cashAdvance: offer.advance,
  recouped: 0,
  royaltyRate: offer.royalty,
  albumsLeft: offer.albums,
  albumsTotal: offer.albums,
  singlesObligation: offer.singles,
  epsObligation: offer.eps,
  videosObligation: offer.videos,
  signedWeek: state.week,
  weeksSigned: 0,
  relationship: 50,
  trust: 50,
  priority: 40,
  budgetPool: 0,
  dealType: offer.dealType,
  ownsMasters: offer.ownsMasters,
  creativeControl: offer.creativeControl,
  milestones: { hitOne: false },
  mates: newRoster(tier),
  revenueGenerated: 0,
});

/**
 * The roster grows with the tier. At tier 3 there are 3 or 4 mates, each with a buzz from 300 to
 * 2,099.
 */
const newRoster = (tier: number): LabelMate[] =>
  Array.from({ length: tier + whole(0, 1) }, () => ({
    name: pick(FAKE_ARTISTS) ?? 'Someone New',
    buzz: whole(0, tier * 600 - 1) + tier * 100,
    rel: 50,
    img: getRandomLocalPFP(),
  }));
