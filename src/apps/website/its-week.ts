/*
 * Lets the manager suggest a website by mail, once in a career, and keeps the flag that remembers
 * it.
 */
import { hired } from '../../business/management/manager';
import { sendMail } from '../../common/mail';
import { keepInCareer } from '../../core/keep-in-career';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';

interface WebsiteFields {
  /** The manager has suggested a website. */
  knowsOfWebsite: boolean;
}

declare module '../../core/record/career' {
  interface Career extends WebsiteFields {}
}

keepInCareer<WebsiteFields>({}, () => ({ knowsOfWebsite: false }));

/** After the first release, the manager suggests a website. */
export function suggestWebsite(): void {
  // Nothing happens until a song is out. The flag is then set before the launch is checked, so a
  // player who already had a site gets no mail after taking it offline later.
  if (state.knowsOfWebsite || !state.songs.some(isReleased)) return;
  state.knowsOfWebsite = true;
  if (state.artistWebsite.launched) return;
  sendMail('website', {
    sender: hired()?.name ?? 'Manager',
    subject: 'Your own website',
    body: 'You have music out and no site. It takes a minute.',
  });
}
