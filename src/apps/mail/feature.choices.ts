/*
 * Gives an automatic player random things to do with mail. Each idea picks its target from the
 * current state and returns a `tap` that acts later, or nothing if there is no target.
 */
import type { Ideas } from '../../../testing/choice';
import { shownMails } from '../../common/mail';
import { chance, pick } from '../../core/chance';
import { answerMail, answersTo } from './answers';
import { contacts, sendArtistEmail } from './contacts';
import { deleteEmail, deleteEveryEmail, openMail } from './inbox';

export const choices: Ideas = {
  'write to an artist': () => {
    const contact = pick(contacts());
    return (
      contact && { on: contact.name, tap: () => sendArtistEmail(contact.name, pick(['checkin', 'collab'])) }
    );
  },
  'answer a mail': () => {
    const mail = pick(shownMails().filter((mail) => answersTo(mail).length > 0));
    const answer = mail && pick(answersTo(mail));
    if (!mail || !answer) return;
    // Accepting pays the offer itself, since no price is typed: an offer of 10,000 pays 10,000.
    // Other answers count as 0.
    const offer = mail.type === 'feature_request' && answer.name === 'Accept Deal' ? mail.data?.offer : 0;
    return { on: mail.subject, pays: offer || 0, isOnce: true, tap: () => answerMail(mail.id, answer) };
  },
  'read a mail': () => {
    const mail = pick(shownMails());
    return mail && { on: mail.subject, tap: () => openMail(mail.id) };
  },
  'tidy the inbox': () => {
    const mail = pick(shownMails());
    // Clearing everything also deletes mails that are not shown.
    return mail && { tap: () => (chance(0.1) ? deleteEveryEmail() : deleteEmail(mail.id)) };
  },
};
