import { formatMoney } from '../../core/format';
import type { Feature } from '../../shell/features';
import { releasedSongs } from '../../shell/social/figures';

/** A cent a stream, in dollars. One in ten is heard there where nobody has counted. */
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
