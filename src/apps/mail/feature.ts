import { unreadMails } from '../../common/mail';
import { forThisCareer } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { showModal } from '../../shell/overlays/modal';
import { figureOf } from '../../shell/social/figures';
import type { SignedDeal } from './deal-signed';
import './booked';
import { backToInbox } from './inbox';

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
        place: 180,
        name: 'Mail',
        line: 'Offers and invitations',
        figure: () => figureOf(unreadMails(), 'unread'),
        hasNews: () => unreadMails() > 0,
      },
      async load() {
        // Whoever opens it anew finds the inbox, not the mail they last read.
        backToInbox();
        return (await import('./mail-app')).MailApp;
      },
      back: backToInbox,
    },
  ],
  screens: {
    async collabSecured(deal) {
      const { DealSigned } = await forThisCareer(import('./deal-signed'));
      showModal('Collab Secured! 🤝', DealSigned, deal);
    },
  },
};
