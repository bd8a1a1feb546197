import { readDateText } from '../../common/date-text';
import { shownMails } from '../../common/mail';
import { searchedBy } from '../../common/search';
import { MONTHS } from '../../core/calendar';
import { sameId } from '../../core/ids';
import { orZero } from '../../core/numbers';
import { type NoProps, showToast, updateUI } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import { eachTextOrName } from '../../i18n/in-language';
import { EVENT_TYPES } from '../../life/events/event-types.data';
import { appWay } from '../../shell/phone/app-way';

type MailId = Email['id'];

export interface Pages {
  inbox: NoProps;
  letter: { id: MailId };
}

export const way = appWay<Pages>('inbox');

export const mailOf = (id: MailId): Email | undefined => shownMails().find((mail) => sameId(mail.id, id));

/** All visible mails, newest first. The id contains the time of writing, even in ids that are text. */
export const inbox = (): Email[] => shownMails().sort((one, other) => writtenAt(other) - writtenAt(one));

const writtenAt = ({ id }: Email): number => Number(id) || Number(/\d{9,}/.exec(String(id)) ?? 0);

export function openMail(id: MailId): void {
  const mail = mailOf(id);
  if (!mail) return;
  mail.read = true;
  way.visit('letter', { id: mail.id });
  updateUI();
}

export function deleteEmail(id: MailId): void {
  state.emails = state.emails.filter((mail) => !sameId(mail.id, id));
  updateUI();
}

/** Deletes all mails, including those that are never shown. */
export function deleteEveryEmail(): void {
  state.emails = [];
  showToast('Cleared', 'Inbox empty.', 'info');
  updateUI();
}

/** Whether a search finds the mail. All of its text counts, as it is read and in English. */
export const isFound = ({ sender, subject, body }: Email, query: string): boolean => {
  const text = [sender, subject, body].join('\n');
  return searchedBy(query)(text, () => eachTextOrName(text));
};

/** The date of a mail as "Jan · Week 3 · 2024". If it can't be read, the sender's own text. */
export function cvtMailDisplayDate({ time }: Email): string {
  const date = readDateText(time);
  if (!date) return time?.trim() || 'Date unavailable';
  return `${MONTHS[date.getMonth()]} · Week ${Math.ceil(date.getDate() / 7)} · ${date.getFullYear()}`;
}

/** The dollars that a mail is about: income is positive, costs are negative. */
export function atStake(mail: Email): number {
  switch (mail.type) {
    case 'feature_request':
      return orZero(mail.data?.offer);
    case 'monthly_pay':
      return orZero(mail.data?.net);
    case 'tax':
      return -orZero(mail.data?.tax);
    case 'event_invite':
      return -(EVENT_TYPES.find(({ id }) => id === mail.data?.eventId)?.cost ?? 0);
    default:
      return 0;
  }
}
