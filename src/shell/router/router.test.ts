/*
 * Walks the phone's views and apps with `switchView`, `openApp` and `goBack`, then compares `path`
 * and the overlays in front of it with the expected order. `shown` flattens both into one list.
 * Further tests cover what hangs on a view change or a redraw: the remembered view, waiting cards,
 * the refresh, repaired figures and view signatures. `recovery-view` is imported for its side
 * effect, since it subscribes to `path` as it loads. Tests that need views with special rules hand
 * them in through `provideFeatures`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { provideFeatures } from '../features';
import { askModal, closeModal, modal, showModal, whenFree } from '../overlays/modal';
import { confirmSheet, question } from '../overlays/question';
import { openSheet, sheet } from '../overlays/sheet';
import { closeApp, openApp } from '../phone/open-app';
import { displayRevision } from '../revision';
import { enter as enterFromWorld } from '../world/destinations';
import { currentView, goBack, isInApp, isView, path } from './path';
import './recovery-view';
import { onOpenRefresh, onRefresh, updateUI } from './refresh';
import { repairFigures } from './repair-figures';
import { isBottomBarShown, openTab, switchView } from './switch-view';
import { viewSignature } from './view-signature';
import { withoutScreen } from './without-screen';

provideFeatures([
  {
    apps: ['ClipTok', 'Chirp'].map((name) => ({ keys: [name], mark: '', load: async () => () => null })),
  },
]);

// `path` and `isFromWorld` are career memory, so a new career empties the way and no test starts
// where another ended.
beforeEach(() => {
  useCareer(career());
});

/** What is on the screen, from back to front. */
const shown = () => [
  ...path.value.map((place) => (isView(place) ? place.view : place.key)),
  ...[sheet.value?.title, question.value?.title, modal.value?.title].filter(Boolean),
];

test('everything that is open closes in one order, down to the hub', () => {
  switchView('songs');
  switchView('track-detail', { id: 1 });
  void openApp('ClipTok');
  // The sheet has to come after the views, because `switchView` goes through `enter`, which closes
  // it.
  openSheet('Sound', 'Choose');
  showModal('Viral', 'Look!');
  const steps: unknown[] = [];
  // Each step is noted after the press has taken effect, so the card is already gone from the
  // first entry. Four presses succeed. The fifth finds songs alone on the way, where `stepOut`
  // returns false and ends the loop.
  while (goBack()) steps.push(shown().join(' > '));
  expect(steps).toEqual([
    'songs > track-detail > app ClipTok > Sound',
    'songs > track-detail > app ClipTok',
    'songs > track-detail',
    'songs',
  ]);
});

test('a place that was left by its own way back is not met again', () => {
  const back = () => {
    switchView('full-list', { type: 'projects' });
    return true;
  };
  provideFeatures([{ views: { 'project-detail': { draw: () => null, back } } }]);
  switchView('songs');
  switchView('project-detail', { id: 1 });
  // The view's own `back` makes the way songs, project-detail, full-list. `leaveBy` sees that the
  // last place has changed and takes project-detail out, or the next press would lead back into
  // it.
  goBack();
  expect(shown()).toEqual(['songs', 'full-list']);
  goBack();
  expect(shown()).toEqual(['songs']);
});

test('a place is on the way once, a hub begins a new one, and what only passes is not on it', () => {
  provideFeatures([{ views: { loading: { draw: () => null, passes: true } } }]);
  switchView('songs');
  switchView('catalog');
  // A passing view is on the way while it shows. The next call of `enter` filters it out.
  switchView('loading', { week: 1, tip: '' });
  switchView('track-detail', { id: 1 });
  switchView('fan-breakdown');
  expect(shown()).toEqual(['songs', 'catalog', 'track-detail', 'fan-breakdown']);
  // The key is the view's name plus its props as JSON. This one equals the key at index 1, so the
  // way is cut to its first two places instead of growing to five.
  switchView('catalog');
  expect(shown()).toEqual(['songs', 'catalog']);
  switchView('world');
  expect(shown()).toEqual(['world']);
});

test.each([
  ['radio', true, 'world'],
  ['jobs', false, 'dashboard'],
])('%s leaves World for the %s place', async (view, returns, leadsTo) => {
  switchView('world');
  await enterFromWorld({ key: view, label: '', icon: '', returns, open: () => switchView('finance') });
  // With `isFromWorld` set, the dashboard turns into World. Arriving there clears the flag, so the
  // detour happens once.
  switchView('dashboard');
  expect(shown()).toEqual([leadsTo]);
  openTab('dashboard');
  expect(shown()).toEqual(['dashboard']);
});

