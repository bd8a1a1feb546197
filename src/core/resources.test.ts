/*
 * Puts a career with a given cash and energy in place, calls `checkResources`, and compares both
 * its answer and the first notice, which a replaced `showToast` collects as text.
 */
import { beforeEach, expect, it } from 'vitest';
import { setPage } from './page';
import { blankCareer } from './record/career';
import { checkResources } from './resources';
import { replaceState } from './state';

let said: string[] = [];

beforeEach(() => {
  // Without a fresh list, `said[0]` could still be the notice of an earlier case.
  said = [];
  setPage({ showToast: (...toast) => said.push(toast.join(' | ')) });
});

// The first case lacks both, with $499 of $1,500 and 5 of 10 energy: cash is checked first and
// ends the call.
it.each([
  [
    'too little cash is said first',
    { cash: 499, energy: 5 },
    1_500,
    10,
    false,
    'Insufficient Funds | You need $1,500 | error',
  ],
  [
    'too little energy',
    { cash: 1_500, energy: 5 },
    1_500,
    10,
    false,
    'Exhausted | You need 10 Energy | error',
  ],
  ['unlimited energy', { cash: 1_500, energy: 0, unlimited: true }, 1_500, 10, true, undefined],
  ['just enough', { cash: 1_500, energy: 10 }, 1_500, 10, true, undefined],
])(
  '%s',
  (_case, {
    cash,
    energy,
    unlimited = false,
  }: { cash: number; energy: number; unlimited?: boolean }, needsCash, needsEnergy, answer, toast) => {
    replaceState({ ...blankCareer(), cash, energy, settings: { mogulInfiniteEnergy: unlimited } });
    expect(checkResources(needsCash, needsEnergy)).toBe(answer);
    expect(said[0]).toBe(toast);
  },
);
