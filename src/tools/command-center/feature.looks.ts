import type { Looks } from '../../../testing/looks';

export const looks: Looks = ({ career }) => [
  { screen: 'openCommandCenter' },
  { screen: 'openCommandCenter', taps: [{ exactly: 'Songs' }] },
  { screen: 'openCommandCenter', taps: ['Format'] },
  { screen: 'openCommandCenter', taps: ['Rotate producers'] },
  { screen: 'openCommandCenter', taps: ['2 albums', 'No collaborators', 'Basement Bray', 'Done'] },
  {
    screen: 'openCommandCenter',
    given: {
      mogulBulkQuota: { period: Math.floor((career.week - 1) / 4), tracksUsed: 20, albumsUsed: 1 },
    },
  },
  ...[0, 15].map((tracksUsed) => ({
    screen: 'order in plain words' as const,
    given: {
      mogulBulkQuota: { period: Math.floor((career.week - 1) / 4), tracksUsed, albumsUsed: 0 },
    },
    taps: ['Or say it in your own words', 'Show the plan'],
  })),
  {
    screen: 'openCommandCenter',
    taps: ['Create 10 songs'],
    given: { label: { ...career.label, signed: true, name: 'Harbor' } },
  },
];
