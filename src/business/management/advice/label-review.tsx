/*
 * Shows the manager's opinion of a label offer in a modal, or explains why there is none.
 * reviewLabelDeal() checks the offer, then the manager, and only then builds and counts the
 * review. Both modals get the original request passed along, because it holds what backToOffer()
 * needs to return the player to the screen they came from. Nothing here changes or signs the
 * offer.
 */
import { open } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import type { DealTerms, OutsideLabel } from '../../labels/offer';
import { atWork, hired } from '../manager';
import { ManagerFace } from '../manager-face';
import { type ManagerProfile, TIERS } from '../roster';
import { countReview, type DealReview, reviewDeal, type Verdict } from './deal-review';

/**
 * The request as the calling screen knows it. Offer and label may be null, which reviewLabelDeal()
 * turns into a refusal.
 */
export interface LabelOffer {
  offer: DealTerms | null;
  label: OutsideLabel | null;
  /** The player came from the contract, not from the negotiation. */
  returnToPaper: boolean;
}

export function reviewLabelDeal(asked: LabelOffer): void {
  const { offer, label } = asked;
  // Checked before the manager, so that a player without an open offer isn't sent to hire
  // somebody. After this line, neither offer nor label can be null.
  if (!offer || !label || state.label.signed) {
    throw new Refusal('No active offer', 'Open an unsigned label offer first.');
  }
  const manager = atWork();
  if (!manager) {
    showModal('Manager Review Unavailable', Unavailable, asked);
    return;
  }
  const review = reviewDeal(offer, label, manager);
  // Counted when the review is opened, not when it is closed. Looking at unchanged terms again
  // shows the modal but adds nothing to the count.
  countReview(offer, review, manager);
  showModal('Manager · Label Review', Review, { asked, review, manager });
}

/**
 * Closes the review first, then reopens the contract or the negotiation. The negotiation is found
 * by the id of its label, so it needs an offer.
 */
function backToOffer({ offer, returnToPaper }: LabelOffer): void {
  closeModal();
  if (returnToPaper) open('renderContractPaper');
  else if (offer) open('_showNegotiationScreen', { labelId: offer.labelId });
}

/**
 * Covers two cases in which atWork() finds nobody: a manager with a contract who is paused, and no
 * manager at all. Only the second offers the way to the list of managers, since a paused one has
 * to be paid or signed again first.
 */
function Unavailable(asked: LabelOffer) {
  const browse = () => {
    closeModal();
    open('openManagement');
  };
  return (
    <>
      <p>
        {hired()
          ? 'Your manager is paused. Resolve the contract or unpaid salary before requesting advice.'
          : 'Hire a manager to review label terms. Signing always remains your choice.'}
      </p>
      <div class="mt-4 grid gap-2 text-ink">
        <PlainButton onClick={() => backToOffer(asked)}>Back to offer</PlainButton>
        {!hired() && <MainButton onClick={browse}>Browse managers</MainButton>}
      </div>
    </>
  );
}

/**
 * Typed by Verdict, so a new verdict without a colour doesn't compile.
 */
const VERDICT_COLOURS: Record<Verdict, string> = {
  'High risk': 'text-down',
  'Needs negotiation': 'text-verdict-modest',
  'Worth considering': 'text-up',
};

interface ReviewProps {
  asked: LabelOffer;
  review: DealReview;
  manager: ManagerProfile;
}

/**
 * The icon and colour of the list follow the verdict as a whole, not the single risk. Negotiation
 * and executive advice are left out when the manager's tier didn't provide them.
 */
function Review({ asked, review, manager }: ReviewProps) {
  const { verdict, summary, risks, negotiation, executive } = review;
  return (
    <div class="grid gap-3">
      <p class="flex items-center gap-3">
        <ManagerFace of={manager} size={40} />
        <b class="min-w-0 text-ink">
          {manager.name} · {TIERS[manager.tier].role}
        </b>
      </p>
      <p>
        {sentence`Verdict: ${<b class={VERDICT_COLOURS[verdict]}>{verdict}</b>}.`} <span>{summary}</span>
      </p>
      <ul class="grid gap-2 rounded-tile bg-riser p-3.5 text-[14px] text-ink">
        {risks.map((risk) => (
          <li key={risk} class="flex gap-2.5">
            <Icon
              name={verdict === 'High risk' ? 'triangle-exclamation' : 'circle-info'}
              class={`pt-1 text-small ${VERDICT_COLOURS[verdict]}`}
            />
            {risk}
          </li>
        ))}
      </ul>
      {negotiation && (
        <p>
          <b class="text-ink">Negotiation check:</b> {negotiation}
        </p>
      )}
      {executive && (
        <p>
          <b class="text-ink">Executive advice:</b> {executive}
        </p>
      )}
      <p class="small">No terms were changed and nothing was signed.</p>
      <div class="text-ink">
        <MainButton onClick={() => backToOffer(asked)}>Back to offer</MainButton>
      </div>
    </div>
  );
}
