/*
 * Registers the magazine screens with the shell. A function under screens handles each request to
 * open one: it prepares the draft where needed and then switches to the matching view. The view
 * components come from dynamic imports, so their code is requested only through onDemand. The app
 * entry leads to the hub and shows a count of covers.
 */
import { type NoProps, open } from '../../core/page';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { figureOf } from '../../shell/social/figures';
import { draftFor, isPublishing } from './draft';

declare module '../../core/page' {
  interface Views {
    magazines: NoProps;
    'magazine-creator': NoProps;
    'magazine-issue': { id: string };
    'magazine-archive': NoProps;
  }
  interface Screens {
    openMagazineHub: NoProps;
    /** Opens the creator for the magazine with this id. Without one, for the magazine of the last draft. */
    openMagazineCreator: { publication?: string };
    openMagazineIssue: { id: string };
    openMagazineArchive: NoProps;
  }
}

export const magazine: Feature = {
  views: {
    magazines: { draw: onDemand(async () => (await import('./hub-view')).HubView), full: true },
    'magazine-creator': {
      draw: onDemand(async () => (await import('./creator/creator-view')).CreatorView),
      full: true,
      passes: true,
      // Gives the message only while a cover is being drawn, and false at other times.
      holds: () => isPublishing.value && 'Your cover is being designed.',
    },
    'magazine-issue': { draw: onDemand(async () => (await import('./issue-view')).IssueView), full: true },
    'magazine-archive': {
      draw: onDemand(async () => (await import('./archive-view')).ArchiveView),
      full: true,
    },
  },
  screens: {
    openMagazineHub: () => switchView('magazines'),
    openMagazineCreator({ publication }) {
      // Must come before the switch, so that the creator already finds the draft of the requested
      // magazine. Without an id the draft stays untouched.
      if (publication) draftFor(publication);
      switchView('magazine-creator');
    },
    openMagazineIssue: ({ id }) => switchView('magazine-issue', { id }),
    openMagazineArchive: () => switchView('magazine-archive'),
  },
  apps: [
    {
      keys: ['Magazine'],
      mark: 'magazines',
      opens: () => open('openMagazineHub'),
      row: {
        place: 180,
        name: 'Magazines',
        line: 'Covers and interviews',
        figure() {
          // A counter of zero or none falls back to the number of stored issues.
          const covers = state.magazineCovers || state.magazineIssues.length;
          return figureOf(
            covers,
            covers === 1 ? inSense('cover', 'of a magazine') : 'covers',
            'magazine-covers-social',
          );
        },
      },
    },
  ],
};
