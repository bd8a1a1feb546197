import { sendMail } from '../../common/mail';
import { pick } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { sameId } from '../../core/ids';
import { open, showToast, updateUI } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import { switchView } from '../../shell/router/switch-view';
import { EVENT_TYPES } from './event-types.data';
import { eveningUnderWay, eventOf } from './record';

/** Invitations that wait for an answer, newest first. */
export const openInvitations = (): Email<'event_invite'>[] =>
  state.emails.filter(
    (mail): mail is Email<'event_invite'> => mail.type === 'event_invite' && !mail.actionTaken,
  );

export function triggerEventInvite(): void {
  const event = pick(EVENT_TYPES.filter(({ reqBuzz }) => reqBuzz <= state.buzz));
  if (!event) return;
  sendMail('event_invite', {
    sender: 'PR Team',
    subject: `INVITATION: ${event.name}`,
    body: `You have been invited to ${event.name}.\n\nTicket Cost: $${formatCompact(event.cost)}\nDress Code: Formal`,
    data: { eventId: event.id },
  });
  showToast("You've got Mail!", 'New Event Invitation', 'info');
}

/** Opens an invitation. It waits in the mail until the player has gone or declined, and they can look at others. */
export function openEventHub(eventId: string, emailId?: Email['id']): void {
  const here = eveningUnderWay();
  if (here || !eventOf(eventId)) {
    switchView('events');
    const isSame = emailId !== undefined && sameId(here?.night.emailId ?? '', emailId);
    if (here && !isSame)
      showToast(
        'One Night at a Time',
        `Finish ${here.event.called} first. This invitation can wait.`,
        'info',
      );
    return;
  }
  state.socialNight = { eventId, stage: 'invited', ...(emailId !== undefined && { emailId }) };
  switchView('events');
  updateUI();
}

/** Call this once the player has accepted or declined. The mail then asks for nothing more. */
export function noteAnswered(): void {
  const id = state.socialNight?.emailId;
  const mail = id === undefined ? undefined : state.emails.find((each) => sameId(each.id, id));
  if (mail) mail.actionTaken = true;
}

/** The night goes on without the artist, who is in prison. */
export function missTheNight(): void {
  state.socialNight = null;
}

export function declineInvitation(): void {
  noteAnswered();
  state.socialNight = null;
  open('dashboard');
  updateUI();
}
