import { sendMail } from '../../common/mail';
import { steps } from '../../core/steps';

/** The world that a new artist wakes up in. */
export const onFirstWeek = steps('first week');

export function sendWelcomeMail(): void {
  sendMail('info', {
    sender: 'Manager',
    subject: 'Welcome to the Industry',
    body: 'Welcome to the Corvanta Simulator!\n\nCheck this inbox weekly for updates, payouts, and opportunities.',
  });
}
