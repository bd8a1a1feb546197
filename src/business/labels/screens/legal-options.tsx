/*
 * Holds the contents of two sheets about a running contract: the options to change it, and an
 * advance that the label offers. The sums come in as props and serve for display and for checking
 * what the player can pay, while the rules that change the contract live in the imported modules.
 * Accepting a change runs the rule first and closes the sheet after it.
 */
import { type Price, whyNotPay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { confirmSheet } from '../../../shell/overlays/question';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { acceptLabelAdvance } from '../advance';
import { buyBackMasters, checkRoyaltyDemand, demandBetterRoyalty, leaveLabel } from '../legal';

/**
 * Passed in by whoever opens the sheet. The same price object is used for the obstacle, the shown
 * amount and the purchase, so the player pays what was on the screen even if a new calculation
 * would differ.
 */
interface Prices {
  masters: Price;
  royalty: Price;
}

/** Changes to a running contract. The prices are fixed when the player opens this. */
export function LegalOptions({ masters, royalty }: Prices) {
  const { label } = state;
  // Holds the reason why a raise can't be demanded yet, if there is one. It also greys out the row
  // and comes before the check of the price, so a player who lacks both the standing and the money
  // reads about the standing first.
  const tooEarly = whyNot(checkRoyaltyDemand);
  // Wraps a rule into a click handler. The outer call happens while rendering and only builds the
  // function; the rule itself waits for the tap.
  const act = (rule: () => void) => () => {
    rule();
    closeModal();
  };
  return (
    <>
      <h3 class="label">Contract Options</h3>
      <div class="mt-1 text-ink">
        {label.ownsMasters ? (
          <p class="py-3 font-[620] text-up">You already own your masters.</p>
        ) : (
          <SheetRow
            icon="record-vinyl"
            value="Buy Back Masters"
            line="Own your catalog 100% permanently"
            obstacle={whyNotPay(masters)}
            trailing={formatMoney(masters.cash)}
            onClick={act(() => buyBackMasters(masters))}
          />
        )}
        <div class={tooEarly ? 'out-of-reach' : ''}>
          <SheetRow
            icon="percent"
            value="Demand Better Royalty"
            line="Requires 50K buzz + 70 relationship. +5% royalty."
            obstacle={tooEarly ?? whyNotPay(royalty)}
            trailing={formatMoney(royalty.cash)}
            onClick={act(() => demandBetterRoyalty(royalty))}
          />
        </div>
      </div>
      {label.albumsLeft === 0 && (
        <div class="mt-3 text-ink">
          <PlainButton onClick={askToLeave}>Leave Label Cleanly (Contract Fulfilled)</PlainButton>
        </div>
      )}
    </>
  );
}

/**
 * Leaving needs a confirmation, so leaveLabel is handed over and not called here. The button that
 * leads here appears when exactly 0 albums are left.
 */
const askToLeave = () =>
  confirmSheet('Go Independent? You will lose label funding but keep 100% royalties.', leaveLabel);

/**
 * The advance is used for the texts alone. Acceptance passes no sum along, so the caller has to
 * supply the same amount that acceptLabelAdvance will work with.
 */
export function AdvanceOffer({ advance }: { advance: number }) {
  const accept = () => {
    acceptLabelAdvance();
    closeModal();
  };
  return (
    <>
      <h3 class="label">Label Offer</h3>
      <p class="mt-2 text-[14px]">
        This amount will be added to your unrecouped balance. You will not receive royalties until cleared.
      </p>
      <p class="figure mt-3 text-[40px] text-ink">{formatMoney(advance)}</p>
      <p class="mt-3 rounded-tile bg-riser p-3.5 text-[14px] text-verdict-modest">
        Trust will drop significantly. This adds {formatMoney(advance)} to your recoupment debt. Your
        royalties cover this first before you see any money.
      </p>
      <div class="mt-4 grid gap-2 text-ink">
        {/* No main button: whoever has other money should decline. */}
        <PlainButton onClick={accept}>Accept Advance</PlainButton>
        <PlainButton onClick={closeModal}>Decline</PlainButton>
      </div>
    </>
  );
}
