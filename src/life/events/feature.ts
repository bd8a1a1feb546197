import { canPay, inDollars } from '../../common/price';
import { type NoProps, open } from '../../core/page';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Feature, Invitation } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import type { EventType } from './event-types.data';
import { galaPrice, usualBuzz } from './gala';
import { openEventHub, openInvitations } from './invitations';
import { given, planned } from './party';
import { eveningUnderWay, eventOf, tonight } from './record';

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
/** It must also raise the buzz by at least this part. */
const NOTICED = 50;

/** For players who closed the game after they had paid for the evening. */
const backToCarpet = ({ called }: EventType): Invitation['advice'] => ({
  name: 'Back to the red carpet',
  why: sentence`You've paid for ${called}, and the cameras are waiting.`,
  go: () => open('events'),
});

function invited(): Invitation | undefined {
  const here = eveningUnderWay();
  if (here)
    return { call: 'Tonight', advice: here.night.stage === 'carpet' ? backToCarpet(here.event) : undefined };
  const [mail] = openInvitations();
  const event = eventOf(mail?.data?.eventId);
  if (!mail || !event) return undefined;
  const call = 'Invited';
  const price = galaPrice(event, 'designer');
  const buzz = usualBuzz(event, 'designer');
  if (!canPay(price) || price.cash * PURSE > state.cash || buzz * NOTICED < state.buzz) return { call };
  return {
    call,
    advice: {
      name: `Go to ${event.called}`,
      why: sentence`You're invited. It costs ${inDollars(price)} with an outfit and should bring about ${buzz} buzz.`,
      energy: price.energy,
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
        // Whoever leaves an invitation finds all others, and their own parties, the next time.
        if (state.socialNight?.stage === 'invited') {
          state.socialNight = null;
          return false;
        }
        if (!planned.value && !given.value) return false;
        planned.set(null);
        given.set(null);
        return true;
      },
    },
  },
  screens: { openEventHub: ({ eventId, emailId }) => openEventHub(eventId, emailId) },
};
