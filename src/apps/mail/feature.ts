/*
 * Registers the mail app and the card of a signed deal with the shell. Both views are imported on
 * demand.
 */
import { unreadMails } from '../../common/mail';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';
import type { SignedDeal } from './deal-signed';
import { way } from './inbox';
import { showCard } from './show-card';

/**
 * Adds the screen to the shared type, so that `open('collabSecured', …)` is checked against the
 * fields of the card.
 */
declare module '../../core/page' {
  interface Screens {
    collabSecured: SignedDeal;
  }
}

export const mail: Feature = {
  apps: [
    {
      keys: ['Mail'],
      mark: 'mail',
      row: {
        place: 150,
        name: 'Mail',
        line: 'Offers and invitations',
        // A function, so that the count is read afresh at each call.
        figure: () => figureOf(unreadMails(), 'unread'),
        hasNews: () => unreadMails() > 0,
      },
      way,
      load: async () => (await import('./mail-app')).MailApp,
    },
  ],
  screens: {
    async collabSecured(deal) {
      const { DealSigned } = await fetched(import('./deal-signed'));
      showCard('Collab Secured! 🤝', DealSigned, deal);
    },
  },
};
