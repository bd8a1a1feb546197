/*
 * Offers training, singing practice, livestreaming and napping as possible moves, each with its
 * price and the function that carries it out.
 */
import type { Ideas } from '../../../testing/choice';
import type { Price } from '../../common/price';
import { pick } from '../../core/chance';
import { SKILLS } from './skills.data';
import {
  LIVESTREAM,
  NAP,
  PRACTICE,
  performAction,
  recoverEnergy,
  trainingPrice,
  trainSkill,
} from './training';

export const choices: Ideas = {
  'train a skill': () => {
    const { id } = pick(SKILLS)!;
    // A second session costs more than the first.
    const price: Price = {
      energy: 20,
      bookedAs: 'nowhere',
      // Read anew at each access, so the price follows the level: 100 at level 10, then 110 at
      // level 11.
      get cash() {
        return trainingPrice(id).cash;
      },
    };
    return { on: id, price, tap: () => trainSkill(id) };
  },
  'practise singing': () => ({ price: PRACTICE, tap: () => performAction('practice') }),
  'go live': () => ({ price: LIVESTREAM, tap: () => performAction('social') }),
  'take a nap': () => ({ price: NAP, rests: true, tap: recoverEnergy }),
};
