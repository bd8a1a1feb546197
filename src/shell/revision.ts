import { live } from '../core/live';

/** Counts up whenever the screen should follow the career. Anything drawn from `state` is then drawn again. */
export const displayRevision = live(0);
