import { session } from '../../core/saving/session';
import { joinTabBarShell, onPageChanged } from '../../platform/ios-tab-bar';
import { markPage } from '../../platform/page-life';
import { frontmost } from '../overlays/front';
import { currentView } from '../router/path';
import { isBottomBarShown, openTab } from '../router/switch-view';
import { isHub } from '../router/views';

/** In the iOS app, the system's tab bar replaces the bottom bar. Elsewhere this does nothing. */
export function joinNativeTabBar(): void {
  let isReady = false;
  let told = '';

  const tell = joinTabBarShell({
    cvtMainNativeReady() {
      isReady = true;
      markPage('cvt-main-native-ready', true);
      follow();
    },
    cvtMainNativeAction(tab) {
      if (!isAllowed()) return;
      if (isHub(tab)) openTab(tab);
      follow();
    },
  });
  if (!tell) return;

  function follow(): void {
    const [show, tab] = [isAllowed(), currentView.value || 'dashboard'];
    markPage('cvt-main-native', isReady && show);
    if (told === `${show}:${tab}`) return;
    told = `${show}:${tab}`;
    tell?.(show, tab);
  }

  onPageChanged(follow);
  follow();
}

/**
 * The system's bar covers the whole page, so it is only shown on the main views, and only if nothing lies in front of
 * them.
 */
const isAllowed = (): boolean => isBottomBarShown() && !frontmost() && !session.isWeekRunning;
