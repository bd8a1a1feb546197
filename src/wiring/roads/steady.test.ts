/*
 * Plays the steady road on normal and hard; extreme runs separately.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('steady', ['normal', 'hard']);
