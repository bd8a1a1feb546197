import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf, presence } from '../../shell/social/figures';

export const chirp: Feature = {
  apps: [
    {
      keys: ['Chirp', 'chirp', 'X'],
      mark: 'chirp',
      colour: 'var(--color-app-chirp)',
      reach: () => presence().chirp,
      row: {
        name: 'Chirp',
        line: 'Say it in public',
        figure: () => figureOf(presence().chirp, 'followers', 'x-followers-social'),
        hasNews: () => Boolean(state.chirpNotifications || state.unreadChirps),
      },
    },
  ],
};