test.each([
  ['interviews', 'dashboard'],
  ['management', 'world'],
] as const)('after the way back from %s, the way home leads to the %s', async (view, leadsTo) => {
  switchView('world');
  await enterFromWorld({ key: view, label: '', icon: '', returns: true, open: () => switchView(view) });
  // `stepOut` clears `isFromWorld` when World shows again, except after a view in `OVER_WORLD`.
  // Interviews isn't one, so the dashboard opens at once. Management is, so the first call leads
  // to World, which clears the flag for the second.
  goBack();
  for (const place of [leadsTo, 'dashboard']) {
    switchView('dashboard');
    expect(shown()).toEqual([place]);
  }
});

test('going back neither answers a question nor gets past it', () => {
  switchView('songs');
  switchView('catalog');
  confirmSheet('Post it?');
  // True means that the press was dealt with, not that something closed.
  expect([goBack(), question.value?.message, currentView.value]).toEqual([true, 'Post it?', 'catalog']);
});

test('a place may have pages of its own, and may hold the player until it is over', () => {
  const page = recordPage();
  let [pages, show] = [1, 'The show is still on.'];
  const draw = () => null;
  provideFeatures([{ views: { radio: { draw, back: () => pages-- > 0, holds: () => show && show } } }]);
  switchView('world');
  switchView('radio');
  // `holds` is asked before `back`, so this press shows the toast and leaves `pages` at 1.
  expect([goBack(), shown(), page.toasts.map(({ message }) => message)]).toEqual([
    true,
    ['world', 'radio'],
    [show],
  ]);
  // Without a screen the rules of a place don't count, so the player gets out although the show is
  // still on.
  withoutScreen.add('radio');
  goBack();
  expect(shown()).toEqual(['world']);
  withoutScreen.delete('radio');
  switchView('radio');
  show = '';
  // An empty reason doesn't hold. `back` finds 1 > 0 and uses the press up inside the view. At the
  // next press 0 > 0 is false, and `stepOut` leads to World.
  goBack();
  expect(shown()).toEqual(['world', 'radio']);
  goBack();
  expect(shown()).toEqual(['world']);
});

test('a lost page comes back to the view that the player was in last, or to a lighter one', () => {
  const stored = new Map<string, string>();
  vi.stubGlobal('sessionStorage', { setItem: (key: string, text: string) => stored.set(key, text) });
  // A map keeps the order in which its keys were first set, so the view comes before its props
  // however often both are overwritten.
  const remembered = () => [...stored.values()];
  switchView('songs');
  switchView('track-detail', { id: 1 });
  expect(remembered()).toEqual(['track-detail', '{"id":1}']);
  switchView('chart-detail');
  expect(remembered()).toEqual(['billboard', '{}']);
  goBack();
  expect(remembered()).toEqual(['track-detail', '{"id":1}']);
  goBack();
  expect(remembered()).toEqual(['songs', '{}']);
  switchView('summary');
  switchView('save-slots');
  expect(remembered()).toEqual(['songs', '{}']);
  vi.unstubAllGlobals();
});

test('while a view confines the player, cards wait, and a lost page never comes back to it', () => {
  vi.useFakeTimers();
  const setItem = vi.fn();
  vi.stubGlobal('sessionStorage', { getItem: () => null, setItem });
  let isConfined = true;
  const draw = () => null;
  const views = {
    jail: { draw, confines: () => isConfined },
    timeline: { draw, opensInCell: true },
  } as const;
  provideFeatures([{ views }]);
  switchView('songs');
  expect(currentView.value).toBe('jail');
  // The view is skipped because it has a `confines` rule at all, whatever the rule returns. This
  // must be checked before the timeline opens, which has no such rule and would be remembered.
  expect(setItem).not.toHaveBeenCalled();
  whenFree(() => showModal('Leaked', () => null));
  vi.advanceTimersByTime(5_000);
  expect(modal.value).toBeNull();
  switchView('timeline');
  expect(currentView.value).toBe('timeline');
  switchView('dashboard');
  expect(currentView.value).toBe('jail');
  isConfined = false;
  vi.advanceTimersByTime(500);
  expect(modal.value?.title).toBe('Leaked');
  modal.set(null);
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a view change closes what lay over the game, and leaves a phone app open only over its hub', () => {
  switchView('social');
  void openApp('Chirp');
  openSheet('Genre', 'Pop');
  // `enter` cuts the way down to the hub, and `switchView` then puts the app back on top. The
  // sheet stays closed.
  switchView('social');
  expect(shown()).toEqual(['social', 'app Chirp']);
  expect(isBottomBarShown()).toBe(false);
  switchView('world');
  expect([isInApp(), isBottomBarShown()]).toEqual([false, true]);
  switchView('alerts');
  expect(isBottomBarShown()).toBe(false);
});

