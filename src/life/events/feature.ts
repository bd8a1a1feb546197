import { type NoProps, open } from '../../core/page';
import type { Email } from '../../core/record/mail';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openEventHub } from './invitations';
import { given, planned } from './party';
import { hubTab, tonight } from './record';

declare module '../../core/page' {
  interface Views {
    events: NoProps;
  }
  interface Screens {
    /** The social calendar, or the evening that is on. */
    openEventsMenu: NoProps;
    /** Opens an invitation, and the mail that it came with. */
    openEventHub: { eventId: string; emailId?: Email['id'] };
  }
}

export const events: Feature = {
  views: {
    events: {
      draw: onDemand(async () => (await import('./events-view')).EventsView),
      full: true,
      back() {
        // The evening waits in the calendar until it is over or declined.
        if (tonight()) return false;
        if (!planned.value && !given.value) return false;
        planned.set(null);
        given.set(null);
        return true;
      },
    },
  },
  screens: {
    openEventsMenu() {
      hubTab.set('host');
      planned.set(null);
      given.set(null);
      open('events');
    },
    openEventHub: ({ eventId, emailId }) => openEventHub(eventId, emailId),
  },
};
