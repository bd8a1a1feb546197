/*
 * Types the visitor with the `Properties` that `text-size.mjs` declares for its own.
 */
import type { Properties } from './text-size.mjs';

export const suitAlphabets: Properties;
