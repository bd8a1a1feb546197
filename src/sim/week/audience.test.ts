/*
 * Checks how a week wins and loses fans, and what the closing phase does to listeners, cash, worth
 * and lists. Most tests go through play, which installs a fresh career, runs one phase on a fresh
 * week and hands back the log as plain text, while the results are read from the shared state.
 * Chance is fixed at 0.5 and the neighbours are reset before each test, so the exact fan counts
 * depend on both.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { ListenerLedger } from '../../core/record/week';
import { state } from '../../core/state';
import { getSoundifyListenerCap } from '../model/monthly-listeners';
import { churn, growFans, moveAudience } from './audience';
import { setNeighbours } from './neighbours';
import { newWeek, type Week } from './week';

const WEEK = 300;

beforeEach(() => {
  setChance(() => 0.5);
  setNeighbours({});
});

/** Plays one phase of the week and returns the lines that it adds to the review. */
function play(phase: (week: Week) => void, fields: Partial<Career>, figures: Partial<Week>): string[] {
  // The recount of fans is marked as done by default, since it would otherwise raise the fans
  // before the growth under test. A test that wants the recount overrides the mark through its
  // fields, which are spread last.
  useCareer(career({ week: WEEK, _fanCatchupDone: true, ...fields }));
  const week = { ...newWeek(), ...figures };
  phase(week);
  return week.weeklyEventsLog.map(({ parts }) => parts.join(''));
}

describe('new fans', () => {
  // With 5,000 fans and this ceiling the headroom is 1 - 5,000 / 10,000 = 0.5, so half of the pull
  // counts. The other limits keep what newWeek gives them.
  const _ceil = { ...newWeek()._ceil, fansHard: 10_000 };
  const played = { totalWeeklyStreams: 3_500_000, releasedSongsCount: 20, _ceil };
  const followers = {
    instapicFollowers: 10_000,
    cliptokFollowers: 10_000,
    chirpFollowers: 10_000,
    ytSubscribers: 10_000,
  };

  // The plain case gains 677 fans, and the factors work on that number, rounded down: easy 677 ×
  // 1.5 = 1,015, hard 677 × 0.6 = 406, extreme 677 × 0.35 = 236, and silence 677 × 0.3 = 203.
  // Silence counts from week 209, as 208 is still allowed. Above the ceiling the headroom is 0, so
  // not even the minimum growth applies, and the 12,000 fans are kept rather than cut to 10,000.
  test.each<[what: string, fields: Partial<Career>, figures: Partial<Week>, fans: number]>([
    ['come with streams and songs', { fans: 5_000 }, {}, 5_677],
    ['come with buzz', { fans: 5_000, buzz: 1_000_000 }, {}, 5_717],
    ['come from the apps', { fans: 5_000, ...followers, videos: [{} as never] }, {}, 5_687],
    ['don’t come from apps that show nothing', { fans: 5_000, ...followers }, {}, 5_677],
    [
      'don’t come from old posts of the player',
      { fans: 5_000, ...followers, posts: [{ isPlayer: true, week: WEEK - 5 } as never] },
      {},
      5_677,
    ],
    ['come more easily', { fans: 5_000, difficulty: 'easy' }, {}, 6_015],
    ['come less easily', { fans: 5_000, difficulty: 'hard' }, {}, 5_406],
    ['hardly come', { fans: 5_000, difficulty: 'extreme' }, {}, 5_236],
    ['come rarely after years of silence', { fans: 5_000, ghostingWeeks: 209 }, {}, 5_203],
    ['are at least eight', { fans: 5_000 }, { totalWeeklyStreams: 1 }, 5_008],
    ['come until nobody is left', { fans: 9_999 }, { totalWeeklyStreams: 1e9 }, 10_000],
    ['don’t come to an artist who has more than the level holds', { fans: 12_000 }, {}, 12_000],
    ['don’t come without streams', { fans: 5_000 }, { totalWeeklyStreams: 0 }, 5_000],
    ['don’t come without songs', { fans: 5_000 }, { releasedSongsCount: 0 }, 5_000],
  ])('%s', (_what, fields, figures, fans) => {
    play(growFans, fields, { ...played, ...figures });
    expect(state.fans).toBe(fans);
  });

  test('are counted anew once in a career', () => {
    // The four followings add up to 40,000, which beats the 20,000 listeners, and 8,800 is 0.22 of
    // that sum. The week has no streams, so the recount is all that can change the fans.
    const fields = { fans: 100, listeners: 20_000, ...followers, _fanCatchupDone: false };
    expect(play(growFans, fields, { _ceil })).toEqual(['📊 Fanbase recalculated: 8.8K true fans.']);
    expect(state.fans).toBe(8_800);
    // The first run has set the mark in the state, so putting the fans back to 100 does not bring
    // the recount again.
    state.fans = 100;
    growFans(newWeek());
    expect(state.fans).toBe(100);
  });
});

