import { session } from '../../core/saving/session';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { currentSlot } from '../../core/slots/app-state';
import { loadFromSQLite } from '../../core/slots/career-store';
import { CURRENT_VERSION, type UnwrappedCareer } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { persistence } from '../../platform/store/store';

/**
 * The career that a restore into this slot replaces. Null if the slot is empty, undefined if it can't be read. The
 * running one is taken as it is played.
 */
export async function replacedCareer(slot: number): Promise<UnwrappedCareer | null | undefined> {
  if (slot === currentSlot() && session.isReady) return { version: CURRENT_VERSION, state: { ...state } };
  const found = await loadFromSQLite(slot);
  const isUncertain = found === null && !persistence.knowsWhatIsMissing();
  return isUncertain && isCareerRow(slotRegistry()[slot]) ? undefined : found;
}
