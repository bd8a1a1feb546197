/*
 * Lists two looks of the job screen: its default tab, and a history with two invented jobs.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'renderJobCenter' },
  {
    screen: 'renderJobCenter',
    props: { tab: 'history' },
    given: {
      jobHistory: [
        { name: 'Night-Shift Barista (left)', date: 'Mar 1, 2024', totalEarned: 4_500 },
        { name: 'Touring Session Musician', date: 'Jan 8, 2024', totalEarned: 52_000 },
      ],
    },
  },
];
