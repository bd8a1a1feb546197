import { useState } from 'preact/hooks';
import { formatMoney, formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { closeModal } from '../../shell/overlays/modal';
import { weeklyInterest } from '../../sim/week/loan-interest';
import { Figure } from '../../ui/figure';
import { MainButton } from '../../ui/main-button';
import { Slider } from '../../ui/slider';
import { debt, type LoanKind, mostOf, processBankAction } from './credit-line';

export function LoanCard({ kind }: { kind: LoanKind }) {
  const [amount, choose] = useState(0);
  const most = mostOf(kind);
  const borrowed = Math.min(amount, most) * (kind === 'borrow' ? 1 : -1);
  const cash = state.cash + borrowed;
  const settle = () => {
    processBankAction(kind, amount);
    closeModal();
  };
  return (
    <div class="text-center">
      <p class="small">Interest Rate: 5% Weekly</p>
      <Figure size={44} class="my-5 text-ink">
        {`$${formatNumber(Math.min(amount, most))}`}
      </Figure>
      <Slider label="Amount" least={0} most={most} step={1} value={amount} onChange={choose} />
      <p class="small mt-1 flex justify-between">
        <span>$0</span>
        <span>${formatNumber(most)}</span>
      </p>
      <dl class="card my-4 grid grid-cols-[1fr_auto] gap-y-2 py-3 text-left">
        <dt class="small">Cash afterwards</dt>
        <dd class={`text-right font-bold ${cash < 0 ? 'text-down' : ''}`}>{formatMoney(cash)}</dd>
        <dt class="small">Interest every week</dt>
        <dd class="text-right font-bold">{formatMoney(weeklyInterest(debt() + borrowed))}</dd>
      </dl>
      <MainButton obstacle={amount > 0 ? null : 'Select an amount'} onClick={settle}>
        {kind === 'borrow' ? 'BORROW' : 'REPAY'}
      </MainButton>
    </div>
  );
}
