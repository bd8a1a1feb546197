/*
 * Names the four help screens to look at, without props.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'read-guide' },
  { screen: 'dev-log' },
  { screen: 'stream-guide' },
  { screen: 'apology-letter' },
];
