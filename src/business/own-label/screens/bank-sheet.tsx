/*
 * Shows a sheet for moving money between the player's cash and the label bank, with a forecast of
 * how long the bank would last afterwards. Each change of the amount renders again and recomputes
 * the forecast on a copy of the label. Money moves only when the player confirms.
 */
import { useState } from 'preact/hooks';
import { formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { AmountField } from '../../../ui/amount-field';
import { weeksLeftInBank } from '../money';
import { lblDoDeposit, lblDoWithdraw } from '../settings';
import { GoButton, InLabelColours } from './room';

/**
 * Shares of the available sum, from which the quick buttons fill the field.
 */
const PARTS = [
  ['25%', 0.25],
  ['50%', 0.5],
  ['75%', 0.75],
  ['MAX', 1],
] as const;

/** Moves money between the player and the label. */
export function BankSheet({ moves }: { moves: 'in' | 'out' }) {
  const [typed, type] = useState<number | null>(null);
  const label = state.ownedLabel;
  if (!label) return null;
  const isIn = moves === 'in';
  // Rounded down and never below 0, so a debt of 50 shows as 0 and the quick buttons cannot fill
  // in a negative amount.
  const there = Math.floor(Math.max(0, isIn ? state.cash : label.bank));
  // Limits the forecast to what is there: 1,500 typed against 1,000 counts as 1,000. The transfer
  // itself receives the amount as typed.
  const moved = Math.min(typed ?? 0, there);
  // The spread makes a copy with the new balance, so looking ahead does not touch the real bank.
  // Taking 400 from 1,000 is judged as 600. A null result hides the line.
  const weeks = weeksLeftInBank({ ...label, bank: label.bank + (isIn ? moved : -moved) });
  const move = () => {
    // Transfer first, then close: if it throws, the sheet stays open with the amount in it.
    (isIn ? lblDoDeposit : lblDoWithdraw)(label, typed ?? 0);
    closeBottomSheet();
  };
  return (
    <InLabelColours label={label}>
      <p class="mb-3 text-ink-2">
        {isIn ? 'Personal cash' : 'Label bank'}: <b class="text-ink">{formatMoney(there)}</b>
      </p>
      <AmountField label="Amount" value={typed} onChange={type} />
      {weeks !== null && (
        <p class="small mt-2">
          {weeks === 1
            ? 'The label can pay its costs for 1 week.'
            : sentence`The label can pay its costs for ${weeks} weeks.`}
        </p>
      )}
      <div class="my-3 grid grid-cols-4 gap-2">
        {PARTS.map(([name, part]) => (
          <button
            key={name}
            type="button"
            class="min-h-11 rounded-[12px] bg-riser text-[13px] font-[650]"
            onClick={() => type(Math.floor(there * part))}
          >
            {name}
          </button>
        ))}
      </div>
      <GoButton onClick={move}>{isIn ? 'Deposit' : 'Withdraw'}</GoButton>
    </InLabelColours>
  );
}
