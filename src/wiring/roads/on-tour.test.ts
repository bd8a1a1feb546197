/*
 * Plays the road of a touring artist, on easy only.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('on tour', ['easy']);
