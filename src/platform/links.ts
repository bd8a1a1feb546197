/** The app store assigns the number when the game is first published. */
const APP_STORE_ID = '0000000000';
export const ANDROID_PACKAGE = 'com.corvanta.game';

/** The pages on which players rate the game. */
export const STORE_LISTING = {
  ios: `https://apps.apple.com/app/id${APP_STORE_ID}?action=write-review`,
  android: `market://details?id=${ANDROID_PACKAGE}`,
  web: `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE}`,
} as const;

interface LinkShells {
  Android?: { openUrl?(url: string): void };
  webkit?: { messageHandlers?: { cvtStore?: unknown; iOSBridge?: unknown } };
}

const shells = globalThis as LinkShells;

/** True only in the game's own iOS app, not in a browser on an iPhone. */
export function isNativeIOSApp(): boolean {
  const handlers = shells.webkit?.messageHandlers;
  return Boolean(handlers?.cvtStore && handlers.iOSBridge);
}

export function isIOS(): boolean {
  if (isNativeIOSApp()) return true;
  const { userAgent } = navigator;
  // An iPad says it is a Mac, but Macs have no touch screen.
  return /iPad|iPhone|iPod/.test(userAgent) || (userAgent.includes('Mac') && 'ontouchend' in document);
}

/** Opens an address outside the game: the native shells pass it to the phone, a browser shows it beside the game. */
export function openExternalLink(url: string): void {
  if (!url || runsAsCode(url)) return;
  if (shells.Android?.openUrl) shells.Android.openUrl(url);
  else if (!openWindow(url)) moveTo(url);
}

/** The game came from an app store, where players can rate it. In the browser, there is no such page. */
export const isFromStore = (): boolean => Boolean(shells.Android?.openUrl) || isNativeIOSApp();

/** Opens the game's page in the device's app store for a rating. */
export function openStoreReview(): void {
  if (isIOS()) openExternalLink(STORE_LISTING.ios);
  else if (shells.Android?.openUrl) shells.Android.openUrl(STORE_LISTING.android);
  else moveTo(STORE_LISTING.web);
}

/** Addresses can come from a restored backup. One like this would run code inside the game. */
function runsAsCode(url: string): boolean {
  return URL.canParse(url, location.href) && new URL(url, location.href).protocol === 'javascript:';
}

function openWindow(url: string): boolean {
  try {
    const opened = window.open(url, '_blank');
    if (opened) opened.opener = null;
    return opened !== null;
  } catch {
    return false;
  }
}

function moveTo(url: string): void {
  try {
    location.href = url;
  } catch (error) {
    console.warn('[LINK]', error);
  }
}
