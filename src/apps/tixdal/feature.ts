import { formatMoney } from '../../core/format';
import type { Feature } from '../../shell/features';
import { releasedSongs } from '../../shell/social/figures';

/** The app pays a cent for each stream. Songs without a count get a tenth of their streams there. */
const earned = (): number =>
  Math.floor(
    releasedSongs().reduce(
      (sum, { platStreams, streams }) => sum + (platStreams.tidal || streams / 10) / 100,
      0,
    ),
  );

export const tixdal: Feature = {
  apps: [
    {
      keys: ['Tixdal', 'Tidal'],
      mark: 'tixdal',
      row: {
        place: 90,
        name: 'Tixdal',
        line: 'Hi-fi that pays',
        figure: () => ({
          text: formatMoney(earned()),
          unit: 'earned',
          id: 'tidal-earn-social',
        }),
      },
    },
  ],
};
