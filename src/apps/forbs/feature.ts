/*
 * Tells the phone about the app: its names, its row with the player's net worth, and its pages.
 */
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import './quote';
import { way } from './way';

export const forbs: Feature = {
  apps: [
    {
      keys: ['Forbs', 'Forbers'],
      mark: 'forbs',
      row: {
        place: 140,
        name: 'Forbs',
        line: 'Wealth & Rankings',
        // A function, so the net worth is read anew at each call and isn't fixed when the game
        // starts.
        figure: () => ({ text: formatMoney(state.netWorth), unit: 'Net Worth', id: 'forbs-nw-social' }),
      },
      way,
      // The pages are imported when the app is first loaded, not together with this entry.
      load: async () => (await import('./forbs-app')).ForbsApp,
    },
  ],
};
