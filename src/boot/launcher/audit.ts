import { now } from '../../core/clock';
import { isCareerRow, registryRow, slotRegistry, updateRegistry } from '../../core/saving/slot-registry';
import { SLOTS } from '../../core/slots/app-state';
import { careerKey } from '../../core/slots/career-store';
import { careerIn, type UnwrappedCareer } from '../../core/slots/envelope';
import { persistence } from '../../platform/store/store';
import { portraitOf } from '../portrait';

let wholeAudit: Promise<boolean | undefined> | undefined;

/**
 * Looks for stored careers without a card in the launcher, and restores their cards. Without `slot`, this checks all
 * slots once. With it, it checks that slot even if there is a card. True if a career was found, undefined if a slot
 * couldn't be read.
 */
export function auditLauncherCores(slot?: number): Promise<boolean | undefined> {
  if (slot) return audit([slot], () => true);
  wholeAudit ??= audit(SLOTS.filter(isUnknown), isUnknown);
  return wholeAudit;
}

const isUnknown = (slot: number): boolean => !isCareerRow(slotRegistry()[slot]);

/** `isWanted` is checked again after reading, because a save may have written a newer card. */
async function audit(
  slots: readonly number[],
  isWanted: (slot: number) => boolean,
): Promise<boolean | undefined> {
  const careers = await Promise.all(slots.map(readCore));
  const found = slots.flatMap((slot, index) => {
    const career = careers[index];
    return career && isWanted(slot) ? [{ slot, career }] : [];
  });
  if (found.length === 0) return careers.includes(undefined) ? undefined : false;
  await updateRegistry((rows) => {
    for (const { slot, career } of found) {
      const { state, savedAt } = career;
      rows[slot] = registryRow(slot, state, rows[slot], {
        avatar: portraitOf(career),
        updated: savedAt || now(),
      });
    }
  });
  return true;
}

async function readCore(slot: number): Promise<UnwrappedCareer | null | undefined> {
  const value = await persistence.load(careerKey(slot));
  return value === undefined ? undefined : careerIn(value);
}
