/*
 * Plays the busy road under a contract, on normal only.
 */
import { leadsOn } from '../../../testing/roads';

leadsOn('busy, under contract', ['normal']);
