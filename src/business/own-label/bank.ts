import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** Refuses if the label can't pay this. */
export function checkBank(dollars: number, message: string): void {
  if (!(Math.max(0, state.ownedLabel?.bank ?? 0) >= dollars)) throw new Refusal('Label Bank Low', message);
}

/** Call it after `checkBank`. */
export function payFromBank(dollars: number): void {
  const label = state.ownedLabel;
  if (label) label.bank -= dollars;
}
