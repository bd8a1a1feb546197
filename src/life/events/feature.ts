import { notBuiltScreen } from '../../core/not-built';
import type { Email } from '../../core/record/mail';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    /** Opens an invitation, and the mail that it came with. */
    openEventHub: { eventId: string; emailId?: Email['id'] };
  }
}

export const events: Feature = {
  screens: { openEventHub: notBuiltScreen('Event Invitation') },
};
