import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [{ screen: 'openInterviewHub' }, { screen: 'active-interview' }];
