import { ANDROID_PACKAGE } from '../../platform/links';

/** Marks the page inside Android's web view, so that styles can leave out what is slow there, blur above all. */
export function markAndroidShell(page: Window): void {
  const hasBridge = 'Android' in page;
  const { classList } = page.document.body;
  if (isAndroidShell(page.navigator.userAgent, hasBridge)) classList.add('android-perf');
  // Start without effects. The settings of the career may switch them on.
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
