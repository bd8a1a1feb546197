/*
 * Checks what a manager tells the player about release dates and label offers. The first tests
 * build a career with songs and albums in chosen states and compare the suggested weeks, the
 * candidates and the refusals of the scheduler. The later ones vary single terms of one fair
 * offer, so that a changed verdict can only come from the varied terms. All of them work on the
 * shared state, which is why each test sets its own career before it asks for anything.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../../testing/careers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { path } from '../../../shell/router/path';
import type { DealTerms, OutsideLabel } from '../../labels/offer';
import { hire } from '../contract';
import { managerWith } from '../roster';
import { targetWith } from '../work/campaign-target';
import { countReview, reviewDeal } from './deal-review';
import { openScheduler, releaseCandidates, timingAdvice } from './timing';

beforeEach(() => {
  recordPage();
});

// The last two columns are the week of the other release and the expected lead. Week 0 is no date,
// so the first three rows show the plain leads: 8 below quality 60, 4 below hype 500, otherwise 2.
// In the last row a lead of 2 means week 12, next to the release in week 13. Weeks 13 and 14 are
// too close as well, so the answer is 5, which is week 15.
test.each([
  ['a weak song', { quality: 59, promotionBudget: 900 }, 0, 8],
  ['a good one that nobody waits for', { quality: 60, promotionBudget: 499 }, 0, 4],
  ['a good one that is awaited', { quality: 60, promotionBudget: 500 }, 0, 2],
  ['another release in between', { quality: 60, promotionBudget: 500 }, 13, 5],
])('%s', (_case, fields: Partial<Song>, scheduledReleaseWeek, weeks) => {
  const songs = [
    song({ id: 7, status: 'unreleased', ...fields }),
    song({ status: 'scheduled', scheduledReleaseWeek }),
  ];
  useCareer(career({ week: 10, date: new Date(2025, 0, 1), songs }));
  const advice = timingAdvice(targetWith('song:7')!);
  expect([advice.ready, advice.weeks]).toEqual([true, weeks]);
  // Week 15 is still within two weeks of week 13, so the hint about the calendar is added to the
  // reason.
  expect(advice.reason.endsWith('review the calendar before confirming.')).toBe(scheduledReleaseWeek > 0);
});

test('the three that have waited longest are looked at, albums only by those who can', () => {
  const waiting = [4, 3, 2, 1].map((id) => song({ id, status: 'unreleased' }));
  const without = [
    song({ status: 'delisted' }),
    song({ status: 'vinyl-exclusive' }),
    song({ status: 'vinyl-scheduled' }),
    song({ status: 'unreleased', mateApprovalStatus: 'rejected' }),
  ];
  const songs = [...waiting, ...without, song()];
  useCareer(career({ cash: 9_000_000, songs, projects: [project({ id: 9 })] }));
  const keys = () => releaseCandidates().map(({ key }) => key);
  hire('indie');
  expect(keys()).toEqual(['song:1', 'song:2', 'song:3']);
  // Set directly, because hire() does nothing while another manager has a contract.
  state.management.managerId = 'growth';
  expect(keys()).toEqual(['album:9', 'song:1', 'song:2']);
  expect(timingAdvice(targetWith('album:9')!)).toMatchObject({ ready: false, date: 'Not ready' });
  // A label must approve songs before they get a date. Albums are submitted where their date is chosen.
  state.label.signed = true;
  expect(keys()).toEqual(['album:9']);
});

// Both releases are finished, so the timing advice itself is ready. The titles show that the later
// checks refuse, not the general "Release date unavailable".
test.each([
  ['an album that is too short for a date', 'album:9', false, 'Not Ready'],
  ['a song that a career break holds up', 'song:1', true, 'Paused during Short Reset'],
])('%s leaves the player with the manager', (_what, key, active, refusal) => {
  const album = project({ id: 9, status: 'unreleased' });
  const songs = [song({ status: 'unreleased', project: 9 }), song({ id: 1, status: 'unreleased' })];
  useCareer(career({ cash: 9_000_000, songs, projects: [album] }));
  hire('indie');
  state.management.managerId = 'growth';
  state.careerEvolution = { break: { active, type: 'short', remainingWeeks: 3 } } as never;
  // Two steps deep, so that going back before the refusal would shorten the path and fail the
  // test.
  const way = (['world', 'management'] as const).map((view) => ({ key: view, view, props: {} }));
  path.set(way);
  expect(() => openScheduler(key)).toThrow(expect.objectContaining({ title: refusal }));
  expect(path.value).toEqual(way);
});

const label: OutsideLabel = { id: 'x', predatory: false, baseRoyaltyOffer: 18, preferredGenres: ['Rock'] };
const offer: DealTerms = {
  labelId: 'x',
  name: 'Kite',
  advance: 50_000,
  royalty: 18,
  singles: 2,
  albums: 3,
  eps: 0,
  videos: 1,
  dealType: 'Standard',
  ownsMasters: true,
  creativeControl: true,
  moodScore: 1,
};

// A royalty of 12 is below the base of 18 and calls for negotiation, but lost masters or a 360
// deal outrank that. The target is the higher of base and offer, with a ceiling: 12 gives 18, and
// 70 is cut to 60.
test.each<[terms: Partial<DealTerms>, verdict: string, risk: RegExp, target: string]>([
  [{}, 'Worth considering', /^You keep your masters/, '18%'],
  [{ royalty: 12 }, 'Needs negotiation', /^You keep your masters/, '18%'],
  [{ royalty: 12, ownsMasters: false }, 'High risk', /would own your master/, '18%'],
  [{ royalty: 70, dealType: '360 Deal' }, 'High risk', /360 deal/, '60%'],
])('an offer with %o', (terms, verdict, risk, target) => {
  useCareer(career());
  const review = reviewDeal({ ...offer, ...terms }, label, managerWith('global')!);
  expect(review.verdict).toBe(verdict);
  expect(review.risks[0]).toMatch(risk);
  expect(review.executive).toContain(`about ${target} royalties`);
});

test('the same terms are one review, and changed ones another', () => {
  useCareer(career());
  const manager = managerWith('indie')!;
  // The second round repeats the key of the first and is skipped, so three rounds leave two
  // reviews and two notes.
  for (const advance of [1, 1, 2]) {
    const terms = { ...offer, advance };
    countReview(terms, reviewDeal(terms, label, manager), manager);
  }
  expect([state.management.results.reviews, state.management.activity.length]).toEqual([2, 2]);
});
