import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../testing/careers';
import { onCareerShown } from '../boot/load-career';
import { pending } from '../business/ventures/decisions';
import { state } from '../core/state';
import { hearFromDoctor } from '../life/death/doctor';
import { closeModal, showModal } from '../shell/overlays/modal';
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

const asked = () => page.opened.splice(0).map(([screen]) => screen);

test('what waits for an answer is asked after the review and after a reload, until it is answered', () => {
  const investments = [{ id: 3, type: 'club', name: 'Undertow' }] as never;
  useCareer(career({ date: new Date(2030, 0, 1, 12), deathDate: { year: 2030, month: 1 }, investments }));
  pending.set({ what: 'buyout', business: 3, offer: 9e5 });
  hearFromDoctor();
  showModal('Something else', 'First');
  onSummaryClosed.run();
  expect(asked()).toEqual([]);
  closeModal();
  vi.advanceTimersByTime(1_000);
  expect(asked()).toEqual(['doctorsLetter', 'decideForBusiness']);

  useCareer(structuredClone(state));
  state.emails[0]!.read = true;
  onCareerShown.run();
  expect(asked()).toEqual(['decideForBusiness']);
  pending.set(null);
  onCareerShown.run();
  expect(asked()).toEqual([]);
});
