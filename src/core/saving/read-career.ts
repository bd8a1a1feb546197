import { persistence } from '../../platform/store/store';
import { wait } from '../wait';
import { careerKey } from './commit-queue';
import { looksLikeRealSave, type UnwrappedCareer, unwrap } from './envelope';

const TRIES = 3;

/**
 * The slot's career as it was stored, still to be rehydrated, or null. A value that the caller has already read
 * stands for the first try, also when it is empty.
 */
export async function loadFromSQLite(
  slot: number,
  ...preloaded: [alreadyRead?: unknown]
): Promise<UnwrappedCareer | null> {
  for (let attempt = 1; attempt <= TRIES; attempt++) {
    const isGiven = attempt === 1 && preloaded.length > 0;
    const found = unwrap(isGiven ? preloaded[0] : await persistence.load(careerKey(slot)));
    if (found && looksLikeRealSave(found.state)) return found;
    if (attempt < TRIES) await wait(250);
  }
  return null;
}
