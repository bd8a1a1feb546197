/*
 * Registers the studio with the shell: its full pages as `views`, and as `screens` the functions
 * that open a page or ask a question. Both are addressed by name through `open`, so callers
 * needn't import the studio. Page code is imported only when a view is drawn, while the functions
 * behind the screens are imported at once.
 */
import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showCollabAnswer } from './collabs/collab-answer';
import { type CollabAnswer, openAdvancedCollabMenu } from './collabs/collab-talks';
import {
  askAboutDraft,
  askBeforeLeaving,
  type FoundDraftProps,
  type UnsavedChangesProps,
} from './draft-questions';
import { openSongCreator } from './enter';
import { studioSteps } from './go-on';
import { openTrendingThemes } from './trends/trends';

/**
 * Merges these names and their props into the interfaces of the page module. A new view or screen
 * needs an entry here as well as in `studio` below.
 */
declare module '../../core/page' {
  interface Views {
    'studio-session': NoProps;
    'song-summary-full': NoProps;
    'collab-menu': NoProps;
    'lyric-pad': NoProps;
    'sample-browser': NoProps;
    /** Null for the player's own songs. */
    'sample-artist-catalog': { artist: string | null };
    'market-forecast': NoProps;
  }
  interface Screens {
    openSongCreator: { resume?: boolean };
    openAdvancedCollabMenu: NoProps;
    collabAnswer: CollabAnswer;
    openSampleBrowser: NoProps;
    openTrendingThemes: NoProps;
    /** Asked when the player starts a song while another one is unfinished. */
    foundDraft: FoundDraftProps;
    /** Asked when the player leaves an unfinished song. */
    unsavedSession: UnsavedChangesProps;
  }
}

/**
 * Six of the views share this import. The module is loaded once, and later calls get the same one.
 * The lyric pad has an import of its own.
 */
const pages = () => import('./pages');

/** The studio, where the player makes songs. */
export const studio: Feature = {
  views: {
    'studio-session': {
      draw: onDemand(async () => (await pages()).StudioSession),
      full: true,
      back: studioSteps.stepBack,
    },
    'song-summary-full': {
      draw: onDemand(async () => (await pages()).SongReceipt),
      full: true,
    },
    'collab-menu': {
      draw: onDemand(async () => (await pages()).CollabMenu),
      full: true,
    },
    'lyric-pad': {
      draw: onDemand(async () => (await import('./lyrics/lyric-pad')).LyricPad),
      full: true,
    },
    'sample-browser': {
      draw: onDemand(async () => (await pages()).SampleBrowser),
      full: true,
    },
    'sample-artist-catalog': {
      draw: onDemand(async () => (await pages()).SampleCatalog),
      full: true,
    },
    'market-forecast': {
      draw: onDemand(async () => (await pages()).MarketForecast),
      full: true,
    },
  },
  screens: {
    // `resume` may be left out and is then passed on as undefined. `void` drops the result, so
    // nobody waits for it.
    openSongCreator: ({ resume }) => void openSongCreator(resume),
    openAdvancedCollabMenu,
    collabAnswer: showCollabAnswer,
    openSampleBrowser: () => open('sample-browser'),
    openTrendingThemes,
    foundDraft: askAboutDraft,
    unsavedSession: askBeforeLeaving,
  },
};
