import type { NoProps } from '../../core/page';
import type { Email } from '../../core/record/mail';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openEventHub } from './invitations';
import { given, planned } from './party';
import { tonight } from './record';

declare module '../../core/page' {
  interface Views {
    events: NoProps;
  }
  interface Screens {
    /** Opens an invitation, and the mail that it came with. */
    openEventHub: { eventId: string; emailId?: Email['id'] };
  }
}

export const events: Feature = {
  views: {
    events: {
      draw: onDemand(async () => (await import('./events-view')).EventsView),
      full: true,
      holds: () => tonight()?.night.stage === 'carpet' && 'The cameras are on you.',
      back() {
        // An invitation stays open until it is answered.
        if (tonight()) return false;
        if (!planned.value && !given.value) return false;
        planned.set(null);
        given.set(null);
        return true;
      },
    },
  },
  screens: { openEventHub: ({ eventId, emailId }) => openEventHub(eventId, emailId) },
};
