import { nextId } from '../core/ids';
import type { Email, MailData, MailKind } from '../core/record/mail';
import { state } from '../core/state';
import { getGameDateString } from '../core/today';

/** What the sender writes. `time` is the game date unless the sender counts otherwise. */
export type Letter<Kind extends MailKind> = Pick<Email, 'sender' | 'subject' | 'body'> & {
  time?: string;
} & (Record<never, never> extends MailData[Kind] ? { data?: undefined } : { data: MailData[Kind] });

/** Delivers a mail to the player. Saving and redrawing is up to the caller. */
export function sendMail<Kind extends MailKind>(type: Kind, letter: Letter<Kind>): void {
  const mail = { id: nextId(), type, time: getGameDateString(), read: false, actionTaken: false, ...letter };
  state.emails.unshift(mail as Email);
}

/** What the inbox lists. */
export const shownMails = (): Email[] => state.emails.filter(({ type }) => type !== 'commission');

/** What the badge says. It is counted, never stored. */
export const unreadMails = (): number => shownMails().filter(({ read }) => !read).length;
