import { notBuiltScreen } from '../../core/not-built';
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { askAboutDraft, askBeforeLeaving } from './draft-questions';
import { openSongCreator } from './enter';
import { stepBack } from './leave';
import type { Session } from './session';
import { SongReceipt } from './song-receipt';
import { StudioSession } from './studio-session';
import { StudioTab } from './tab/studio-tab';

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
    songs: { draw: StudioTab, keep: true },
    'studio-session': { draw: StudioSession, full: true, back: stepBack },
    'song-summary-full': { draw: SongReceipt, full: true },
  },
  screens: {
    openSongCreator: ({ resume, known }) => openSongCreator(resume, known),
    foundDraft: askAboutDraft,
    unsavedSession: askBeforeLeaving,
    openAdvancedCollabMenu: notBuiltScreen('Collaborations'),
    openSampleBrowser: notBuiltScreen('Sample a Track'),
    openTrendingThemes: notBuiltScreen('Market Forecast'),
  },
};
