/*
 * Registers the website app with the phone: its row, its pages, what runs when it begins and how
 * its code is loaded.
 */
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { figureOf } from '../../shell/social/figures';
import { openSite } from './publishing';
import { way } from './way';

export const artistWebsite: Feature = {
  apps: [
    {
      keys: ['ArtistWebsite'],
      mark: 'artistwebsite',
      row: {
        place: 200,
        name: 'Artist Website',
        line: 'Your corner of the web',
        // Reads the state on each call, so the row follows a launch. An offline site shows dashes
        // even if visitors were counted earlier.
        figure: () => {
          const { launched, visitors } = state.artistWebsite;
          return launched ? figureOf(visitors, 'visitors') : { text: '--', unit: 'not online' };
        },
      },
      way,
      begins: openSite,
      load: async () => (await import('./website-app')).WebsiteApp,
    },
  ],
};
