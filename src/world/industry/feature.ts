/*
 * Registers the industry's two views, the screens that open them and an entry among the creator
 * tools. Views and editing code are imported on demand, so they are loaded only when needed.
 * Opening the editor refreshes the industry first and then switches the view.
 */
import { type NoProps, open } from '../../core/page';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { whenFetched } from '../../shell/when-fetched';

/**
 * Adds this feature's names to the shared interfaces, so that their names and parameters are
 * type-checked elsewhere, too.
 */
declare module '../../core/page' {
  interface Views {
    'npc-editor': NoProps;
    'artist-packs': NoProps;
  }
  interface Screens {
    openNPCEditor: NoProps;
    /** One artist of the industry. */
    editNpcArtist: { id: string };
    openArtistPacks: NoProps;
  }
}

/** Screens on which the player changes the industry and its artists. */
export const industry: Feature = {
  views: {
    'npc-editor': { draw: onDemand(async () => (await import('./artists-view')).ArtistsView), full: true },
    'artist-packs': {
      draw: onDemand(async () => (await import('./packs-view')).PacksView),
      full: true,
    },
  },
  screens: {
    openNPCEditor: whenFetched(
      () => import('./edit-artist'),
      ({ refreshIndustry }) => {
        // Must run before the switch. The list of artists starts out empty and is filled by this
        // call.
        refreshIndustry();
        switchView('npc-editor');
      },
    ),
    editNpcArtist: async ({ id }) => (await fetched(import('./artist-card'))).openArtistSheet(id),
    openArtistPacks: () => switchView('artist-packs'),
  },
  tools: [
    {
      section: 'Creator suite',
      place: 60,
      icon: 'users-gear',
      name: 'NPC editor',
      line: 'Change the other artists in the industry.',
      // Goes through the screen instead of switching the view directly, so the refresh is not
      // skipped.
      opens: () => open('openNPCEditor'),
    },
  ],
};
