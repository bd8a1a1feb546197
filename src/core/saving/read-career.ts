import { persistence } from '../../platform/store/store';
import { wait } from '../wait';
import { careerKey } from './commit-queue';
import { careerIn, type UnwrappedCareer } from './envelope';

const TRIES = 3;

/**
 * The slot's career as it was stored, still to be rehydrated. Null when there is none, undefined when it could not be
 * read. A value that the caller has already read stands for the first try.
 */
export async function loadFromSQLite(
  slot: number,
  ...preloaded: [alreadyRead?: unknown]
): Promise<UnwrappedCareer | null | undefined> {
  let value: unknown;
  for (let attempt = 1; attempt <= TRIES; attempt++) {
    const isGiven = attempt === 1 && preloaded.length > 0;
    value = isGiven ? preloaded[0] : await persistence.load(careerKey(slot));
    const found = careerIn(value);
    if (found) return found;
    if (value !== undefined && persistence.knowsWhatIsMissing()) return null;
    if (attempt < TRIES) await wait(250);
  }
  return value === undefined ? undefined : null;
}
