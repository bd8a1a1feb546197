import { ANDROID_PACKAGE } from '../../platform/store-listing';

/** Lets the styles leave out what Android's web view draws slowly, blur before all. */
export function markAndroidShell(page: Window): void {
  const hasBridge = 'Android' in page;
  const { classList } = page.document.body;
  if (isAndroidShell(page.navigator.userAgent, hasBridge)) classList.add('android-perf');
  // Until a career says that it wants more.
  if (hasBridge) classList.add('perf-lite');
}

export function isAndroidShell(userAgent: string, hasBridge: boolean): boolean {
  const isOtherBrowser = /Chrome\/|Firefox\//.test(userAgent);
  return (
    hasBridge ||
    userAgent.includes('wv') ||
    userAgent.includes(ANDROID_PACKAGE) ||
    (userAgent.includes('Android') && !isOtherBrowser)
  );
}
