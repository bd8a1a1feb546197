/*
 * Maps each tarot page to its props; only `card` takes a name.
 */
import type { NoProps } from '../../src/core/page';
import { appWay } from '../../src/shell/phone/app-way';

export interface Pages {
  deck: NoProps;
  past: NoProps;
  card: { name: string };
}

export const way = appWay<Pages>('deck');
