import { ANDROID_PACKAGE } from '../../platform/store-listing';

/** Lets the styles leave out what Android's web view draws slowly, blur before all. */
export function markAndroidShell(page: Window): void {
  if (isAndroidShell(page.navigator.userAgent, 'Android' in page))
    page.document.body.classList.add('android-perf');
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
