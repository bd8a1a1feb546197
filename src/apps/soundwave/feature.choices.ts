/*
 * Gives the tests one thing to do in SoundWave: choosing a banner.
 */
import type { Ideas } from '../../../testing/choice';
import { scPickBanner } from './banner';

export const choices: Ideas = {
  'hang a banner over the profile on SoundWave': () => ({ tap: scPickBanner }),
};
