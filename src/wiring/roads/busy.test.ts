/*
 * Plays the busy road on the two middle difficulties, normal and hard.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('busy', ['normal', 'hard']);
