import { openApp } from '../../shell/phone/open-app';
import { switchXView, type XView } from './x-state';

/** Shows a view of the app, also to whoever stands in a screen that was opened from it. */
export function goToChirp(view: XView, handle?: string): void {
  switchXView(view, handle);
  void openApp('Chirp');
}

export const visitProfile = (handle: string): void => goToChirp('profile', handle);
