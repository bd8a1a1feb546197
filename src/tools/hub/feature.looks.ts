/*
 * Lists the Memberships screen twice, once for each tab.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'openMembershipHub', props: { tab: 'premium' } },
  { screen: 'openMembershipHub', props: { tab: 'mogul' } },
];
