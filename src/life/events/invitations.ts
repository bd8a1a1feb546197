/*
 * Sends event invitations as mail and turns an opened one into the current evening. The mail
 * carries an event id, which openEventHub looks up again before it writes state.socialNight.
 * Opening also marks the mail as answered, and that takes it off the list of open invitations.
 */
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
  // An event that asks for exactly the current buzz already qualifies.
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

/** Opens an invitation, which is used up by that. An evening that is paid for comes first, until it is over. */
export function openEventHub(eventId: string, emailId?: Email['id']): void {
  // Stage 'carpet' alone blocks a new invitation; a night still at 'invited' is replaced by the
  // next one opened.
  const here = eveningUnderWay();
  switchView('events');
  if (here) {
    const text = `Finish ${here.event.called} first. This invitation can wait.`;
    showToast('One Night at a Time', text, 'info');
    return;
  }
  // An unknown event leaves the mail open and the current night as it was.
  if (!eventOf(eventId)) return;
  const mail = emailId === undefined ? undefined : state.emails.find(({ id }) => sameId(id, emailId));
  if (mail) mail.actionTaken = true;
  state.socialNight = { eventId, stage: 'invited' };
  updateUI();
}

export function declineInvitation(): void {
  // The mail keeps its actionTaken mark, so a declined invitation doesn't return to the list.
  state.socialNight = null;
  open('dashboard');
  updateUI();
}
