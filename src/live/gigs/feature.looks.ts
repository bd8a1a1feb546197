/*
 * Registers one look, the `showLocalGigs` screen, under the `songOut` condition.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut }) => when(songOut, [{ screen: 'showLocalGigs' }]);
