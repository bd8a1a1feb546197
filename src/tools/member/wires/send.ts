/*
 * Sends cash from the running career to another one on this device. `executeTransfer` checks the
 * amount, saves the career, has `move` book the wire in the device's account and then lets
 * `settle` take it from the cash. The cash isn't touched before `move` has succeeded, so a refusal
 * leaves it as it was.
 */
import { formatCompact } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { flushCareer } from '../../../core/saving/save-game';
import { isCareerRow, type SlotMeta, slotRegistry } from '../../../core/saving/slot-registry';
import { currentSlot } from '../../../core/slots/app-state';
import { state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { move, settle } from './wires';

/** The other careers on this device, by slot. */
export const otherCareers = (): SlotMeta[] =>
  Object.values(slotRegistry()).filter((row) => isCareerRow(row) && row.slot !== currentSlot());

/**
 * Both conditions are negated comparisons, so NaN is refused too: `NaN > 0` is false. An amount
 * equal to the cash passes.
 */
export function checkWire(dollars: number): void {
  if (!(dollars > 0)) throw new Refusal('Error', 'Enter a valid amount.');
  if (!(state.cash >= dollars)) throw new Refusal('Broke', "You don't have enough cash.");
}

let isSending = false;

/** Sends cash to the career in another slot. It arrives when that career is opened. */
export async function executeTransfer(slot: number, dollars: number): Promise<void> {
  checkWire(dollars);
  refuseUnread();
  // The flag is set before the first `await`, so a second tap finds it set and returns quietly.
  if (isSending || !otherCareers().some((row) => row.slot === slot)) return;
  isSending = true;
  try {
    const isSafe = await forThisCareer(flushCareer());
    // The cash may have changed while the save was awaited, so the amount is checked again.
    checkWire(dollars);
    if (!isSafe || !(await forThisCareer(move(slot, -dollars)))) {
      throw new Refusal('Wire Not Sent', "It couldn't be stored. You keep the money.");
    }
    settle();
    updateUI();
    showToast('Wire Sent 🏦', sentence`$${formatCompact(dollars)} transferred to Slot ${slot}.`, 'success');
    // If the game dies before this save, the account already holds the wire, and `settle` corrects
    // the cash at the next opening.
    await flushCareer();
  } finally {
    isSending = false;
  }
}
