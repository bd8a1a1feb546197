import { addPostToFeed } from '../../common/posts';
import { receive } from '../../common/price';
import { whole } from '../../core/chance';
import { open, saveGame, updateUI } from '../../core/page';
import type { LabelDeal, LabelMate } from '../../core/record/business';
import type { ReachTier } from '../../core/record/chart';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { underWay } from '../../core/under-way';
import type { RecordLabel } from '../../data/labels.data';
import { sentence } from '../../i18n/sentence';
import { artistPortrait } from '../../world/artists/account-picture';
import { stockFace } from '../../world/artists/faces';
import { FAKE_ARTISTS } from '../../world/artists/pool';
import { npcReachTier } from '../../world/artists/reach-tier';
import { willWalk } from './negotiate';
import { countFromNow } from './obligations';
import { labelWith, type Offer, tempDeal } from './offer';

/** The delay after signing, in milliseconds. */
const SIGNATURE_MS = 350;
const signature = underWay();

export function signContract(): void {
  if (state.label.signed) {
    throw new Refusal('Already Signed', sentence`You are already signed to ${state.label.name}.`);
  }
  if (!signature.has('contract')) signature.answer('contract', SIGNATURE_MS, attemptSignDeal);
}

/** Tries to sign the contract. The label accepts, or ends the negotiation. */
function attemptSignDeal(): void {
  const offer = tempDeal.value;
  const label = labelWith(offer?.labelId);
  if (!offer || !label || state.label.signed) return;
  if (willWalk(offer)) {
    open('_showLabelRejection', { labelId: label.id });
    return;
  }
  state.label = dealOf(offer, label);
  countFromNow();
  // Booked as an exchange, because it is a debt that the royalties pay back.
  receive({ cash: offer.advance, bookedAs: 'exchange' });
  saveGame();
  open('contractSigned', { offer });
  addPostToFeed(state.name, `Just signed with ${label.name}. New chapter starts now.`);
  updateUI();
}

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
  joinedWeek: state.week,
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

/** Which artists a label of each size can have. Small ones have no stars. */
const REACH: Readonly<Record<number, readonly ReachTier[]>> = {
  1: ['indie'],
  2: ['indie', 'mid'],
  3: ['mid'],
  4: ['mid', 'major'],
  5: ['major', 'superstar'],
};

function newRoster(tier: number): LabelMate[] {
  const fitting = FAKE_ARTISTS.filter((name) => REACH[tier]?.includes(npcReachTier(name)));
  const free = fitting.length > 0 ? fitting : [...FAKE_ARTISTS];
  return Array.from({ length: tier + whole(0, 1) }, () => {
    const [name = 'Someone New'] = free.splice(whole(0, free.length - 1), 1);
    return {
      name,
      buzz: whole(0, tier * 600 - 1) + tier * 100,
      rel: 50,
      img: artistPortrait(name, name) ?? stockFace(name),
    };
  });
}
