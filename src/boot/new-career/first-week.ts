import { getGameDateString } from '../../core/calendar';
import { state } from '../../core/state';
import { steps } from '../../core/steps';

/** The world that a new artist wakes up in. */
export const onFirstWeek = steps('first week');

export function sendWelcomeMail(): void {
  state.emails.push({
    id: 1,
    sender: 'Manager',
    subject: 'Welcome to the Industry',
    body: 'Welcome to the Corvanta Simulator!\n\nCheck this inbox weekly for updates, payouts, and opportunities.',
    type: 'info',
    time: getGameDateString(),
    read: false,
    data: {},
  });
}
