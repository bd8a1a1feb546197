/*
 * Shows the report card of `albumOut` among the looks.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ albumOut }) => of(albumOut, [{ screen: 'openAlbumReportCard' }]);
