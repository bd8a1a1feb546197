/*
 * Registers the community page and the screens that lead to it, and fetches their code when it is
 * first needed. Opening a community runs in a fixed order: look it up, fill its feed, then switch
 * the view. The other three screens share one import and show cards.
 */
import type { NoProps } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { whenFetched } from '../../../shell/when-fetched';
import { showCard } from '../show-card';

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

/**
 * One function for three screens; the module is loaded once, however often this is called.
 */
const cards = () => import('./cards');

export const chirpCommunities: Feature = {
  views: {
    'chirp-community': {
      draw: onDemand(async () => (await import('./community-view')).CommunityView),
      full: true,
      liesOverApp: true,
    },
  },
  screens: {
    openCommunityDetail: whenFetched(
      () => import('./community'),
      ({ communityOf, fillCommunity }, { id }) => {
        const community = communityOf(id);
        // An unknown id, or "my" without a community of one's own, leaves the player where they
        // are.
        if (!community) return;
        // Comes before the switch, so the page already finds the new posts when it is drawn.
        fillCommunity(community);
        switchView('chirp-community', { id });
      },
    ),
    promptCreateCommunity: whenFetched(cards, ({ openFounding }) => openFounding()),
    manageCommunitySettings: whenFetched(cards, ({ AdminTools }) => showCard('Admin Tools', AdminTools)),
    openCommunityPost: whenFetched(cards, ({ AnnouncementCard }) =>
      showCard('Post to Community', AnnouncementCard),
    ),
  },
};
