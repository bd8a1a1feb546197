/*
 * Remembers the chosen tab of the events hub, initially 'host'.
 */
import { careerMemory } from '../../core/this-career';

export type HubTab = 'host' | 'invites' | 'history';

export const hubTab = careerMemory<HubTab>(() => 'host');
