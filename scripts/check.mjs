/*
 * Runs the quick checks; a failed one ends it with status 1.
 */
import { pass, QUICK } from './checks.mjs';
import { ensureInstalled } from './install.mjs';

ensureInstalled();
await pass(QUICK);
