import type { Feature } from '../../shell/features';

export const awards: Feature = {
  apps: [{ keys: ['Awards'], mark: 'awards' }],
};
