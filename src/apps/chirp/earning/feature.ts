import type { NoProps } from '../../../core/page';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { showCard } from '../show-card';
import { switchXView } from '../way';

declare module '../../../core/page' {
  interface Views {
    'chirp-studio': NoProps;
  }
  interface Screens {
    /** Opens the overview of what the player earns with posts. */
    renderChirpCreatorStudio: NoProps;
    openChirpBlueModal: NoProps;
  }
}

/** The income from Chirp, and the subscription that increases it. */
export const chirpEarnings: Feature = {
  views: {
    'chirp-studio': {
      draw: onDemand(async () => (await import('./creator-studio')).CreatorStudio),
      full: true,
      liesOverApp: true,
    },
  },
  screens: {
    renderChirpCreatorStudio() {
      // Leads back to the profile, no matter where the studio was opened.
      switchXView('profile');
      switchView('chirp-studio');
    },
    async openChirpBlueModal() {
      const { BlueOffer } = await fetched(import('./blue-offer'));
      showCard('Chirp Blue', BlueOffer);
    },
  },
};
