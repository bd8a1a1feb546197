/*
 * Plays the steady road on extreme, apart from normal and hard.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('steady', ['extreme']);
