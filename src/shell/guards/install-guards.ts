import './guards.css';
import { markAndroidShell } from './android-shell';
import { answerFailedPictures } from './failed-pictures';
import { dropLateTaps } from './late-taps';
import { replacePlaceholderPictures } from './placeholder-pictures';
import { keepTouchesPlain } from './plain-touches';
import { surviveErrors } from './survive-errors';

/** What keeps one long-lived page inside a phone's web view usable. Call it once, before anything is drawn. */
export function installGuards(page: Window): void {
  surviveErrors(page);
  markAndroidShell(page);
  keepTouchesPlain(page.document);
  dropLateTaps(page.document);
  answerFailedPictures(page.document);
  replacePlaceholderPictures();
}
