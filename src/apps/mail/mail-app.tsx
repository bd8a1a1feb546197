/*
 * Connects the pages of `way` with their views, so that `openMail` can switch from the inbox to a
 * letter.
 */
import { AppPages } from '../../shell/phone/app-pages';
import { way } from './inbox';
import { InboxView } from './inbox-view';
import { LetterView } from './letter-view';
import css from './mail.module.css';

export const MailApp = () => (
  <div data-theme="light" class="on-paper h-full">
    <AppPages
      way={way}
      pages={{ inbox: { draw: InboxView }, letter: { draw: LetterView } }}
      class={css.app}
    />
  </div>
);
