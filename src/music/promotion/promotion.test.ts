/*
 * Checks promotion by its effects on a career: cash, energy, hype, fans, buzz, posts and queued
 * pushes after a promotion, a teaser, a leak or an interview. The tests work on shared state, so
 * each one installs its own career, mostly through begin, and then compares exact figures. Luck is
 * fixed where an outcome depends on it and set back after each test. Page calls go to a record,
 * from which toasts can be read.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { keepHype, raiseHype } from './hype';
import {
  activeSongIntSession,
  answerSongPromo,
  shareSongInterview,
  startSongPromoInterview,
} from './interview/interview';
import { SONG_INTERVIEW_QUESTIONS } from './interview/questions.data';
import { executeUnreleasedPromo } from './paid-promo';
import { queuePostReleasePromo } from './post-release-push';
import { leakSnippet } from './teaser/leak-snippet';
import { postTeaser } from './teaser/teaser';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});
// Runs after a failed test too, so a fixed luck can't leak into the next one.
afterEach(() => setChance(Math.random));

/** A career with limited energy. */
function begin(one: Song, fields: Partial<typeof state> = {}): Song {
  const tired = career({ week: 12, cash: 10_000, energy: 100, fans: 0, buzz: 0, songs: [one], ...fields });
  tired.settings.mogulInfiniteEnergy = false;
  useCareer(tired);
  return one;
}
const ahead = (fields: Partial<Song> = {}) => song({ status: 'unreleased', ...fields });

describe('a push for a song that is out', () => {
  // Quality 0 falls back to 50, which gives 5,000; quality 3 gives 300 and is lifted to the least
  // strength of 500. The third is 7,000 + √10,000 × 42 + 500 × 12 = 17,200, and the star runs into
  // the cap.
  it.each([
    ['nobody knows the artist', { quality: 0 }, 0, 0, 5_000],
    ['a weak song', { quality: 3 }, 0, 0, 500],
    ['press', { quality: 70 }, 10_000, 500, 17_200],
    ['a star', { quality: 99 }, 1e12, 1e9, 2_500_000],
  ])('is as strong as song, fans and effort: %s', (_case, fields, fans, effort, strength) => {
    const out = begin(song(fields), { fans });
    expect(queuePostReleasePromo(out, 'blog', effort)).toBe(strength);
  });

  it('joins those of its kind and week, and is worth less each time', () => {
    const out = begin(song({ quality: 70 }), { fans: 10_000 });
    const push = () => queuePostReleasePromo(out, 'blog', 500);
    push();
    // The call returns its own strength, not the joined one. The joined push is √(34,400 ×
    // 17,200), rounded down to 24,324: the sum of both times the stronger, under the root.
    expect([push(), out.postReleaseCampaigns[0]?.weeklyBoost]).toEqual([17_200, 24_324]);
    push();
    queuePostReleasePromo(out, 'concert', 0);
    // A new week starts a new push, so the last blog entry is back at full strength with one
    // action. The third push of the old week had brought the first entry to √(51,600 × 17,200), or
    // 29,791.
    state.week += 1;
    push();
    expect(out.postReleaseCampaigns.map((each) => [each.type, each.weeklyBoost, each.actions])).toEqual([
      ['blog', 29_791, 3],
      ['concert', 11_200, 1],
      ['blog', 17_200, 1],
    ]);
  });
});

test('press and live shows make people wait for a song, or push one that is out', () => {
  const secret = begin(ahead({ quality: 80 }), { cash: 1_500 });
  executeUnreleasedPromo(secret.id, 'blog');
  // Demand is 500 × 1.4 + 80 × 30 = 3,100, and pre-saves are 500 × 0.12 = 60.
  expect(secret).toMatchObject({
    blogPromoCount: 1,
    promotionBudget: 500,
    preReleaseDemand: 3_100,
    preReleasePreSaves: 60,
  });
  expect([state.cash, state.buzz, state.energy]).toEqual([500, 5, 100]);
  // Only $500 is left of the $1,500, so a second round at $1,000 is refused.
  expect(() => executeUnreleasedPromo(secret.id, 'blog')).toThrow('You need $1.0K.');

  secret.status = 'released';
  executeUnreleasedPromo(secret.id, 'concert');
  expect([secret.promotionBudget, secret.postReleaseCampaigns.length, state.energy]).toEqual([500, 1, 100]);
});

