import { asSearched } from '../../i18n/in-language';
/**
 * Returns a function that tells whether one of its texts contains the search. Capitals don't matter, and an empty
 * search matches everything.
 */
export function searchedBy(query: string): (...texts: (string | undefined)[]) => boolean {
  const wanted = query.trim().toLocaleLowerCase();
  if (!wanted) return () => true;
  return (...texts) => texts.some((text) => text && asSearched(text).toLocaleLowerCase().includes(wanted));
}
