import { averageOf, careerStars } from '../../common/fan-rating';
import type { Feature } from '../../shell/features';

export const vodUvozir: Feature = {
  apps: [
    {
      keys: ['VodUvozir'],
      mark: 'voduvozir',
      row: {
        place: 130,
        name: 'VodUvozir',
        line: 'Reviews by fans',
        figure: () => ({ text: averageOf(careerStars())?.toFixed(1) ?? '--', unit: 'of 5 stars' }),
      },
    },
  ],
};
