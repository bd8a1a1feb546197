import { returnToApp } from '../../shell/phone/open-app';
import { switchXView, type XView } from './x-state';

/** Shows a view of the app, even from a screen that was opened above it. */
export function goToChirp(view: XView, handle?: string): void {
  switchXView(view, handle);
  returnToApp('Chirp');
}

export const visitProfile = (handle: string): void => goToChirp('profile', handle);
