/*
 * Registers the Awards app and its screens with the shell. Details, submission and trophies open
 * the app first and then move to their page inside it, while the invitation is a card of its own.
 * The app and the card are loaded when first needed.
 */
import { type NoProps, open } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { openApp } from '../../shell/phone/open-app';
import { openAwardShow } from './open-show';
import './record';
import { isAtTheDoor, openAwardSubmission, stepBack, way } from './way';

declare module '../../core/page' {
  // Merges into the interface of the page module, which gives `open` the names and props of these
  // screens.
  interface Screens {
    openAwardDetail: { showId: string };
    /** Invites the player to tonight's ceremony. */
    awardInvitation: { showId: string };
    openAwardSubmission: NoProps;
    openTrophyCabinet: NoProps;
  }
}

/** The way out of the season leads to World, wherever the app was opened. */
function toWorld(): true {
  open('world');
  return true;
}

/** Award shows: entries, nominations, ceremonies and trophies. */
export const awards: Feature = {
  apps: [
    {
      keys: ['Awards'],
      mark: 'awards',
      colour: 'var(--color-gold)',
      way,
      // Steps back within the app until its first page is reached, and leaves it from there.
      back: () => (isAtTheDoor() ? toWorld() : stepBack()),
      load: async () => (await import('./app/awards-app')).AwardsApp,
    },
  ],
  screens: {
    openAwardDetail({ showId }) {
      void openApp('Awards');
      openAwardShow(showId);
    },
    awardInvitation: async ({ showId }) =>
      (await fetched(import('./night/invitation-card'))).openInvitation(showId),
    openTrophyCabinet() {
      void openApp('Awards');
      way.goToTab('cabinet');
    },
    openAwardSubmission() {
      void openApp('Awards');
      openAwardSubmission();
    },
  },
};