test('a teaser is posted by hand, and paid for only when it can be', () => {
  const secret = begin(ahead({ promotionBudget: 9_800, teaserCount: 6 }), { chirpAutoPostOff: true });
  postTeaser(secret, 'Soon.');
  expect(state.posts[0]).toMatchObject({ text: 'Soon.', isPlayer: true });
  expect([secret.promotionBudget, secret.teaserCount, state.cash, state.energy]).toEqual([
    10_400, 7, 9_500, 85,
  ]);
  // Both are one short, and the cash is complained of first; the energy is named only once the
  // cash is enough.
  Object.assign(state, { cash: 499, energy: 14 });
  expect(() => postTeaser(secret, 'Soon.')).toThrow('Need $500.');
  state.cash = 500;
  expect(() => postTeaser(secret, 'Soon.')).toThrow('Need 15 Energy.');
  expect([state.posts.length, state.cash, state.energy]).toEqual([1, 500, 14]);
});

test('each promotion counts in full, however often it is repeated', () => {
  const secret = begin(ahead({ quality: 80 }));
  for (let time = 0; time < 3; time++) executeUnreleasedPromo(secret.id, 'concert');
  expect(secret).toMatchObject({ preReleaseDemand: 3 * 4_080, preReleasePreSaves: 3 * 144 });
  for (let time = 0; time < 3; time++) postTeaser(secret, 'Soon.');
  expect(state.buzz).toBe(3 * 12 + 3 * 10);
});

// The edges matter: 0.7 itself is not yet viral, and 0.3 is already a takedown. Hype grows by
// 2,500, 500 or nothing, while the price of $3,000 and 50 energy stays the same.
test.each([
  [0.71, 'viral', 14_500, 300],
  [0.7, 'discussed', 12_500, 0],
  [0.3, 'takedown', 12_000, 0],
])('a leak on purpose at luck %d: %s', (luck, outcome, hype, fans) => {
  const secret = begin(ahead({ promotionBudget: 12_000 }));
  setChance(() => luck);
  expect(leakSnippet(secret)).toBe(outcome);
  expect([secret.promotionBudget, secret.leakCount, state.fans]).toEqual([hype, 1, fans]);
  expect([state.cash, state.energy]).toEqual([7_000, 50]);
});

