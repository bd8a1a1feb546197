import type { Looks } from '../../../testing/looks';
import { ON_THE_SHORTLIST } from '../../../testing/showcase/awards';

export const looks: Looks = () => [{ screen: 'dashboard' }, { screen: 'dashboard', given: ON_THE_SHORTLIST }];
