import type { Feature } from '../../shell/features';
import { fanRating } from '../../shell/social/figures';

export const vodUvozir: Feature = {
  apps: [
    {
      keys: ['VodUvozir'],
      mark: 'voduvozir',
      row: {
        place: 130,
        name: 'VodUvozir',
        line: 'Reviews by fans',
        figure: () => ({ text: fanRating()?.toFixed(1) ?? '--', unit: 'of 5 stars' }),
      },
    },
  ],
};
