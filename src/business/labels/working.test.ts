/*
 * Plays through the dealings of a signed artist with the label: song approvals, ways to answer a
 * rejection, and the services. `signed` sets up a career with a deal, `setChance` fixes the luck,
 * and fake timers stand in for the wait before an answer. The tests then read the shared `state`,
 * the songs they passed in, or the pages that `page` recorded.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { pay } from '../../common/price';
import { setChance } from '../../core/chance';
import type { LabelDeal } from '../../core/record/business';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { PAID_PROMOS } from '../../music/promotion/paid-promo';
import { processLabelApprovals } from './answers';
import { songsToPlay, submitToAR } from './meeting';
import { acceptAnrRejection, fightAnrDecision, reviseForAnr } from './rejection';
import { askForStudioTime, requestLabelBudget, useLabelPR } from './services';

let page: PageRecord;
// The recorder and the timers are renewed for each test, so opened pages and waiting answers don't
// carry over.
beforeEach(() => {
  page = recordPage();
  vi.useFakeTimers();
});
// Luck and timers are global, so a fixed value left behind would decide the outcome of later
// tests.
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

/**
 * `deal` overrides the defaults of the label. `label` comes after `fields`, so a label has to be
 * changed through `deal`. Infinite energy is off to make energy count.
 */
function signed(deal: Partial<LabelDeal> = {}, fields: Partial<Career> = {}): Career {
  const label = { ...career().label, signed: true, name: 'Harbor', tier: 3, ...deal };
  return useCareer(
    career({ week: 10, cash: 100_000, settings: { mogulInfiniteEnergy: false }, ...fields, label }),
  );
}

// The first two rows share their luck and quality, so the single point between 81 and 80 decides
// the answer.
test.each([
  [81, 0.69, 'approved'],
  [80, 0.69, 'rejected'],
  [39, 0.31, 'rejected'],
])('with a relationship of %i and a luck of %d, a middling song is %s', (relationship, luck, answer) => {
  const single = song({ id: 1, status: 'unreleased', quality: 50 });
  signed({ relationship }, { songs: [single] });
  setChance(() => luck);
  submitToAR(1);
  // There is no answer until the timers have run.
  expect(single.approvalStatus).toBeUndefined();
  vi.advanceTimersByTime(2_000);
  expect(single.approvalStatus).toBe(answer);
  expect(page.opened).toEqual([['meetingVerdict', { id: 1, isLiked: answer === 'approved' }]]);
});

it('hears every song in the vault as often as the player likes', () => {
  const single = song({ id: 1, status: 'unreleased', quality: 50 });
  signed({ relationship: 60 }, { songs: [single, song({ id: 2, status: 'scheduled' })] });
  // The scheduled song isn't offered for a hearing.
  expect(songsToPlay().map(({ id }) => id)).toEqual([1]);
  // Submits twice before the timers run. The approval below adds 5 to the relationship, not 10, so
  // the second submission has no effect of its own.
  const play = (luck: number) => {
    setChance(() => luck);
    submitToAR(1);
    submitToAR(1);
    vi.advanceTimersByTime(2_000);
    return [single.approvalStatus, state.label.relationship];
  };
  // A rejection leaves the relationship alone, and a later answer replaces an earlier one, even an
  // approval.
  expect([play(0.9), play(0), play(0.9)]).toEqual([
    ['rejected', 60],
    ['approved', 65],
    ['rejected', 65],
  ]);
});

// The song is checked again when the answer is due. First it is released during the wait, then the
// whole career is replaced by one whose song has the same id. Neither the old song nor the new one
// may get an answer.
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
  // All four start out rejected, and only the fourth is released. Quality 95 is close enough to
  // the top to show that a revision stops at 100.
  const [shelved, revised, fought, out] = [1, 2, 3, 4].map((id) =>
    song({ id, status: id === 4 ? 'released' : 'unreleased', approvalStatus: 'rejected', quality: 95 }),
  ) as [Career['songs'][0], Career['songs'][0], Career['songs'][0], Career['songs'][0]];
  signed({ trust: 10, relationship: 70 }, { songs: [shelved, revised, fought, out] });
  acceptAnrRejection(1);
  reviseForAnr(2);
  reviseForAnr(2);
  // Released songs can't be revised.
  reviseForAnr(4);
  // The calls so far have cost 23,000 in all.
  expect([state.cash, revised.quality]).toEqual([77_000, 100]);
  // A luck of 0.5 loses the fight and 0.49 wins it. The song stays rejected after the loss, so it
  // can be fought for again.
  setChance(() => 0.5);
  fightAnrDecision(3);
  expect(fought.approvalStatus).toBe('rejected');
  setChance(() => 0.49);
  fightAnrDecision(3);
  expect([state.label.trust, state.label.relationship]).toEqual([0, 30]);
  expect([shelved, revised, fought, out].map(({ approvalStatus }) => approvalStatus)).toEqual([
    'shelved',
    'pending',
    'approved',
    'rejected',
  ]);
  // A revised song stays pending in the week of its revision, so the week has to move on before
  // the label answers.
  state.week += 1;
  processLabelApprovals([]);
  expect(revised.approvalStatus).toBe('approved');
});

it('says why a song was not liked', () => {
  // The review was due in week 1 and the career is in week 10, so it is answered at once. The low
  // quality is what the mail has to name, since the relationship is good.
  const single = song({ status: 'unreleased', quality: 5, approvalStatus: 'pending', reviewDueWeek: 1 });
  signed({ relationship: 70 }, { songs: [single], buzz: 2_000 });
  setChance(() => 0.99);
  processLabelApprovals([]);
  expect(state.emails[0]!.body).toContain('I hear a demo');
});

it('studio time is paid for in goodwill, while there is some', () => {
  signed({ relationship: 34 }, { energy: 90 });
  askForStudioTime();
  // Energy stops at 100 instead of reaching 110. The relationship falls to 29, one below the
  // minimum, so the next request throws.
  expect([state.energy, state.skills.production, state.label.relationship]).toEqual([100, 2, 29]);
  expect(askForStudioTime).toThrow("Label won't book it.");
});

it('promotion is paid in cash, whatever the label has granted', () => {
  signed({ relationship: 60, tier: 1 }, { energy: 100, cash: 2_600 });
  requestLabelBudget();
  expect(requestLabelBudget).toThrow('You still have budget left.');
  const granted = state.label.budgetPool;
  // The price is 2,500, which leaves 100 in cash. An unchanged pool shows that the grant wasn't
  // touched.
  pay(PAID_PROMOS.influencer.price);
  expect([state.cash, state.label.budgetPool]).toEqual([100, granted]);
});

it('the promo budget depends on the size of the label', () => {
  signed({ relationship: 60, priority: 60, tier: 2 });
  requestLabelBudget();
  expect(state.label.budgetPool).toBe(10_000);
});

// Costs are for tier 3, the default of `signed`. The crisis row starts at 60, where the
// relationship already counts as healthy, so only the cash changes.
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
  // A second use straight afterwards costs the same again.
  useLabelPR(service);
  expect(100_000 - state.cash).toBe(2 * cost);
});
