/*
 * Shows one decision from the inbox and passes the player's answer on to `lblResolve`. A renewal
 * has three answers, with prices and odds, and other decisions have two. The answers travel as the
 * letters a, b and c, and what they mean depends on the kind of decision.
 */
import type { LabelDecision } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { PlainButton } from '../../../ui/plain-button';
import { type Answer, decisionWith, lblResolve } from '../inbox';
import { lblMoney } from '../money-text';
import { letterOn } from '../theme';
import { InLabelColours } from './room';

/** One decision with its answers. Whoever closes the card decides later. */
export function DecisionCard({ id }: { id: string }) {
  const label = state.ownedLabel;
  // Found by id on every render. A decision that was settled elsewhere is missing here, and the
  // card then shows a short notice.
  const decision = label && decisionWith(label, id);
  if (!decision) return <p class="text-ink-2">That's off your desk.</p>;
  // Takes an answer and returns the click handler for it, so `resolve('a')` in the markup does not
  // answer anything during the render.
  const resolve = (answer: Answer) => () => {
    // Resolving comes before closing, so an error thrown here leaves the card open for another
    // answer.
    lblResolve(label, id, answer);
    closeModal();
  };
  // Renewals go to their own list because plain ones have just a and b. A decision without its own
  // wording falls back to "Yes" and "No".
  return (
    <InLabelColours label={label}>
      <p class="mb-4 text-ink-2">{decision.body}</p>
      <div class="grid gap-2">
        {decision.kind === 'expiry' ? (
          <Extensions decision={decision} resolve={resolve} />
        ) : (
          <>
            <First decision={decision} onClick={resolve('a')} />
            <PlainButton onClick={resolve('b')}>{decision.optB ?? 'No'}</PlainButton>
          </>
        )}
      </div>
    </InLabelColours>
  );
}

interface ExtensionsProps {
  decision: LabelDecision;
  resolve: (answer: Answer) => () => void;
}

/**
 * The order matters: a is the plain extension at `fee`, b the sweetened one at `feeB`, and c lets
 * the contract run out. `offerRenewal` fills the pairs in the same order.
 */
const Extensions = ({ decision, resolve }: ExtensionsProps) => {
  // Odds are optional on a decision, so a missing one reads as 0% and not as "undefined%".
  const { fee, feeB, odds = 0, oddsB = 0 } = decision;
  return (
    <>
      <PlainButton price={sentence`${odds}% chance they sign`} onClick={resolve('a')}>
        {sentence`Standard extension • ${lblMoney(fee)}`}
      </PlainButton>
      <PlainButton price={sentence`+5% to them • ${oddsB}% chance`} onClick={resolve('b')}>
        {sentence`Improved terms • ${lblMoney(feeB)}`}
      </PlainButton>
      <PlainButton onClick={resolve('c')}>Let the contract lapse</PlainButton>
    </>
  );
};

/** The first answer has the colour of the card on the desk. */
const First = ({ decision, onClick }: { decision: LabelDecision; onClick: () => void }) => {
  // An empty colour also falls back to violet, which `??` would let through.
  const colour = decision.color || '#a78bfa';
  // The letter colour is derived from the same background, so a decision with another colour needs
  // no second setting.
  return (
    <button
      type="button"
      class="wide-button"
      style={{ color: letterOn(colour), background: colour }}
      onClick={onClick}
    >
      <span>{decision.optA ?? 'Yes'}</span>
    </button>
  );
};
