import type { NoProps } from '../core/page';
import type { Feature } from '../shell/features';
import { onDemand } from '../shell/on-demand';
import { previousCreateStep } from './new-career/draft';
import { startNewLife } from './slots/next-life';
import { returnToMainMenu } from './switch-career';

declare module '../core/page' {
  interface Views {
    create: NoProps;
    'save-slots': NoProps;
  }
  interface Screens {
    /** Saves the career and shows the launcher. */
    mainMenu: NoProps;
    /** Deletes the career of an artist who has died, and restarts the game with the launcher. */
    startNewLife: NoProps;
  }
}

export const careers: Feature = {
  views: {
    create: {
      draw: onDemand(async () => (await import('./new-career/create-view')).CreateView),
      full: true,
      passes: true,
      back: previousCreateStep,
    },
    'save-slots': {
      draw: onDemand(async () => (await import('./slots/save-slots-view')).SaveSlots),
      full: true,
    },
  },
  screens: { mainMenu: returnToMainMenu, startNewLife },
};
