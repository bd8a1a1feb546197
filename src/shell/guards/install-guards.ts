/*
 * Sets up one guard after the other, most of them on the document, the first two on the window.
 */
import './guards.css';
import { markAndroidShell } from './android-shell';
import { answerFailedPictures } from './failed-pictures';
import { keepFocus } from './keep-focus';
import { replacePlaceholderPictures } from './placeholder-pictures';
import { keepTouchesPlain } from './plain-touches';
import { keepFramesStill } from './still-frames';
import { surviveErrors } from './survive-errors';
import { ignoreUnseenTaps } from './unseen-taps';
import { scrollWithoutFingers } from './without-fingers';

/** Protects the page from the quirks of a phone's browser. Call this once, before anything is drawn. */
export function installGuards(page: Window): void {
  // Comes first, so that it is in place when the others are set up.
  surviveErrors(page);
  markAndroidShell(page);
  keepTouchesPlain(page.document);
  scrollWithoutFingers(page.document);
  keepFramesStill(page.document);
  ignoreUnseenTaps(page.document);
  keepFocus(page.document);
  answerFailedPictures(page.document);
  // Needs no document, because it hooks into Preact's `options.vnode`. Pictures created before
  // this call would keep their old address.
  replacePlaceholderPictures();
}
