import { session } from '../../core/saving/session';
import { joinTabBarShell, onPageChanged } from '../../platform/ios-tab-bar';
import { markPage } from '../../platform/page-life';
import { frontmost } from '../overlays/front';
import { currentView } from '../router/path';
import { isBottomBarShown, switchView } from '../router/switch-view';
import { isHub } from '../router/views';

/** In the iOS app the system's own tab bar takes the place of the bottom bar. Elsewhere this does nothing. */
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
      if (isHub(tab)) switchView(tab);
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

/** It lies over the whole page: only a hub with nothing in front of it has room for it. */
const isAllowed = (): boolean => isBottomBarShown() && !frontmost() && !session.isWeekRunning;
