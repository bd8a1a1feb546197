import { live } from '../../../core/live';
import { tellTabBarShell } from '../../../platform/ios-tab-bar';
import { isInApp, openedApp } from '../../../shell/router/path';
import { goToTab, way } from '../way';

/** The iOS shell has drawn the store's tabs, so the page hides its own. */
export const hasNativeTabs = live(false);

const isInStore = (): boolean => isInApp() && openedApp()?.app?.way === way;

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
      if (isInStore()) hasNativeTabs.set(true);
    },
    cvtIMusicNativeAction(tab: string) {
      if (isInStore() && (tab === 'home' || tab === 'profile')) goToTab(tab);
    },
  });
}
