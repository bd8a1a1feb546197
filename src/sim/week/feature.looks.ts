/*
 * Supplies sample screens of the week, with props for the loading and the forced-sale screen.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'loading', props: { week: 12, tip: 'A song that nobody waits for still finds its listeners.' } },
  { screen: 'summary' },
  { screen: 'assetSeized', props: { name: 'Lake House', value: 240_000 } },
];
