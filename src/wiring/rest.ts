/** Whatever no other part contains is built into the same file as this. Its letters belong to it, as in the cover designer. */
import { fetchLetters } from '../platform/fonts';
import { whenAtRest } from '../ui/at-rest';

/** Before the new styles have been applied, the first letters would hold up the page. */
export const fetchAllLetters = (): unknown => whenAtRest(fetchLetters);
