import { live } from '../../core/live';
import { tellTabBarShell } from '../../platform/ios-tab-bar';
import { isIn } from '../../shell/phone/open-app';
import { way } from './way';

/** The iOS shell has drawn the store's tabs, so the page hides its own. */
export const hasNativeTabs = live(false);

const currentTab = (): 'home' | 'profile' => (way.currentTab() === 'profile' ? 'profile' : 'home');

/** Asks the shell for its tabs. Call this once for each page that the player opens. */
export const showNativeTabs = (): void =>
  tellTabBarShell({ platform: 'imusic', show: true, tab: currentTab() });

export function hideNativeTabs(): void {
  hasNativeTabs.set(false);
  tellTabBarShell({ platform: 'imusic', show: false, tab: currentTab() });
}

/** Publishes the functions that the iOS shell calls by name. */
export function joinIMusicShell(): void {
  Object.assign(globalThis, {
    cvtIMusicNativeReady() {
      if (isIn(way)) hasNativeTabs.set(true);
    },
    cvtIMusicNativeAction(tab: string) {
      if (isIn(way) && (tab === 'home' || tab === 'profile')) way.goToTab(tab);
    },
  });
}
