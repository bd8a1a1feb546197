/*
 * Lists two looks at the timeline screen: untouched, and after a tap on "Protect week".
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [{ screen: 'timeline' }, { screen: 'timeline', taps: ['Protect week'] }];
