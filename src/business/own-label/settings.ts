/*
 * Changes a label's look, tagline and name, moves money between its bank and the player's cash,
 * and closes it. The functions write straight to the label or to the shared `state`, then redraw
 * the page. Checks that throw a `Refusal` come before the first write, so a refused action leaves
 * nothing half done. Looks are stored as ids from the tables, next to the accent as a hex colour.
 */
import { pay, receive } from '../../common/price';
import { isBlank } from '../../core/blank';
import { showToast, updateUI } from '../../core/page';
import type { OwnedLabel } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { payFromBank, spendFromBank } from './bank';
import { LONGEST_NAME } from './found';
import { lblMoney } from './money-text';
import { moveReputation } from './standing';
import { LBL_FINISHES, LBL_THEMES, LBL_VIBES } from './tables.data';
import { lblValidHex, themeWithAccent } from './theme';

/**
 * Dollars, taken from the label's bank and not from the player's cash.
 */
export const REBRAND = 50_000_000;
export const LONGEST_TAGLINE = 60;

export function lblSetAccent(label: OwnedLabel, colour: string): void {
  const accent = lblValidHex(colour);
  if (!accent) throw new Refusal('Not a Colour', 'Use a 6-digit hex like #7c3aed.');
  label.accentHex = accent;
  label.colorHex = accent;
  // The theme follows from the colour, so a hand-picked accent that equals a theme's accent
  // selects that theme.
  label.theme = themeWithAccent(accent)?.id ?? 'custom';
  updateUI();
}

export function lblSetTheme(label: OwnedLabel, id: string): void {
  const theme = LBL_THEMES.find((each) => each.id === id);
  // The id isn't stored directly. For 'gold' the accent #f59e0b is set, and the theme is looked up
  // again from it.
  if (theme) lblSetAccent(label, theme.accent);
}

export function lblSetFinish(label: OwnedLabel, id: string): void {
  if (LBL_FINISHES.some((finish) => finish.id === id)) label.cardFinish = id;
  updateUI();
}

export function lblSetVibe(label: OwnedLabel, id: string): void {
  if (LBL_VIBES.some((vibe) => vibe.id === id)) label.vibe = id;
  updateUI();
}

type Plain = 'iconFa' | 'genre' | 'logoImage' | 'showOwnMusic';

/** For choices that need no check. */
export function choose<Field extends Plain>(label: OwnedLabel, field: Field, value: OwnedLabel[Field]): void {
  label[field] = value;
  updateUI();
}

export function lblSaveTagline(label: OwnedLabel, text: string): void {
  label.tagline = text.slice(0, LONGEST_TAGLINE);
  showToast('Saved', 'Label tagline updated.', 'success');
  updateUI();
}

/** Music that is out keeps the old name. */
export function lblRename(label: OwnedLabel, text: string): void {
  // Trimmed before the cut, so leading spaces don't use up the allowed length.
  const name = text.trim().slice(0, LONGEST_NAME);
  if (name.length < 2 || isBlank(name)) throw new Refusal('Name Too Short', 'Pick a longer name.');
  // Must stay ahead of the payment, or saving an unchanged name would cost the full fee.
  if (name === label.name) return;
  payFromBank(label, REBRAND, sentence`Rebranding costs ${lblMoney(REBRAND)}.`);
  moveReputation(label, -3);
  label.name = name;
  showToast('Rebranded', sentence`The label is now ${name}.`, 'success');
  updateUI();
}

/** Closes the label. Its debts are forgotten, and so is what its founding cost. */
export function lblConfirmDissolve({ name, bank }: OwnedLabel): void {
  // Cents are dropped: a bank of 1,250.75 pays out 1,250. With a bank of zero or less, no cash
  // moves.
  if (bank > 0) receive({ cash: Math.floor(bank), bookedAs: 'exchange' });
  state.ownedLabel = null;
  showToast('Label Closed', sentence`${name} has been dissolved.`, 'info');
  updateUI();
}

const checkAmount = (amount: number): void => {
  // Written as a negated comparison so that NaN from an empty or unreadable field is refused too.
  // `amount < 1` would let it through.
  if (!(amount >= 1)) throw new Refusal('Enter Amount', 'Type a valid amount first.');
};

export function lblDoDeposit(label: OwnedLabel, amount: number): void {
  checkAmount(amount);
  if (amount > state.cash) throw new Refusal('Not Enough Cash', 'You do not have that much.');
  // Both sides move by the same whole number, so 250.9 takes 250 from cash and adds 250 to the
  // bank.
  const dollars = Math.floor(amount);
  pay({ cash: dollars, bookedAs: 'exchange' });
  label.bank += dollars;
  showToast('Deposited', sentence`${lblMoney(dollars)} moved to ${label.name}.`, 'success');
  updateUI();
}

export function lblDoWithdraw(label: OwnedLabel, amount: number): void {
  checkAmount(amount);
  // Also catches a bank in debt, and ensures that at least one dollar moves below.
  if (label.bank < 1) throw new Refusal('Bank Low', 'There is nothing to withdraw.');
  // Asking for too much empties the bank instead of being refused: 5,000 from a bank of 1,200.50
  // gives 1,200.
  const dollars = Math.floor(Math.min(amount, label.bank));
  spendFromBank(label, dollars);
  receive({ cash: dollars, bookedAs: 'exchange' });
  showToast('Withdrawn', sentence`${lblMoney(dollars)} moved to personal cash.`, 'success');
  updateUI();
}
