/*
 * Plays gigs through `performTourAction` and checks the resulting energy, cash, fans, buzz and
 * toast, and that thirty gigs in one week all count.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { type GigId, performTourAction } from './gigs';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // A fixed chance makes the busking pay predictable: `whole(10, 50)` gives the expected 30.
  setChance(() => 0.5);
});

test.each<[GigId, energy: number, cash: number, fans: number, buzz: number]>([
  ['coffee', 10, 20, 5, 0],
  ['busk', 20, 30, 0, 0],
  ['openmic', 15, 0, 10, 5],
])('%s is played with the last energy', (id, energy, cash, fans, buzz) => {
  const nobody = { cash: 0, fans: 0, buzz: 0, settings: { mogulInfiniteEnergy: false } };
  // Energy equals the price exactly, so the first gig leaves 0 and the second must throw.
  useCareer(career({ ...nobody, energy }));
  performTourAction(id);
  expect([state.energy, state.cash, state.fans, state.buzz]).toEqual([0, cash, fans, buzz]);
  expect(page.toasts).toHaveLength(1);
  expect(() => performTourAction(id)).toThrow(/energy/i);
});

it('can be played as often as the player likes', () => {
  useCareer(career({ week: 5, fans: 0 }));
  for (let gig = 0; gig < 30; gig++) performTourAction('coffee');
  expect(state.fans).toBe(150);
});
