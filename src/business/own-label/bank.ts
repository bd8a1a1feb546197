import type { OwnedLabel } from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';

/** Refuses if the label can't pay this. */
export function checkBank({ bank }: OwnedLabel, dollars: number, message: string): void {
  if (!(Math.max(0, bank) >= dollars)) throw new Refusal('Label Bank Low', message);
}

/** Takes this from the label's bank, or refuses with the message. */
export function payFromBank(label: OwnedLabel, dollars: number, message: string): void {
  checkBank(label, dollars, message);
  label.bank -= dollars;
}
