/*
 * Tests the weekly offers and the way into and out of a job. The functions return nothing, so the
 * tests read their results from the shared `state`. Each test first sets up its own career and
 * draws from a seeded chance.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { state } from '../../core/state';
import { answer, question } from '../../shell/overlays/question';
import { acceptJob, generateWeeklyJobs, quitJob } from './jobs';

beforeEach(() => {
  recordPage();
  // The same seed before each test makes the offers repeat from run to run.
  setChance(seededChance(2));
});
// Puts real randomness back, so that the seed doesn't outlive the test.
afterEach(() => setChance(Math.random));

it('offers six to eight jobs a week, within what an artist of the level can earn', () => {
  // Above level 10 the level sets no wage limit, which leaves the fixed limits for legal and
  // illegal work to be tested.
  useCareer(career({ careerLevel: 14 }));
  for (let week = 0; week < 100; week++) {
    generateWeeklyJobs();
    const { availableJobs: offers } = state;
    expect(offers.length).toBeGreaterThanOrEqual(6);
    expect(offers.length).toBeLessThanOrEqual(8);
    expect(new Set(offers.map(({ id }) => id)).size).toBe(offers.length);
    for (const { wage, weeks, isIllegal } of offers) {
      expect([wage >= 1_000, wage <= (isIllegal ? 50_000 : 20_000), weeks >= 2, weeks <= 12]).toEqual(
        Array(4).fill(true),
      );
    }
  }
});

it('hires once, and only who can do it', async () => {
  // Adds up to 29, one point short of the 30 asked below. One more point of production then
  // reaches it exactly, which is enough.
  useCareer(career({ skills: { ...career().skills, vocals: 10, writing: 10, production: 9 } }));
  generateWeeklyJobs();
  const [first, second] = state.availableJobs;
  // Changes the offer inside `state`, where `acceptJob` will look it up by its id.
  Object.assign(first!, { reqType: 'skill', reqVal: 30, weeks: 4 });
  acceptJob(first!.id);
  expect(state.job).toBeNull();
  state.skills.production = 10;
  acceptJob(first!.id);
  // With no requirement left, the job already held is the one reason to turn this offer down.
  Object.assign(second!, { reqType: 'none' });
  acceptJob(second!.id);
  expect(state.job).toMatchObject({ id: first!.id, weeksLeft: 4, earned: 0 });

  quitJob();
  // The job ends in the callback of the question, so nothing has changed until it's answered with
  // yes.
  await answer(question.value!, true);
  expect([state.job, state.jobHistory]).toMatchObject([
    null,
    [{ name: `${first!.name} (left)`, totalEarned: 0 }],
  ]);
});
