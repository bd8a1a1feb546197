/*
 * Pairs the album it is given with four screens to look at.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ albumOut }) =>
  of(albumOut, [
    { screen: 'createDeluxeVersion' },
    { screen: 'createReissueVersion' },
    { screen: 'hostListeningParty' },
    { screen: '_albumCreateMovie' },
  ]);
