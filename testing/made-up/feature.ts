/*
 * Declares the tarot feature to the shell and adds its view and screen to the known names. The app
 * and the hall are fetched when they are first needed.
 */
import type { NoProps } from '../../src/core/page';
import type { Feature } from '../../src/shell/features';
import { onDemand } from '../../src/shell/on-demand';
import { askModal } from '../../src/shell/overlays/modal';
import { drawCard } from './drawn-cards';
import { Reading } from './reading';
import { way } from './way';

declare module '../../src/core/page' {
  interface Views {
    'tarot-hall': NoProps;
  }
  interface Screens {
    drawTarotCard: NoProps;
  }
}

/** A feature as ARCHITECTURE.md describes one: an app, a view and a card, in one folder. */
export const tarot: Feature = {
  apps: [
    {
      keys: ['Tarot'],
      mark: 'mail',
      row: { place: 210, name: 'Tarot', line: 'What the week brings' },
      colour: '#b08cff',
      way,
      load: async () => (await import('./tarot-app')).TarotApp,
    },
  ],
  views: {
    'tarot-hall': {
      draw: onDemand(async () => (await import('./hall')).Hall),
      full: true,
      liesOverApp: true,
    },
  },
  screens: {
    // The card is drawn and paid for before the modal is asked for, so a refusal leaves nothing to
    // show.
    drawTarotCard: () => askModal('Your card', Reading, { card: drawCard() }),
  },
};