// Week 16 is the last one without loss. Week 17 costs 0.00025 + 1 × 0.000025, and at week 86 the
// sum 0.00025 + 70 × 0.000025 reaches the cap of 0.002.
test.each([
  [16, 0],
  [17, 0.000275],
  [86, 0.002],
  [300, 0.002],
])('%i weeks after the last release %d of the fans go', (weeks, share) => {
  expect(churn(weeks)).toBeCloseTo(share, 10);
});

// For 100,000 fans the bar is the larger of 1,000 streams and 1% of the fans, here both 1,000, so
// 999 streams are one too few. The song is 299 weeks old, which costs the full 0.002, or 200 fans.
test.each<[what: string, figures: Partial<Week>, fans: number]>([
  ['go', { totalWeeklyStreams: 999 }, 99_800],
  ['stay while they play the music', { totalWeeklyStreams: 1_000 }, 100_000],
  ['stay while the buzz is borne', { _buzzStreamSupported: true }, 100_000],
  ['stay while the artist shows a sign of life', { artistActivityThisWeek: true }, 100_000],
])('fans of an artist without new music %s', (_what, figures, fans) => {
  play(moveAudience, { fans: 100_000, songs: [song({ releasedWeek: 1 })] }, figures);
  expect(state.fans).toBe(fans);
});

test('listeners are counted as the dashboard shows them once the week has lowered their cap', () => {
  const _recentSoundifyStreams = [9e6, 1e5, 1e5, 1e5];
  const soundifyAudience = { version: 3, benchmark: 0, quietWeeks: 0, lastDeclineWeek: 0 } as ListenerLedger;
  play(moveAudience, { listeners: 3e6, _recentSoundifyStreams, soundifyAudience }, {});
  // The cap is read after the phase, when the audience ledger has been updated. A listener count
  // limited by the cap from before that update could differ from it.
  expect(state.listeners).toBe(getSoundifyListenerCap());
});

test('the career is worth its cash, fame and songs, less what is owed', () => {
  const fields = { fans: 1_000, songs: [song({ releasedWeek: WEEK }), song({ status: 'unreleased' })] };
  // Cash is cut to 30e12 before the worth is taken, so the worth builds on the cut amount and not
  // on 40e12.
  play(moveAudience, { ...fields, cash: 40e12, loan: 600 }, {});
  expect([state.cash, state.netWorth]).toEqual([30e12, 30e12 + 9_500]);
  // The warning needs negative cash and no loan: the same debt with a loan of 1 stays silent.
  expect(play(moveAudience, { ...fields, cash: -1 }, {})).toEqual(['WARNING: Negative Balance']);
  expect(play(moveAudience, { ...fields, cash: -1, loan: 1 }, {})).toEqual([]);
  play(moveAudience, { cash: Number.NaN, buzz: Number.NaN }, {});
  expect([state.cash, state.buzz, state.netWorth]).toEqual([0, 0, 0]);
});

test('the newest mails and stories stay', () => {
  const list = (length: number) => Array.from({ length }, (_, id) => ({ id }) as never);
  play(moveAudience, { emails: list(30), news: list(30) }, {});
  expect([state.emails.length, state.news.length]).toEqual([25, 15]);
  // New entries stand at the front of these lists, so cutting the tail keeps id 0.
  expect(state.emails[0]!.id).toBe(0);
});
