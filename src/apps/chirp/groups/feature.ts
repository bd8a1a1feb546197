import type { NoProps } from '../../../core/page';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { showModal } from '../../../shell/overlays/modal';
import { switchView } from '../../../shell/router/switch-view';
import { communityOf, fillCommunity } from './community';
import { checkCanFound } from './own-community';

declare module '../../../core/page' {
  interface Views {
    'chirp-community': { id: string };
  }
  interface Screens {
    /** Opens a listed community by its id, or the player's own as "my". */
    openCommunityDetail: { id: string };
    promptCreateCommunity: NoProps;
    /** Opens the settings of the player's own community. */
    manageCommunitySettings: NoProps;
    openCommunityPost: NoProps;
  }
}

const cards = () => fetched(import('./cards'));

export const chirpCommunities: Feature = {
  views: {
    'chirp-community': {
      draw: onDemand(async () => (await import('./community-view')).CommunityView),
      full: true,
    },
  },
  screens: {
    openCommunityDetail({ id }) {
      const community = communityOf(id);
      if (!community) return;
      fillCommunity(community);
      switchView('chirp-community', { id });
    },
    async promptCreateCommunity() {
      checkCanFound();
      showModal('Create Community', (await cards()).FoundingCard);
    },
    async manageCommunitySettings() {
      showModal('Admin Tools', (await cards()).AdminTools);
    },
    async openCommunityPost() {
      showModal('Post to Community', (await cards()).AnnouncementCard);
    },
  },
};
