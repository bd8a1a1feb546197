/*
 * Plays the iOS app around `joinNativeTabBar` and checks which messages the game posts to it.
 * `iosShell` puts the browser's globals in place before it joins, and `news` runs one action and
 * returns what was posted because of it. The test is one continuous session: each expectation
 * starts from the view and the overlays that the lines before it left.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { session } from '../../core/saving/session';
import { closeModal, showModal } from '../overlays/modal';
import { answer, confirmSheet, question } from '../overlays/question';
import { currentView } from '../router/path';
import { switchView } from '../router/switch-view';
import { joinNativeTabBar } from './native-tab-bar';

afterEach(() => {
  // This flag is shared by the whole module and hides the bar while it is true, so it must not
  // leak into another test.
  session.isWeekRunning = false;
  vi.unstubAllGlobals();
});

/** Pretends to be the iOS shell. Returns what the game told it, and a way to report changes of the page. */
function iosShell() {
  const told: string[] = [];
  // Does nothing until the game creates its observer, whose callback then takes this place.
  let change = () => {};
  vi.stubGlobal('document', { body: { classList: { toggle() {} } } });
  // Runs the work at once instead of before the next frame, so that `news` can read the messages
  // without waiting.
  vi.stubGlobal('requestAnimationFrame', (work: () => void) => work());
  vi.stubGlobal(
    'MutationObserver',
    class {
      constructor(react: () => void) {
        change = react;
      }
      observe() {}
    },
  );
  const postMessage = ({ platform, show, tab }: { platform: string; show: boolean; tab: string }) =>
    told.push(`${platform} ${show} ${tab}`);
  vi.stubGlobal('webkit', { messageHandlers: { cvtTunix: { postMessage } } });
  joinNativeTabBar();
  const { cvtMainNativeAction: tap } = globalThis as unknown as { cvtMainNativeAction(tab: string): void };
  const news = (act: () => unknown) => {
    // Empties the same array that `postMessage` writes to, which also drops what was posted while
    // joining.
    told.length = 0;
    act();
    // Reports the change twice. The state is the same the second time, so a repeated message would
    // show up as a second entry after a comma.
    change();
    change();
    return told.join();
  };
  return { news, tap };
}

test("the phone's own tab bar stands where nothing lies in front of a hub, and hears each state once", () => {
  useCareer(career());
  switchView('dashboard');
  const { news, tap } = iosShell();

  expect(news(() => showModal('Viral', 'Look!'))).toBe('main false dashboard');
  // The card still lies in front, so the tap is turned down before it reaches `openTab`, and the
  // view stays.
  expect(news(() => tap('world'))).toBe('');
  expect(currentView.value).toBe('dashboard');
  expect(news(closeModal)).toBe('main true dashboard');
  expect(news(() => switchView('alerts'))).toBe('main false alerts');
  expect(news(() => switchView('world'))).toBe('main true world');
  expect(news(() => tap('social'))).toBe('main true social');
  // 'alerts' is a view but not a hub, so the tap opens nothing, and the unchanged state isn't
  // posted again.
  expect(news(() => tap('alerts'))).toBe('');
  expect(currentView.value).toBe('social');

  expect(news(() => confirmSheet('Sell it?'))).toBe('main false social');
  expect(news(() => answer(question.value!, false))).toBe('main true social');
  expect(
    news(() => {
      session.isWeekRunning = true;
    }),
  ).toBe('main false social');
});