describe('an interview about a song', () => {
  // Reads the session anew for each answer, since the current question moves on after one.
  const giveRisky = () => {
    const interview = activeSongIntSession.value!;
    answerSongPromo(interview.questions[interview.qIndex]!.answers.find(({ risk }) => risk));
  };

  it('asks three different questions, each naming the song', () => {
    const out = begin(song({ title: 'Low Tide' }), { energy: 35 });
    startSongPromoInterview(out);
    const { questions } = activeSongIntSession.value!;
    expect(new Set(questions.map(({ tag }) => tag)).size).toBe(3);
    for (const { text } of questions) expect(text).toContain('"Low Tide"');
    for (const { asks } of SONG_INTERVIEW_QUESTIONS)
      expect(asks).toEqual(asks.filter((ask) => ask.includes('{song}')));
    expect([state.energy, out.interviewPromoCount]).toEqual([0, 1]);
    activeSongIntSession.set(null);
    expect(() => startSongPromoInterview(ahead())).toThrow('Need 40 Energy.');
  });

  it('begins anew while another one runs', () => {
    const out = begin(song(), { energy: 100 });
    startSongPromoInterview(out);
    answerSongPromo();
    startSongPromoInterview(out);
    // Both interviews are paid for: 100 − 2 × 35 leaves 30, with nothing given back for the one
    // broken off.
    expect([state.energy, out.interviewPromoCount]).toEqual([30, 2]);
    expect(activeSongIntSession.value?.qIndex).toBe(0);
  });

  // The edge lies at 0.45. There a gamble pays 1.8 times its fans and hype; just below, it loses
  // 0.4 times its fans and gains no hype.
  it.each([
    [0.45, [1_080, 900, 1_620, 1_260, 1_080, 1_440, 1_260, 1_440, 1_620, 1_800, 1_080, 1_260], 'Viral Clip!'],
    [0.449, [-240, 0, -360, 0, -240, 0, -280, 0, -360, 0, -240, 0], 'Backlash!'],
  ])('gambles at luck %d', (luck, effects, toast) => {
    const secret = begin(ahead());
    const got = SONG_INTERVIEW_QUESTIONS.flatMap((question) => {
      // Each start costs 40 energy, so six of them in a row need a refill.
      state.energy = 100;
      startSongPromoInterview(secret);
      const asked = { ...question, text: '' };
      // The question under test replaces the drawn ones. It stands twice, so one is still open
      // when the totals are read.
      activeSongIntSession.set({ ...activeSongIntSession.value!, questions: [asked, asked] });
      setChance(() => luck);
      giveRisky();
      setChance(Math.random);
      const { fansGained, hypeGained } = activeSongIntSession.value!;
      activeSongIntSession.set(null);
      return [fansGained, hypeGained];
    });
    expect(got).toEqual(effects);
    expect(page.toasts[0]?.title).toBe(toast);
  });

  it('raises hype before the release and queues a push after it, once', () => {
    const secret = begin(ahead({ promotionBudget: 9_500 }), { energy: 80 });
    const give = () => answerSongPromo({ text: '', style: '', fans: 1_000, hype: 600 });
    startSongPromoInterview(secret);
    // Taps past the third question must change nothing: hype grows by 3 × 600, not by 5 × 600.
    for (let tap = 0; tap < 5; tap++) give();
    expect([secret.promotionBudget, state.fans, state.buzz, state.posts.length]).toEqual([
      11_300, 900, 12, 1,
    ]);

    secret.status = 'released';
    state.fans = 0;
    startSongPromoInterview(secret);
    // Luck 0 makes the gambles backfire, and with no fans to lose the count must stay at 0.
    setChance(() => 0);
    for (let asked = 0; asked < 3; asked++) giveRisky();
    expect([secret.promotionBudget, state.fans]).toEqual([11_300, 0]);
    expect(secret.postReleaseCampaigns).toMatchObject([{ type: 'interview', weeklyBoost: 6_000 }]);
  });
});

test('a fan talks about the interview, and the player can', () => {
  const out = begin(song({ title: 'Low Tide' }));
  startSongPromoInterview(out);
  for (let asked = 0; asked < 3; asked++) answerSongPromo();
  shareSongInterview(out);
  // The player's post was shared last and stands first, before the fan's.
  expect(state.posts.map(({ text }) => text)).toEqual([
    "Just wrapped an interview about 'Low Tide'. It's coming. 🎤",
    'Vera Lune gave a fire interview about "Low Tide"! 🎤 Can\'t wait for this.',
  ]);
});

it('gives unreleased music its highest hype back at the next save', () => {
  const [ahead, out, busy] = [
    song({ status: 'unreleased', promotionBudget: 12_000 }),
    song({ promotionBudget: 12_000 }),
    song({ status: 'unreleased', promotionBudget: 12_000 }),
  ];
  useCareer(career({ songs: [ahead, out, busy], projects: [project({ promotionBudget: 12_000 })] }));
  // The first save records the heights that the next one can give back.
  keepHype();
  const works = [...state.songs, ...state.projects];
  for (const work of works) work.promotionBudget = 10_000;
  // Set to 1, this makes keepHype pass over the song, so it stays at the lowered 10,000, as the
  // released one does.
  busy._mogulPromoCaptureDepth = 1;
  keepHype();
  expect(works.map(({ promotionBudget }) => promotionBudget)).toEqual([12_000, 10_000, 10_000, 12_000]);
  // raiseHype records the new height itself: no save comes between the rise to 12,500 and the
  // drop, yet 12,500 comes back.
  raiseHype(ahead, 500);
  ahead.promotionBudget = 10_000;
  keepHype();
  expect(ahead.promotionBudget).toBe(12_500);
});
