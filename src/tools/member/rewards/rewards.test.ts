/*
 * Tests the daily streak, the monthly bonus, the gift for a new career and the cash grants against
 * a clock the tests move by hand. Each test starts a career with play, moves time or the week, and
 * compares cash and energy with exact sums.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { setClock } from '../../../core/clock';
import type { Career } from '../../../core/record/career';
import { appState } from '../../../core/slots/app-state';
import { state } from '../../../core/state';
import { closeModal, modal } from '../../../shell/overlays/modal';
import { claimMonthlyBonus, claimRealDaily, streakDay, timeToReward } from './daily';
import { claimDailyGodModeCash, claimDailyReward, claimWeeklyPremiumCash } from './grants';
import { checkDailyLogin } from './offer-tribute';

const HOUR = 3_600_000;
/**
 * Noon in local time, because the daily grant goes by the local calendar day.
 */
const NOON = new Date(2030, 0, 15, 12).getTime();
let time = NOON;
let page: PageRecord;

beforeEach(() => {
  time = NOON;
  // The clock reads the variable on each call, so changing time moves it at once.
  setClock(() => time);
  page = recordPage();
  // These fields belong to the device and not to a career, so a new career wouldn't clear what an
  // earlier test claimed.
  Object.assign(appState, {
    loginStreak: undefined,
    lastClaimTime: undefined,
    monthlyGiftAvailable: undefined,
  });
});
afterEach(() => setClock(() => Date.now()));

/**
 * No cash and limited energy, so that each reward shows up in full. Fields passed in override
 * these defaults.
 */
const play = (fields: Partial<Career> = {}) =>
  useCareer(career({ cash: 0, energy: 100, settings: { mogulInfiniteEnergy: false }, ...fields }));

test('the reward of the day comes every 24 hours, grows for a week and begins again', () => {
  play();
  const sums: number[] = [];
  for (let day = 1; day <= 8; day++) {
    const before = state.cash;
    claimRealDaily();
    expect(claimRealDaily).toThrow('Come back later!');
    sums.push(state.cash - before);
    // Stops one millisecond short of the full day to pin the exact limit. The step after it
    // completes the day, or adds 30 days once.
    time += 24 * HOUR - 1;
    expect(timeToReward()).toBe(1);
    // However long the player is away, the streak goes on.
    time += day === 3 ? 720 * HOUR : 1;
  }
  // The eighth claim pays the first day's sum again.
  expect(sums).toEqual([50_000, 150_000, 500_000, 1_000_000, 3_000_000, 5_000_000, 10_000_000, 50_000]);
  expect(state.transactions).toHaveLength(8);
  expect(state.energy).toBe(100 + 100 + 200 + 300 + 500 + 750 + 1_000 + 2_000 + 100);
  expect(page.toasts[3]).toMatchObject({ message: 'Day 4: $1M + 500 Energy' });
});

test('a clock that was set back brings no reward before its time', () => {
  play();
  claimRealDaily();
  // The claim was at noon and the clock now says 11, so the full 24 hours and the hour set back
  // remain.
  time -= HOUR;
  expect(claimRealDaily).toThrow('Come back later!');
  expect(timeToReward()).toBe(25 * HOUR);
});

// Zero and values that aren't numbers fall back to 1, while -3 is raised to 1 by the lower bound.
test.each([0, -3, 'two', Number.NaN])('a stored streak of %s is the first day', (loginStreak) => {
  Object.assign(appState, { loginStreak });
  expect(streakDay()).toBe(1);
});

test.each([
  [1_500, 2_000],
  [3_000, 2_000],
  [100, 1_100],
])('the bonus of the month turns %s energy into %s, once', (energy, after) => {
  // The bonus adds 1,000 energy up to 2,000: 1,500 would make 2,500 and is cut, 3,000 drops to the
  // limit, and 100 becomes 1,100.
  play({ energy });
  expect(claimMonthlyBonus).toThrow('unlocks at the start');
  appState.monthlyGiftAvailable = true;
  claimMonthlyBonus();
  expect([state.cash, state.energy]).toEqual([5_000_000, after]);
  expect(claimMonthlyBonus).toThrow();
});

test('a new career is offered its gift, which waits if the card is closed', () => {
  // The card opens through a delay of 1.5 seconds, so the fake timers must be in place before the
  // offer is made.
  vi.useFakeTimers();
  play({ energy: 490 });
  checkDailyLogin();
  vi.advanceTimersByTime(1_500);
  expect(modal.value?.title).toBe('God Mode Daily ☀️');
  vi.useRealTimers();
  closeModal();
  claimDailyReward();
  claimDailyReward();
  // 490 and 20 energy stop at 500. The second claim adds nothing, and the gift leaves no entry
  // among the transactions.
  expect([state.cash, state.energy, state.transactions]).toEqual([1_000, 500, []]);
});

test('one grant a day, and one a week of the game', () => {
  play({ week: 4 });
  claimDailyGodModeCash();
  expect(claimDailyGodModeCash).toThrow('once per day');
  claimWeeklyPremiumCash();
  expect(claimWeeklyPremiumCash).toThrow('this week');
  expect(state.cash).toBe(200_000_000);
  // From noon this reaches one in the morning, which is a new calendar day though fewer than 24
  // hours have passed.
  time += 13 * HOUR;
  state.week += 1;
  claimDailyGodModeCash();
  claimWeeklyPremiumCash();
  expect(state.cash).toBe(400_000_000);
});
