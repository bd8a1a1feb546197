/*
 * Checks what a player earns and pays on Chirp: ad income, the subscription and the engagement
 * figure. The tests start from a new career in week 7 with a new page record, write straight into
 * the shared state, call the real functions and then read back amounts, ticks and opened screens.
 * Refusals are expected as thrown errors, and the state after them shows that nothing was charged
 * or switched on.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { chirpAdsBeforeBlue, chirpAdsWithBlue } from '../../../common/chirp-ads';
import { reachOfPlayer } from '../../../common/post-reach';
import { atLuck } from '../../../core/chance';
import { makePost, noReach } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { playerTick } from '../ticks';
import { activateChirpBlue, cancelChirpBlue } from './chirp-blue';
import { engagementRate, toggleChirpMonetization } from './monetisation';

let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career({ week: 7 }));
});

it('pays for ads from ten thousand followers on, and goes on when they leave', () => {
  state.chirpFollowers = 9_999;
  expect(() => toggleChirpMonetization(true)).toThrow('Need 10,000 followers');
  state.chirpFollowers = 10_000;
  state.chirpBanned = true;
  expect(() => toggleChirpMonetization(true)).toThrow('while suspended');
  state.chirpBanned = false;
  expect(chirpAdsWithBlue()).toBe(0);
  toggleChirpMonetization(true);
  expect(chirpAdsWithBlue()).toBe(12);
  // Ads stay on below the limit, because followers are only counted when ads are switched on.
  // 10,000 followers bring 12, so 8,000 come to 9.6, which is expected as 9.
  state.chirpFollowers = 8_000;
  expect(chirpAdsWithBlue()).toBe(9);
  expect(page.opened).toEqual([['renderChirpCreatorStudio']]);
});

it('Chirp Blue adds a fifth to what ads pay, but not to the figure of the creator studio', () => {
  Object.assign(state, { chirpFollowers: 1_000_000, chirpMonetized: true });
  expect([chirpAdsWithBlue(), chirpAdsBeforeBlue()]).toEqual([1_200, 1_200]);
  state.chirpBlue = true;
  expect([chirpAdsWithBlue(), chirpAdsBeforeBlue()]).toEqual([1_440, 1_200]);
});

it('gives subscribers of Chirp Blue the reach that they pay for', () => {
  Object.assign(state, { cash: 999, chirpFollowers: 1_000_000 });
  const views = () => atLuck(0.5, () => reachOfPlayer('Tonight!').views);
  const before = views();
  activateChirpBlue();
  // The second call must neither charge again nor throw, although the 499 left would be too little
  // for a new subscription.
  activateChirpBlue();
  expect([state.cash, state.chirpBlueWeek, views() / before]).toEqual([499, 7, expect.closeTo(1.2)]);
  expect(playerTick()).toBe('blue');
  cancelChirpBlue();
  expect([views(), playerTick()]).toEqual([before, null]);
  expect(activateChirpBlue).toThrow('Need $500 to subscribe.');
  expect([state.cash, state.chirpBlue]).toEqual([499, false]);
});

it.each([
  [20_000, 10, 4_000, '2.0'],
  [3, 2, 900, '15.0'],
  [0, 2, 900, '0.0'],
  [20_000, 0, 0, '0.0'],
])('%i followers, %i posts with %i likes: %s%% engagement', (followers, count, likes, rate) => {
  state.chirpFollowers = followers;
  // Without posts this is 0 / 0 and gives NaN, but then the list below is empty and the value is
  // not used.
  const stats = { ...noReach(), likes: likes / count };
  const post = makePost({ user: '', handle: '', text: '', week: 1, isPlayer: true, stats });
  expect(engagementRate(Array.from({ length: count }, () => post))).toBe(rate);
});
