/*
 * Lists the magazine screens to be looked at, with one issue entry for every printed issue of the
 * given career.
 */
import { type Looks, type Place, when } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'openMagazineHub' },
  { screen: 'openMagazineCreator' },
  { screen: 'openMagazineArchive' },
  ...career.magazineIssues.map(({ id }): Place => ({ screen: 'openMagazineIssue', props: { id } })),
  ...when(songOut, [{ screen: 'openMagazineCreator', taps: ['Letters'] }]),
];
