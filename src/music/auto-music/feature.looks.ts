/*
 * Lists states of the search page to visit: just opened and, unless songOut is set, after each of
 * two searches.
 */
import { type Looks, when } from '../../../testing/looks';

const catalogued = (search: string) => [{ search }, 'Search catalogue'] as const;

export const looks: Looks = ({ songOut }) => [
  { screen: 'openAutoMusic' },
  ...when(!songOut, [
    { screen: 'openAutoMusic', taps: catalogued('nobody plays this') },
    { screen: 'openAutoMusic', taps: ['Albums', ...catalogued('mara quill'), 'Paper Lanterns'] },
  ]),
];
