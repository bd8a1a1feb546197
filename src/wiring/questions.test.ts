/*
 * Checks when the game puts open questions to the player, such as a leak or an offer for a
 * business. Closing the week's review and showing the career both start the questions, which wait
 * while something else is in the way. Fake timers play the delays, and the recorded page tells
 * which screens were opened.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../testing/careers';
import { onCareerShown } from '../boot/load-career';
import { askOwner, pending } from '../business/ventures/decisions';
import { CAREER_LEVELS } from '../career/levels/career-levels.data';
import { celebratedLevel, endCelebration } from '../career/levels/level-up';
import { setPage } from '../core/page';
import { NotLoaded } from '../core/refusal';
import { state } from '../core/state';
import { leakMusic } from '../music/leaks/leak-music';
import { respond } from '../music/leaks/respond';
import { closeModal, showModal } from '../shell/overlays/modal';
import { path } from '../shell/router/path';
import { onSummaryClosed } from '../sim/week/end-of-week';
import './features';
import './load';
import './week';

let page: PageRecord;
beforeEach(() => {
  vi.useFakeTimers();
  page = recordPage();
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Empties the record as it reads it, so each call tells only what was opened since the last one.
 */
const asked = () => page.opened.splice(0).map(([screen]) => screen);

test('what waits for an answer is asked after the review and after a reload, until it is answered', () => {
  const investments = [{ id: 3, type: 'club', name: 'Undertow' }] as never;
  const secret = song({ status: 'unreleased' });
  useCareer(career({ songs: [secret], investments }));
  pending.set({ what: 'buyout', business: 3, offer: 9e5 });
  leakMusic({ album: null, tracks: [secret] });
  // An open modal holds both questions back until it is closed.
  showModal('Something else', 'First');
  onSummaryClosed.run();
  expect(asked()).toEqual([]);
  closeModal();
  vi.advanceTimersByTime(1_000);
  expect(asked()).toEqual(['showDecisionModal', 'decideForBusiness']);

  // The copied state stands in for a reload. The answered leak is not asked about again, but the
  // buyout is until `pending` is cleared.
  useCareer(structuredClone(state));
  respond(state.leakIncidents[0]!.id, 'ignore');
  onCareerShown.run();
  expect(asked()).toEqual(['decideForBusiness']);
  pending.set(null);
  onCareerShown.run();
  expect(asked()).toEqual([]);
});

test('a question whose part of the game has not come is asked again', async () => {
  useCareer(career({ investments: [{ id: 3, type: 'club', name: 'Undertow' }] as never }));
  pending.set({ what: 'buyout', business: 3, offer: 9e5 });
  // Only the first call fails. Exactly two calls within 20 seconds mean that it was tried again
  // once and then left alone.
  const open = vi.fn().mockRejectedValueOnce(new NotLoaded('Load Failed', 'Please try again.'));
  setPage({ open });
  onSummaryClosed.run();
  // The failure arrives through a promise, so the timers have to advance asynchronously for the
  // retry to be set at all.
  await vi.advanceTimersByTimeAsync(20_000);
  expect(open).toHaveBeenCalledTimes(2);
});

test('a business asks over the review, but not over a new career level', () => {
  useCareer(career({ investments: [{ id: 3, type: 'club', name: 'Undertow' }] as never }));
  pending.set({ what: 'lawsuit', business: 3, offer: 0 });
  // The review is on the path, yet only the celebration blocks: once it ends, the question comes
  // with the review still there.
  path.set([{ key: 'summary', view: 'summary', props: {} }]);
  celebratedLevel.set(CAREER_LEVELS[1]!);
  askOwner();
  vi.advanceTimersByTime(1_000);
  expect(asked()).toEqual([]);
  endCelebration();
  vi.advanceTimersByTime(1_000);
  expect(asked()).toEqual(['decideForBusiness']);
});
