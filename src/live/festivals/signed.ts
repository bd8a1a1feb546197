import { withSign } from '../../core/format';

/** What a night has brought or taken, with a long minus: "+8.1K", "−120", "+0". */
export const signed = (amount: number): string => withSign(amount).replace('-', '−');

/** Points for a choice, or a festival's opinion of the artist. None of them is "0". */
export const signedPoints = (points: number): string => (points === 0 ? '0' : signed(points));
