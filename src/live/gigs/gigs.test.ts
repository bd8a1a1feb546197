import { beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { type GigId, gigsLeft, LOCAL_GIGS, performTourAction } from './gigs';
import { openMic } from './open-mic';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});

test.each<[GigId, energy: number, cash: number, fans: number, buzz: number]>([
  ['coffee', 10, 20, 5, 0],
  ['busk', 20, 30, 0, 0],
  ['openmic', 15, 0, 10, 5],
])('%s is played with the last energy', (id, energy, cash, fans, buzz) => {
  const nobody = { cash: 0, fans: 0, buzz: 0, settings: { mogulInfiniteEnergy: false } };
  useCareer(career({ ...nobody, energy }));
  performTourAction(id);
  expect([state.energy, state.cash, state.fans, state.buzz]).toEqual([0, cash, fans, buzz]);
  expect(page.toasts).toHaveLength(1);
  expect(() => performTourAction(id)).toThrow(/energy/i);
});

it('fills no more evenings of somebody who never tires', () => {
  useCareer(career({ week: 5, fans: 0 }));
  for (let gig = 0; gig < 10; gig++) performTourAction('coffee');
  expect(LOCAL_GIGS.map(gigsLeft)).toEqual([0, 0, 0]);
  // Reloading the career must not allow more gigs.
  useCareer(structuredClone(state));
  expect(() => performTourAction('coffee')).toThrow("That's enough for one week.");
  state.week = 6;
  performTourAction('coffee');
  expect(state.fans).toBe(55);
});

it('calls somebody whom few people know to one open mic a week', () => {
  useCareer(career({ week: 5, fans: 980, songs: [song()] }));
  expect(openMic()?.advice?.why).toBe(
    'An evening on stage brings you 10 new fans and 5 buzz, and costs no money.',
  );
  performTourAction('openmic');
  expect(openMic()).toBeUndefined();
  state.week = 6;
  expect(openMic()).toBeDefined();
  performTourAction('openmic');
  state.week = 7;
  expect(openMic()).toBeUndefined();
});

it.each([
  [4_999, true],
  [5_000, false],
])('fills the weeks until the first song can be paid: $%i', (cash, isCalled) => {
  useCareer(career({ cash, fans: 0 }));
  expect(openMic() !== undefined).toBe(isCalled);
});