test('a card that waits for an answer is neither replaced nor lost', async () => {
  askModal('The police', 'Run or stay?');
  showModal('Level 2', 'Congratulations');
  switchView('summary');
  expect(modal.value?.title).toBe('The police');
  closeModal();
  // The answer's own card is shown in the same turn as the closing, so it comes before the one
  // that waits.
  showModal('You ran', 'Nobody followed.');
  await Promise.resolve();
  expect(modal.value?.title).toBe('You ran');
  closeModal();
  await Promise.resolve();
  expect(modal.value?.title).toBe('Level 2');
});

test('a new card replaces the one before, and a view change hides it unless the same tap has opened it', () => {
  vi.useFakeTimers();
  showModal('Offer', 'Take it?');
  showModal('On Air', 'They play your song.');
  switchView('summary');
  expect(modal.value?.title).toBe('On Air');
  vi.advanceTimersByTime(1);
  switchView('world');
  expect(modal.value).toBeNull();
  vi.useRealTimers();
});

test('another career starts with nothing of this one open', () => {
  switchView('track-detail', { id: 1 });
  askModal('Your label', 'Sign?');
  showModal('Later', 'Something else');
  openSheet('Genre', 'Pop');
  confirmSheet('Sell?');
  useCareer(career());
  // `currentView` is derived from `path`, so an empty way gives an empty name.
  expect([shown(), currentView.value]).toEqual([[], '']);
  closeModal();
  expect(modal.value).toBeNull();
});

test('a burst of changes makes one refresh and one save; behind a phone app the dashboard rests', async () => {
  const page = recordPage();
  const [always, onlyOpen] = [vi.fn(), vi.fn()];
  onRefresh.set([['always', always]]);
  onOpenRefresh.set([['open', onlyOpen]]);
  const before = displayRevision.value;

  for (let call = 0; call < 10; call++) updateUI();
  // `refresh` raises the revision and saves in the same run, so waiting for the number is enough
  // to count the saves as well.
  await vi.waitFor(() => expect(displayRevision.value).toBe(before + 1));
  switchView('social');
  void openApp('Chirp');
  updateUI();
  await vi.waitFor(() => expect(displayRevision.value).toBe(before + 2));

  expect([always, onlyOpen].map((step) => step.mock.calls.length)).toEqual([2, 1]);
  expect(page.saves).toBe(2);
  closeApp();
});

test('figures that are no numbers become some', () => {
  useCareer(career({ cash: '12' as never, fans: Number.NaN, buzz: 7, netWorth: undefined as never }));
  repairFigures();
  // Text isn't parsed, so '12' becomes 0. The net worth falls back to the cash, which has been
  // repaired by then.
  expect(state).toMatchObject({ cash: 0, fans: 0, buzz: 7, netWorth: 0 });
  useCareer(career({ cash: 40, netWorth: Number.NaN }));
  repairFigures();
  expect(state.netWorth).toBe(40);
});

test.each<[what: string, change: Partial<Career>, views: string[]]>([
  ['cash', { cash: 9 }, ['finance', 'songs']],
  ['the ledger', { transactions: [{}] as never }, ['finance']],
  ['the avatar alone', { avatar: 'other.svg' }, []],
])('%s changes what these views depend on: %s', (_what, change, views) => {
  provideFeatures([{ views: { finance: { draw: () => null, follows: () => state.transactions.length } } }]);
  const all = ['finance', 'songs'] as const;
  // The revision stays at 1, so a difference can come from the career alone. Cash is part of every
  // signature, while the ledger counts just for finance, through its `follows`.
  const signatures = () => all.map((view) => viewSignature(view, 1));
  const before = signatures();
  Object.assign(state, change);
  const after = signatures();
  expect(all.filter((_, place) => before[place] !== after[place])).toEqual(views);
});
