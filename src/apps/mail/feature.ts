import { unreadMails } from '../../common/mail';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';

export const mail: Feature = {
  apps: [
    {
      keys: ['Mail'],
      mark: 'mail',
      row: {
        name: 'Mail',
        line: 'Offers and invitations',
        figure: () => figureOf(unreadMails(), 'unread'),
        hasNews: () => unreadMails() > 0,
      },
    },
  ],
};
