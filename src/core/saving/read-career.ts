import { bringAlong } from '../images/stored-pictures';
import { loadFromSQLite } from '../slots/career-store';

/** Reads a stored career like `loadFromSQLite`, with the new pictures that were stored together with it. */
export async function readCareer(
  ...asked: Parameters<typeof loadFromSQLite>
): ReturnType<typeof loadFromSQLite> {
  const found = await loadFromSQLite(...asked);
  if (found) bringAlong(asked[0], found.pictures);
  return found;
}
