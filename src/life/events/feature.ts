import { canPay } from '../../common/price';
import type { NoProps } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import type { Feature, Invitation } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { galaPrice } from './gala';
import { openEventHub, openInvitations } from './invitations';
import { given, planned } from './party';
import { eventOf, tonight } from './record';

declare module '../../core/page' {
  interface Views {
    events: NoProps;
  }
  interface Screens {
    /** Opens an invitation, and the mail that it came with. */
    openEventHub: { eventId: string; emailId?: Email['id'] };
  }
}

/** An evening may cost at most this part of the player's money, or the dashboard doesn't mention it. */
const PURSE = 8;

function invited(): Invitation | undefined {
  const [mail] = openInvitations();
  const event = tonight()?.event ?? eventOf(mail?.data?.eventId);
  if (!event) return undefined;
  const call = tonight() ? 'Tonight' : 'Invited';
  const price = galaPrice(event, 'designer');
  if (!mail || tonight() || !canPay(price) || price.cash * PURSE > state.cash) return { call };
  return {
    call,
    advice: {
      name: `Go to ${event.called}`,
      why: "You're invited. A good evening there gets people talking.",
      go: () => openEventHub(event.id, mail.id),
    },
  };
}

export const events: Feature = {
  views: {
    events: {
      draw: onDemand(async () => (await import('./events-view')).EventsView),
      full: true,
      invites: invited,
      holds: () => tonight()?.night.stage === 'carpet' && 'The cameras are on you.',
      back() {
        if (!planned.value && !given.value) return false;
        planned.set(null);
        given.set(null);
        return true;
      },
    },
  },
  screens: { openEventHub: ({ eventId, emailId }) => openEventHub(eventId, emailId) },
};
