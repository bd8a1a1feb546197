import { useState } from 'preact/hooks';
import { uptime } from '../../core/clock';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import { mailOf, openedMail } from './inbox';
import { InboxView } from './inbox-view';
import { LetterView } from './letter-view';
import css from './mail.module.css';

/** The inbox, or the mail that was opened in it. */
export function MailApp() {
  // The inbox is found where it was left, until the app is closed: then new mail waits at the top.
  const [visit] = useState(() => `mail ${uptime()}`);
  const id = useLive(openedMail);
  const page = useFocusInside<HTMLDivElement>(id);
  const mail = id === null ? undefined : mailOf(id);
  return (
    <div ref={page} tabIndex={-1} data-theme="light" class={css.app}>
      {mail ? <LetterView key={mail.id} mail={mail} /> : <InboxView visit={visit} />}
    </div>
  );
}
