/*
 * Supplies random moves around leaks, each described by a text, a price and a tap that carries it
 * out. An idea that doesn't apply right now returns nothing or false instead.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import type { LeakAnswer } from '../catalog/leak';
import { leakToAnswer } from '../catalog/leak-incidents';
import { ANSWERS } from './answers';
import { respond } from './respond';
import { SECURITY_LEVELS, upgradeSecurity } from './security';

const LEAK_ANSWERS = Object.keys(ANSWERS) as LeakAnswer[];

export const choices: Ideas = {
  'answer to a leak': () => {
    const leak = leakToAnswer();
    if (!leak) return;
    const key = pick(LEAK_ANSWERS)!;
    // A released album earns money at once, which isn't booked.
    const earns = key === 'release';
    // Spreading a missing price adds no fields, so a free answer ends up with an empty price.
    const price = { ...ANSWERS[key].price?.(leak), ...(earns && { bookedAs: 'nowhere' as const }) };
    const tap = () => respond(leak.id, key);
    return { on: `${leak.title}, ${key}`, price, earns, isOnce: true, tap };
  },
  'lock the music away': () => {
    const level = pick(SECURITY_LEVELS)!;
    const { label, price } = level;
    // Offered in about one of ten draws.
    return chance(0.1) && { on: label, price, isOnce: true, tap: () => upgradeSecurity(level) };
  },
};
