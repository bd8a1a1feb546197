/*
 * Declares the two pages and what each needs to open.
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  reviews: NoProps;
  review: { id: number | string };
}

export const way = appWay<Pages>('reviews');
