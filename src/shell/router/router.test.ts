import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { modal, showModal } from '../overlays/modal';
import { openSheet, sheet } from '../overlays/sheet';
import { appOverlay } from '../phone/app-overlay-state';
import { displayRevision, onOpenRefresh, onRefresh, updateUI } from './refresh';
import { repairFigures } from './repair-figures';
import {
  afterViewChange,
  beforeViewChange,
  currentView,
  isBottomBarShown,
  routeViews,
  switchView,
} from './switch-view';
import { viewSignature } from './view-signature';

beforeEach(() => {
  useCareer(career());
  appOverlay.set(null);
});

test('a view change closes what lay over the game, and leaves a phone app open only over its hub', () => {
  const openAll = () => {
    showModal('Offer', 'Take it?');
    openSheet('Genre', 'Pop');
    appOverlay.set({ shows: 'loading' });
  };
  openAll();
  switchView('social');
  expect([modal.value, sheet.value, appOverlay.value]).toEqual([null, null, { shows: 'loading' }]);
  expect(isBottomBarShown()).toBe(false);

  openAll();
  switchView('world');
  expect([modal.value, sheet.value, appOverlay.value]).toEqual([null, null, null]);
  expect(isBottomBarShown()).toBe(true);

  switchView('alerts');
  expect(isBottomBarShown()).toBe(false);
});

test('a view can be sent elsewhere, or opened by its owner without ever being the current one', () => {
  const moments: string[] = [];
  beforeViewChange.set([['note', (view) => moments.push(`before ${view}`)]]);
  afterViewChange.set([['note', (view) => moments.push(`after ${view}`)]]);
  routeViews({
    redirect: (view) => (view === 'dashboard' ? 'world' : view),
    handedOver: { billboard: () => switchView('chart-detail') },
  });

  switchView('dashboard');
  expect(currentView.value).toBe('world');
  moments.length = 0;
  switchView('billboard');
  expect(currentView.value).toBe('chart-detail');
  expect(moments).toEqual([
    'before billboard',
    'before chart-detail',
    'after chart-detail',
    'after billboard',
  ]);
  routeViews({ redirect: (view) => view, handedOver: {} });
});

test('a burst of changes makes one refresh and one save; behind a phone app the dashboard rests', async () => {
  const page = recordPage();
  const [always, onlyOpen] = [vi.fn(), vi.fn()];
  onRefresh.set([['always', always]]);
  onOpenRefresh.set([['open', onlyOpen]]);
  const before = displayRevision.value;

  for (let call = 0; call < 10; call++) updateUI();
  await vi.waitFor(() => expect(displayRevision.value).toBe(before + 1));
  appOverlay.set({ shows: 'loading' });
  updateUI();
  await vi.waitFor(() => expect(displayRevision.value).toBe(before + 2));

  expect([always, onlyOpen].map((step) => step.mock.calls.length)).toEqual([2, 1]);
  expect(page.saves).toBe(2);
});

test('figures that are no numbers become some', () => {
  useCareer(career({ cash: '12' as never, fans: Number.NaN, buzz: 7, netWorth: undefined as never }));
  repairFigures();
  expect(state).toMatchObject({ cash: 0, fans: 0, buzz: 7, netWorth: 0 });
  useCareer(career({ cash: 40, netWorth: Number.NaN }));
  repairFigures();
  expect(state.netWorth).toBe(40);
});

test.each<[what: string, change: Partial<Career>, views: string[]]>([
  ['cash', { cash: 9 }, ['finance', 'skills', 'songs']],
  ['a skill', { skills: { vocals: 99 } as never }, ['skills']],
  ['the ledger', { transactions: [{}] as never }, ['finance']],
  ['the avatar alone', { avatar: 'other.svg' }, []],
])('%s changes what these views depend on: %s', (_what, change, views) => {
  const all = ['finance', 'skills', 'songs'] as const;
  const signatures = () => all.map((view) => viewSignature(view, 1));
  const before = signatures();
  Object.assign(state, change);
  const after = signatures();
  expect(all.filter((_, place) => before[place] !== after[place])).toEqual(views);
});
