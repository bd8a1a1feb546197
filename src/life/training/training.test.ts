/*
 * Checks lessons, practice, livestreams and naps against a fresh career with 10,000 in cash and a
 * fixed chance. The tests work on the shared `state`, which is set up anew before each, and read
 * back levels, cash, energy or messages.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { freshSession } from '../../music/studio/new-session';
import { expectedPoints } from '../../music/studio/quality';
import { levelOf, performAction, recoverEnergy, trainingPrice, trainSkill } from './training';

const LIMITED = { mogulInfiniteEnergy: false };

beforeEach(() => {
  // Above the 0.2 that a double gain needs, so each lesson brings one level.
  setChance(() => 0.5);
  recordPage();
  useCareer(career({ week: 3, cash: 10_000, fans: 100 }));
});

it('trains as long as there is cash, each lesson dearer than the last, and books nothing', () => {
  for (let lesson = 0; lesson < 7; lesson++) trainSkill('vocals');
  // Seven lessons from level 10 cost 100, 110 and so on up to 160, which makes 910 or 7 * 130.
  expect([state.skills.vocals, state.cash]).toEqual([17, 10_000 - 7 * 130]);
  expect(state.transactions).toEqual([]);
  trainSkill('management');
  expect(state.skills.management).toBe(11);
});

it('tells whole levels, also of a skill that has grown a little by itself', () => {
  const { toasts } = recordPage();
  // 99.4 has room for 0.6 of a level, which rounds up to 1 in the message while the level stops at
  // 100.
  for (const level of [15.099999999999982, 99.4]) {
    state.skills.management = level;
    trainSkill('management');
  }
  expect(toasts.map(({ message }) => message)).toEqual(Array(2).fill('Management increased by 1!'));
});

it('ends at 100 and costs nothing then, but practice goes on', () => {
  // Now a lesson would bring two levels, but from 99 there is room for one.
  setChance(() => 0.1);
  state.skills.vocals = 99;
  expect(trainingPrice('vocals').cash).toBe(990);
  trainSkill('vocals');
  expect(state.skills.vocals).toBe(100);
  const { cash } = state;
  expect(() => trainSkill('vocals')).toThrow('This skill is already at level 100!');
  for (let time = 0; time < 2; time++) performAction('practice');
  expect([state.skills.vocals, levelOf('vocals')]).toEqual([102, 100]);
  expect(state.cash).toBe(cash);
});

it('asks only for energy where energy can run out', () => {
  Object.assign(state, { settings: LIMITED, energy: 100 });
  // Five sessions of 20 use up the 100 energy. The nap brings back 20, which pays for two
  // livestreams of 10, and these add at least 5 fans each.
  for (let session = 0; session < 5; session++) trainSkill('writing');
  expect(() => trainSkill('writing')).toThrow('You need 20 Energy');
  expect(() => performAction('practice')).toThrow('Need 20 Energy!');
  recoverEnergy();
  expect(state.energy).toBe(20);
  performAction('social');
  performAction('social');
  expect([state.energy, state.fans > 109]).toEqual([0, true]);
});

// In the last row energy is full too, but the missing dollar is what the player is told about.
it.each([
  [90, 1_000, undefined, 100],
  [100, 1_000, 'Energy is already full.', 100],
  [100, 49, 'Need $50 for a nap.', 100],
])('a nap with %i energy and $%i', (energy, cash, refusal, after) => {
  Object.assign(state, { settings: LIMITED, energy, cash });
  if (refusal) expect(recoverEnergy).toThrow(refusal);
  else recoverEnergy();
  expect(state.energy).toBe(after);
});

it('changes what it promises: better songs', () => {
  const points = () => expectedPoints(freshSession(), state.skills);
  const before = points();
  state.skills.writing += 30;
  expect(points() - before).toBeCloseTo(6.5);
});
