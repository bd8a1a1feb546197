/*
 * Declares the props each page takes, so visits are checked by type.
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  hub: NoProps;
  work: { id: number | string };
}

export const way = appWay<Pages>('hub');
