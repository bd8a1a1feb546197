import { open } from '../../core/page';
import type { Email, MailKind } from '../../core/record/mail';
import { acceptDeal, declineDeal } from './collab-offer';
import { mailOf } from './inbox';

export interface Answer<Kind extends MailKind = MailKind> {
  name: string;
  /** `typed` is the text in the mail's field. Throws a refusal if the answer isn't possible. */
  give(mail: Email<Kind>, typed: string): void;
  /** The answer can be given repeatedly. */
  stays?: true;
  /** False if the mail lacks what the answer needs. Mails of older careers may. */
  isPossible?(mail: Email<Kind>): boolean;
}

/** The first answer is the one that most players want, so the inbox offers it too. */
const ANSWERS: { [Kind in MailKind]?: readonly Answer<Kind>[] } = {
  feature_request: [acceptDeal, declineDeal],
  event_invite: [
    {
      name: 'View Invitation',
      give: ({ id, data }) => open('openEventHub', { eventId: data?.eventId ?? '', emailId: id }),
    },
  ],
  festival: [
    {
      name: 'See the festival',
      stays: true,
      isPossible: ({ data }) => data?.fid !== undefined,
      give: ({ data }) => open('fesOpenDetail', { id: data?.fid ?? '' }),
    },
  ],
  wrapped: [
    { name: 'Open Wrapped', stays: true, give: ({ id }) => open('openSoundifyWrapped', { emailId: id }) },
    { name: 'Past years', stays: true, give: () => open('past-wraps') },
  ],
};

export function answersTo(mail: Email): readonly Answer[] {
  const answers: readonly Answer[] = ANSWERS[mail.type] ?? [];
  return answers.filter(
    ({ stays, isPossible }) => (stays || !mail.actionTaken) && (isPossible?.(mail) ?? true),
  );
}

/** Ignores taps on a mail that was answered or deleted a moment before. */
export function answerMail(id: Email['id'], answer: Answer, typed = ''): void {
  const mail = mailOf(id);
  if (mail && answersTo(mail).includes(answer)) answer.give(mail, typed);
}
