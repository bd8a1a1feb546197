/*
 * Shows a dialog for moving money between the player's cash and the label bank. One component
 * serves both directions: `moves` chooses the source shown, the wording and the function that does
 * the transfer. The typed amount lives in the component until the player confirms.
 */
import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { NumberInput } from '../../../ui/number-input';
import { lblMoney } from '../money-text';
import { lblDoDeposit, lblDoWithdraw } from '../settings';
import css from './label.module.css';
import { GoButton, InLabelColours } from './room';

/**
 * Label and share for the quick buttons. `as const` keeps each entry a pair of text and number, so
 * the loop below can take it apart with the right types.
 */
const PARTS = [
  ['25%', 0.25],
  ['50%', 0.5],
  ['75%', 0.75],
  ['MAX', 1],
] as const;

export const openDeposit = (): void => showModal('Deposit to Label', BankCard, { moves: 'in' });
export const openWithdrawal = (): void => showModal('Withdraw from Label', BankCard, { moves: 'out' });

/** Moves money between the player and the label. */
function BankCard({ moves }: { moves: 'in' | 'out' }) {
  // Null means an empty field, which is not the same as a typed 0. Both are sent as 0.
  const [typed, type] = useState<number | null>(null);
  const label = state.ownedLabel;
  if (!label) return null;
  const isIn = moves === 'in';
  const there = isIn ? state.cash : label.bank;
  // The dialog closes after the transfer, so an error thrown by the transfer leaves it open with
  // the amount still in it.
  const move = () => {
    (isIn ? lblDoDeposit : lblDoWithdraw)(label, typed ?? 0);
    closeModal();
  };
  // A quick button fills the field without moving money. With 1,001 there, 25% gives 250. A
  // negative balance counts as 0.
  return (
    <InLabelColours label={label}>
      <p class="mb-3 text-ink-2">
        {isIn ? 'Personal cash' : 'Label bank'}: <b class="text-ink">{lblMoney(there)}</b>
      </p>
      {!isIn && <p class="figure mb-3 break-words text-center text-[34px] text-ink">{lblMoney(typed)}</p>}
      <label>
        <span class="sr-only">Amount</span>
        <NumberInput placeholder="Amount" class={css.field} value={typed} onChange={type} />
      </label>
      <div class="my-3 grid grid-cols-4 gap-2">
        {PARTS.map(([name, part]) => (
          <button
            key={name}
            type="button"
            class="min-h-11 rounded-[12px] bg-riser font-[650] text-[13px] text-ink"
            onClick={() => type(Math.floor(Math.max(0, there) * part))}
          >
            {name}
          </button>
        ))}
      </div>
      <GoButton onClick={move}>{isIn ? 'Deposit' : 'Withdraw'}</GoButton>
    </InLabelColours>
  );
}
