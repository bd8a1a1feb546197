/** Whatever no other part contains is built into the same file as this. Its letters belong to it, as in the cover designer. */
import { wait } from '../core/wait';
import { fetchLetters } from '../platform/fonts';

const STYLED_MS = 250;

/** Before the new styles have been applied, the first letters would hold up the page. */
export const fetchAllLetters = (): Promise<void> => wait(STYLED_MS).then(fetchLetters);
