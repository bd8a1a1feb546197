/*
 * Plays the busy road with limited energy, on hard only.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('busy, energy limited', ['hard']);
