import { open } from '../../core/page';
import type { Email, MailKind } from '../../core/record/mail';
import { acceptDeal, declineDeal } from './collab-offer';
import { mailOf } from './inbox';

/** One thing the player can answer a mail with. */
export interface Answer<Kind extends MailKind = MailKind> {
  name: string;
  /** `typed` is what the player has written into the field of the mail. It refuses by throwing. */
  give(mail: Email<Kind>, typed: string): void;
  /** It can be given again and again. */
  stays?: true;
}

/** The first one is what most players want: the inbox offers it, too. */
const ANSWERS: { [Kind in MailKind]?: readonly Answer<Kind>[] } = {
  feature_request: [acceptDeal, declineDeal],
  event_invite: [
    {
      name: 'View Invitation',
      give: ({ id, data }) => open('openEventHub', { eventId: data?.eventId ?? '', emailId: id }),
    },
  ],
  wrapped: [
    { name: 'Open Wrapped', stays: true, give: ({ id }) => open('openSoundifyWrapped', { emailId: id }) },
  ],
};

export const answersTo = ({ type, actionTaken }: Email): readonly Answer[] =>
  (ANSWERS[type] ?? []).filter(({ stays }) => stays || !actionTaken);

/** A tap may come a moment after the mail was answered or deleted. */
export function answerMail(id: Email['id'], answer: Answer, typed = ''): void {
  const mail = mailOf(id);
  if (mail && answersTo(mail).includes(answer)) answer.give(mail, typed);
}
