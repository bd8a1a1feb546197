import { notBuiltScreen } from '../../core/not-built';
import { type NoProps, open } from '../../core/page';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';

declare module '../../core/page' {
  interface Screens {
    openMagazineHub: NoProps;
  }
}

export const magazine: Feature = {
  screens: { openMagazineHub: notBuiltScreen('Magazine') },
  apps: [
    {
      keys: ['Magazine'],
      mark: 'magazines',
      opens: () => open('openMagazineHub'),
      row: {
        name: 'Magazines',
        line: 'Covers and interviews',
        figure: () =>
          figureOf(state.magazineCovers || state.magazineIssues.length, 'covers', 'magazine-covers-social'),
      },
    },
  ],
};
