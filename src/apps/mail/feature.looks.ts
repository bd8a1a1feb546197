/*
 * Lists the views of the mail app to look at: inbox, contacts, each mail by its subject, and the
 * deal card while no song is out.
 */
import { type Looks, type Place, when } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'app Mail' },
  { screen: 'app Mail', taps: ['Compose'] },
  ...career.emails.map(({ subject }): Place => ({ screen: 'app Mail', taps: [subject] })),
  ...when(!songOut, [{ screen: 'collabSecured', props: { sender: 'Ida Marlow', price: 24_000 } }]),
];
