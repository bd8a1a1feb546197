/*
 * Plays the advised road on normal and hard; extreme runs separately.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('advised', ['normal', 'hard']);
