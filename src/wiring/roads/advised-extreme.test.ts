/*
 * Plays the advised road on extreme, apart from the easier difficulties.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('advised', ['extreme']);
