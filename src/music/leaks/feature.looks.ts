/*
 * Lists this folder's screens, with the decision modal only if a leak exists.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career }) => [
  { screen: 'openSecurityMenu' },
  ...of(career.leakIncidents[0]?.id, [{ screen: 'showDecisionModal' }]),
];
