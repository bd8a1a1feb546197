import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [{ screen: 'dashboard' }];
