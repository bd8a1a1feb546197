/*
 * Checks suspensions, appeals and the fresh start against a career that is suspended for 3 weeks
 * from week 10. The tests change the shared state directly, fix the outcome of chance with
 * setChance, and move fake timers forward to reach the decision on an appeal. The recorded page
 * shows which screens were opened.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { CHIRP_BANNED_WORDS } from '../../../common/banned-words';
import { addPostToFeed } from '../../../common/posts';
import { setChance } from '../../../core/chance';
import { state } from '../../../core/state';
import { appealOdds, submitChirpAppeal } from './appeal';
import { chirpStartFromScratch, liftServedSuspension, suspensionWeeksLeft } from './suspend';

let page: PageRecord;

// Each test gets its own career and page record, so changes that an earlier test made to the state
// don't carry over.
beforeEach(() => {
  vi.useFakeTimers();
  page = recordPage();
  useCareer(
    career({ name: 'Vera Lune', week: 10, chirpBanned: true, chirpBanWeek: 10, chirpBanDuration: 3 }),
  );
});
// The clock and the source of chance are shared by the whole module, so both are put back even for
// tests that left them alone.
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
});

it('is over when its weeks are, and what led to it stays on record', () => {
  state.chirpStrikes = 1;
  // The suspension ends in week 10 + 3 = 13. In the weeks before that, liftServedSuspension must
  // leave the ban in place.
  const weeks = [10, 11, 12, 13].map((week) => {
    state.week = week;
    liftServedSuspension();
    return [suspensionWeeksLeft(), state.chirpBanned];
  });
  expect(weeks).toEqual([
    [3, true],
    [2, true],
    [1, true],
    [0, false],
  ]);
  expect(state.chirpStrikes).toBe(1);
  // Older careers may not have stored the length of a suspension.
  Object.assign(state, { chirpBanned: true, chirpBanWeek: 10, chirpBanDuration: 0 });
  // The week is still 13 from the loop above. A stored length of 0 falls back to 4 weeks, so 10 +
  // 4 - 13 = 1 is left.
  expect(suspensionWeeksLeft()).toBe(1);
  // In week 99 no weeks are left, so only the permanent ban can keep the account from being opened
  // again.
  Object.assign(state, { chirpPermaBanned: true, week: 99 });
  liftServedSuspension();
  expect(state.chirpBanned).toBe(true);
});

// Fans raise the chance of a first appeal from 0.3 to 0.7. Later appeals do worse: the second
// needs 1,000 buzz to get back to 0.3, and the fourth is down to 0.05.
it.each([
  [0, 0, 1, 0.3],
  [10_000_000, 0, 1, 0.7],
  [0, 1_000, 2, 0.3],
  [0, 0, 4, 0.05],
])('with %i fans and %i buzz, appeal %i has a chance of %d', (fans, buzz, chirpAppealCount, odds) => {
  Object.assign(state, { fans, buzz, chirpAppealCount });
  expect(appealOdds()).toBeCloseTo(odds, 10);
});

it('refuses an appeal without a word, with a slur, or too soon', () => {
  expect(() => submitChirpAppeal(' ')).toThrow('Write your appeal first.');
  // The word is taken from the list itself, so the test holds for whatever the list contains.
  expect(() => submitChirpAppeal([...CHIRP_BANNED_WORDS][0]!)).toThrow('Remove hateful language');
  state.chirpAppealCooldownWeek = 11;
  expect(() => submitChirpAppeal('Please')).toThrow('You must wait 1 more week before');
  // A refused appeal leaves no trace: it isn't counted, and even the slur brings no moderation
  // warning.
  expect(state).toMatchObject({ chirpAppealed: false, chirpAppealCount: 0, chirpModerationWarnings: 0 });
});

it('an appeal that is granted costs some fans', () => {
  state.fans = 1_000;
  // Just below the 0.3 that the table above gives for a first appeal without fans, so the appeal
  // is granted.
  setChance(() => 0.29);
  submitChirpAppeal('Please');
  // Submitting only marks the appeal as pending. The ban holds until the decision comes 800 ms
  // later and takes 50 of the 1,000 fans.
  expect(state).toMatchObject({ chirpBanned: true, chirpAppealed: true });
  vi.advanceTimersByTime(800);
  expect(state).toMatchObject({ chirpBanned: false, chirpAppealed: false, fans: 950 });
  expect(page.opened).toEqual([['chirpAppealDecided', { isApproved: true, appeal: 1 }]]);
});

it('there is one appeal in a suspension, and after a refusal the next one waits', () => {
  setChance(() => 0.99);
  submitChirpAppeal('Please');
  // The first appeal is still pending, so this one is ignored without an error. The count of 1 and
  // the single opened screen below prove it.
  submitChirpAppeal('Please!');
  vi.advanceTimersByTime(800);
  expect(state).toMatchObject({ chirpBanned: true, chirpAppealCount: 1, chirpAppealCooldownWeek: 12 });
  expect(page.opened).toHaveLength(1);
  // The refusal in week 10 set the cooldown to week 12, so in week 11 one week is still to wait,
  // even with no appeal pending.
  Object.assign(state, { chirpAppealed: false, week: 11 });
  expect(() => submitChirpAppeal('Me again')).toThrow('1 more week');
});

it('the decision is never made in another career', () => {
  submitChirpAppeal('Please');
  // The career changes while the decision is pending. A chance of 0 would favour a grant, so an
  // unchanged ban and fan count show that the decision was dropped.
  useCareer(career({ chirpBanned: true, fans: 1_000 }));
  setChance(() => 0);
  vi.advanceTimersByTime(800);
  expect(state).toMatchObject({ chirpBanned: true, fans: 1_000 });
});

it('who starts from scratch has no followers, no badge, no past', () => {
  addPostToFeed('Ida', 'Hi');
  addPostToFeed('Vera Lune', 'Old me');
  Object.assign(state, { chirpGold: true, chirpBanCount: 3, chirpModerationWarnings: 2, chirpFollowers: 5 });
  chirpStartFromScratch();
  // Without a permanent ban the first call does nothing, so an account that is merely suspended
  // can't be reset this way.
  expect(state).toMatchObject({ chirpBanned: true, chirpBanCount: 3 });
  state.chirpPermaBanned = true;
  chirpStartFromScratch();
  // Only the player's own posts go. Ida's post stays in the feed.
  expect(state.posts.map(({ user }) => user)).toEqual(['Ida']);
  expect(state).toMatchObject({
    chirpBanned: false,
    chirpPermaBanned: false,
    chirpGold: false,
    chirpBanCount: 0,
    chirpModerationWarnings: 0,
    chirpFollowers: 0,
  });
});
