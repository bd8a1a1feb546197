import type { OwnedLabel } from '../../core/record/own-label';
import { Refusal, refuseUnread } from '../../core/refusal';
import { hurrySave } from '../../core/saving/changes';

/** Refuses if the label can't pay this. */
export function checkBank({ bank }: OwnedLabel, dollars: number, message: string): void {
  if (!(Math.max(0, bank) >= dollars)) throw new Refusal('Label Bank Low', message);
}

/** Takes this from the label's bank, or refuses with the message. */
export function payFromBank(label: OwnedLabel, dollars: number, message: string): void {
  checkBank(label, dollars, message);
  spendFromBank(label, dollars);
}

/** Takes this from the label's bank. It can't be taken back, so it is stored at once. */
export function spendFromBank(label: OwnedLabel, dollars: number): void {
  refuseUnread();
  label.bank -= dollars;
  hurrySave({ isFrequent: true });
}
