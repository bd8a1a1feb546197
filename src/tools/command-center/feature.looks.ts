/*
 * Lists the states in which the command center is to be looked at.
 */
import type { Looks } from '../../../testing/looks';

/**
 * The period counts blocks of four weeks: weeks 1 to 4 give 0, week 5 gives 1.
 */
export const looks: Looks = ({ career }) => [
  { screen: 'openCommandCenter' },
  { screen: 'openCommandCenter', taps: [{ exactly: 'Songs' }] },
  { screen: 'openCommandCenter', taps: ['Format'] },
  { screen: 'openCommandCenter', taps: ['Rotate producers'] },
  { screen: 'openCommandCenter', taps: ['No collaborators'] },
  {
    screen: 'openCommandCenter',
    given: {
      mogulBulkQuota: { period: Math.floor((career.week - 1) / 4), tracksUsed: 20, albumsUsed: 1 },
    },
  },
  { screen: 'order in plain words' },
];
