/** The app store assigns the number when the game is first published. */
const APP_STORE_ID = '0000000000';
export const ANDROID_PACKAGE = 'com.corvanta.game';

/** The pages on which players rate the game. */
export const STORE_LISTING = {
  ios: `https://apps.apple.com/app/id${APP_STORE_ID}?action=write-review`,
  android: `market://details?id=${ANDROID_PACKAGE}`,
  web: `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE}`,
} as const;
