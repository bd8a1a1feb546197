import { notBuiltScreen } from '../../core/not-built';
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { stepBack } from './leave';
import type { Session } from './session';

declare module '../../core/page' {
  interface Views {
    songs: NoProps;
    'studio-session': NoProps;
    'song-summary-full': NoProps;
  }
  interface Screens {
    /** `known` is what a new song begins with. */
    openSongCreator: { resume?: boolean; known?: Partial<Session> };
    foundDraft: NoProps;
    unsavedSession: NoProps;
    openAdvancedCollabMenu: NoProps;
    openSampleBrowser: NoProps;
    openTrendingThemes: NoProps;
  }
}

/** Where songs are made. */
export const studio: Feature = {
  views: {
    songs: { draw: onDemand(async () => (await import('./tab/studio-tab')).StudioTab), keep: true },
    'studio-session': {
      draw: onDemand(async () => (await import('./studio-session')).StudioSession),
      full: true,
      back: stepBack,
    },
    'song-summary-full': {
      draw: onDemand(async () => (await import('./song-receipt')).SongReceipt),
      full: true,
    },
  },
  screens: {
    openSongCreator: async ({ resume, known }) => (await import('./enter')).openSongCreator(resume, known),
    foundDraft: async () => (await import('./draft-questions')).askAboutDraft(),
    unsavedSession: async () => (await import('./draft-questions')).askBeforeLeaving(),
    openAdvancedCollabMenu: notBuiltScreen('Collaborations'),
    openSampleBrowser: notBuiltScreen('Sample a Track'),
    openTrendingThemes: notBuiltScreen('Market Forecast'),
  },
};
