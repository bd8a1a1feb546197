/*
 * Lets the player pick an amount on a slider and borrow or repay it with one button. The kind sets
 * the upper limit and the wording of the button, and the choice stays in this card until the
 * button hands it over and closes the modal.
 */
import { useState } from 'preact/hooks';
import { formatNumber } from '../../core/format';
import { closeModal } from '../../shell/overlays/modal';
import { Figure } from '../../ui/figure';
import { MainButton } from '../../ui/main-button';
import { Slider } from '../../ui/slider';
import { type LoanKind, mostOf, processBankAction } from './credit-line';

export function LoanCard({ kind }: { kind: LoanKind }) {
  const [amount, choose] = useState(0);
  const most = mostOf(kind);
  // The limit is worked out at each drawing, so a choice of 500 under a limit of 300 reads as 300.
  const shown = `$${formatNumber(Math.min(amount, most))}`;
  const settle = () => {
    processBankAction(kind, amount);
    closeModal();
  };
  return (
    <div class="text-center">
      <p class="small">Interest Rate: 5% Weekly</p>
      <Figure size={44} class="my-5 text-ink">
        {shown}
      </Figure>
      <Slider label="Amount" shown={shown} least={0} most={most} step={1} value={amount} onChange={choose} />
      <div class="mt-5">
        <MainButton onClick={settle}>{kind === 'borrow' ? 'BORROW' : 'REPAY'}</MainButton>
      </div>
    </div>
  );
}
