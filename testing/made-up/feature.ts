import { pay } from '../../src/common/price';
import type { NoProps } from '../../src/core/page';
import type { Feature } from '../../src/shell/features';
import { onDemand } from '../../src/shell/on-demand';
import { askModal } from '../../src/shell/overlays/modal';
import { drawCard } from './drawn-cards';
import { Reading, readings } from './reading';

declare module '../../src/core/page' {
  interface Views {
    'tarot-hall': NoProps;
  }
  interface Screens {
    drawTarotCard: { price: number };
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
      load: async () => (await import('./tarot-screens')).TarotApp,
    },
  ],
  views: {
    'tarot-hall': { draw: onDemand(async () => (await import('./tarot-screens')).TarotHall), full: true },
  },
  screens: {
    drawTarotCard({ price }) {
      pay({ cash: price });
      readings.set(readings.value + 1);
      drawCard();
      askModal('Your card', Reading, { price });
    },
  },
};
