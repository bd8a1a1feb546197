import { live } from '../core/live';

/** Raised whenever the screen follows the career. What is drawn from `state` is drawn again then. */
export const displayRevision = live(0);
