/*
 * Plays the busy road on extreme, in a file of its own.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('busy', ['extreme']);
