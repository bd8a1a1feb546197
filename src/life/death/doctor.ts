import { foreseenEnd } from '../../common/lifetime';
import { sendMail } from '../../common/mail';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import { getGameDateString } from '../../core/today';

const DOCTOR = 'Dr. Amara Hollis';

/** The doctor writes when this many weeks are left. */
const SOON = 4;

/** Warns the player of the end, which they may have chosen years ago. */
export function hearFromDoctor(): void {
  const left = foreseenEnd();
  if (left === undefined) return;
  const before = state.doctorWrote ?? Number.POSITIVE_INFINITY;
  if (left > SOON ? before < Number.POSITIVE_INFINITY : before <= SOON) return;
  state.doctorWrote = left;
  sendMail('warning', letterWith(left));
}

export const letterWith = (left: number) => ({
  sender: DOCTOR,
  ...(left > SOON
    ? {
        subject: 'Your results',
        body: `Dear ${state.name},\n\nYour results are back, and I won't pretend they are good. Your heart has about ${left > 9 ? 'three' : 'two'} months left. There is nothing more we can do.\n\nIf there's a record you still want to make, make it now. And please don't book any shows after that.`,
      }
    : {
        subject: 'Please read this today',
        body: `Dear ${state.name},\n\nI've looked at the new results twice. It's a matter of weeks now, four at most.\n\nSee the people you love. Release what you still want to release.`,
      }),
});

/** After a time in prison, an older letter would promise too much. */
export const unreadLetter = (): Email | undefined =>
  state.emails.find(({ sender, time, read }) => sender === DOCTOR && time === getGameDateString() && !read);
