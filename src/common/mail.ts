import { nextId } from '../core/ids';
import type { Email, MailData, MailKind } from '../core/record/mail';
import { state } from '../core/state';
import { getGameDateString } from '../core/today';

/** The fields that the sender fills in. `time` is the game date by default. */
export type Letter<Kind extends MailKind> = Pick<Email, 'sender' | 'subject' | 'body'> & {
  time?: string;
} & (Record<never, never> extends MailData[Kind] ? { data?: undefined } : { data: MailData[Kind] });

/** Delivers a mail to the player. The caller has to save and redraw. */
export function sendMail<Kind extends MailKind>(type: Kind, letter: Letter<Kind>): void {
  const mail = { id: nextId(), type, time: getGameDateString(), read: false, actionTaken: false, ...letter };
  state.emails.unshift(mail as Email);
}

/** The mails that the inbox lists. */
export const shownMails = (): Email[] => state.emails.filter(({ type }) => type !== 'commission');

/** The number on the badge. */
export const unreadMails = (): number => shownMails().filter(({ read }) => !read).length;
