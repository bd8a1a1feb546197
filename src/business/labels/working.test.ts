import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { pay } from '../../common/price';
import { setChance } from '../../core/chance';
import type { LabelDeal } from '../../core/record/business';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { bestOf } from '../../music/catalog/pick-song';
import { PAID_PROMOS } from '../../music/promotion/paid-promo';
import { processLabelApprovals } from './answers';
import { canDoWithout, songsToPlay, submitToAR } from './meeting';
import { acceptAnrRejection, fightAnrDecision, reviseForAnr } from './rejection';
import { askForStudioTime, requestLabelBudget, useLabelPR } from './services';
import { shelvedBy } from './standing';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  vi.useFakeTimers();
});
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

function signed(deal: Partial<LabelDeal> = {}, fields: Partial<Career> = {}): Career {
  const label = { ...career().label, signed: true, name: 'Harbor', tier: 3, ...deal };
  return useCareer(
    career({ week: 10, cash: 100_000, settings: { mogulInfiniteEnergy: false }, ...fields, label }),
  );
}

test.each([
  [81, 0.69, 'approved'],
  [80, 0.69, 'rejected'],
  [39, 0.31, 'rejected'],
])('with a relationship of %i and a luck of %d, a middling song is %s', (relationship, luck, answer) => {
  const single = song({ id: 1, status: 'unreleased', quality: 50 });
  signed({ relationship }, { songs: [single] });
  setChance(() => luck);
  submitToAR(1);
  expect(single.approvalStatus).toBeUndefined();
  vi.advanceTimersByTime(2_000);
  expect(single.approvalStatus).toBe(answer);
  expect(page.opened).toEqual([['meetingVerdict', { id: 1, isLiked: answer === 'approved' }]]);
});

it('hears a song once a week, and never again after a yes', () => {
  const single = song({ id: 1, status: 'unreleased', quality: 50 });
  signed({ relationship: 60 }, { songs: [single] });
  const play = (luck: number) => {
    setChance(() => luck);
    submitToAR(1);
    submitToAR(1);
    vi.advanceTimersByTime(2_000);
    return [single.approvalStatus, state.label.relationship];
  };
  const answers = [play(0.9), play(0)];
  state.week += 1;
  answers.push(play(0), play(0.9));
  state.week += 1;
  answers.push(play(0.9));
  expect(answers).toEqual([
    ['rejected', 60],
    ['rejected', 60],
    ['approved', 65],
    ['approved', 65],
    ['approved', 65],
  ]);
});

it('is first played a single that needs its word, not the best track of an album or a song under review', () => {
  const ahead = { status: 'unreleased' } as const;
  const songs = [
    song({ ...ahead, id: 1, quality: 90, project: 7 }),
    song({ ...ahead, id: 2, quality: 80, approvalStatus: 'pending' }),
    song({ ...ahead, id: 3, quality: 60 }),
    song({ ...ahead, id: 4, quality: 70 }),
  ];
  signed({}, { songs });
  expect(bestOf(songsToPlay(), canDoWithout)?.id).toBe(4);
});

it('has nothing to say about a song that came out meanwhile, or in another career', () => {
  const single = song({ id: 1, status: 'unreleased' });
  signed({}, { songs: [single] });
  submitToAR(1);
  single.status = 'released';
  vi.advanceTimersByTime(2_000);
  single.status = 'unreleased';
  submitToAR(1);
  signed({}, { songs: [song({ id: 1, status: 'unreleased' })] });
  vi.advanceTimersByTime(2_000);
  expect([single, ...state.songs].map(({ approvalStatus }) => approvalStatus)).toEqual([
    undefined,
    undefined,
  ]);
});

it('a no can be taken, mended or fought', () => {
  const [shelved, revised, fought, out] = [1, 2, 3, 4].map((id) =>
    song({ id, status: id === 4 ? 'released' : 'unreleased', approvalStatus: 'rejected', quality: 95 }),
  ) as [Career['songs'][0], Career['songs'][0], Career['songs'][0], Career['songs'][0]];
  signed({ trust: 10, relationship: 70 }, { songs: [shelved, revised, fought, out] });
  acceptAnrRejection(1);
  reviseForAnr(2);
  reviseForAnr(2);
  // Released songs can't be revised.
  reviseForAnr(4);
  expect([state.cash, revised.quality]).toEqual([77_000, 100]);
  setChance(() => 0.5);
  fightAnrDecision(3);
  expect(fought.approvalStatus).toBe('rejected');
  setChance(() => 0.49);
  fightAnrDecision(3);
  expect([state.label.trust, state.label.relationship]).toEqual([0, 30]);
  fought.approvalStatus = 'rejected';
  setChance(() => 0.99);
  state.label.creativeControl = true;
  fightAnrDecision(3);
  expect([shelved, revised, fought, out].map(({ approvalStatus }) => approvalStatus)).toEqual([
    'shelved',
    'pending',
    'approved',
    'rejected',
  ]);
  state.week += 1;
  processLabelApprovals([]);
  expect(revised.approvalStatus).toBe('approved');
});

it('says why a song was not liked', () => {
  const single = song({ status: 'unreleased', quality: 5, approvalStatus: 'pending', reviewDueWeek: 1 });
  signed({ relationship: 70 }, { songs: [single], buzz: 2_000 });
  setChance(() => 0.99);
  processLabelApprovals([]);
  expect(state.emails[0]!.body).toContain('I hear a demo');
});

it('studio time is paid for in goodwill, while there is some', () => {
  signed({ relationship: 34 }, { energy: 90 });
  askForStudioTime();
  expect([state.energy, state.skills.production, state.label.relationship]).toEqual([100, 2, 29]);
  expect(askForStudioTime).toThrow("Label won't book it.");
});

test.each([
  ['well liked', 60, false],
  ['one point too many', 35.9, true],
  ['enough for the next week', 36, false],
  ['shelved anyway', 20, false],
])('a favor for an artist who is %s', (_who, relationship, isWarned) => {
  signed({ relationship });
  expect(shelvedBy(5) !== '').toBe(isWarned);
});

it('promotion is paid in cash, whatever the label has granted', () => {
  signed({ relationship: 60, tier: 1 }, { energy: 100, cash: 2_600 });
  requestLabelBudget();
  expect(requestLabelBudget).toThrow('You still have budget left.');
  const granted = state.label.budgetPool;
  pay(PAID_PROMOS.influencer.price);
  expect([state.cash, state.label.budgetPool]).toEqual([100, granted]);
});

test.each([
  ['a new artist', undefined, 15_000],
  ['after a premium renewal', 60, 22_500],
])('the promo budget of %s', (_who, priority, budget) => {
  signed({ relationship: 60, priority });
  requestLabelBudget();
  expect(state.label.budgetPool).toBe(budget);
});

test.each([
  ['press', 9_000, 65, 500, 50],
  ['crisis', 24_000, 60, 0, 50],
  ['interview', 4_500, 60, 200, 55],
] as const)('the press office: %s', (service, cost, relationship, buzz, trust) => {
  signed({ relationship: 60, trust: 50 }, { buzz: 0 });
  useLabelPR(service);
  expect([100_000 - state.cash, state.label.relationship, state.buzz, state.label.trust]).toEqual([
    cost,
    relationship,
    buzz,
    trust,
  ]);
  expect(() => useLabelPR(service)).toThrow("They've already done this for you this week.");
  state.week += 1;
  useLabelPR(service);
  expect(100_000 - state.cash).toBe(2 * cost);
});
