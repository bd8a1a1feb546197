/*
 * Types the app's pages, so that opening scores takes a kind and an id.
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';
import type { Kind } from './scores';

export interface Pages {
  list: NoProps;
  scores: { kind: Kind; id: number | string };
}

export const way = appWay<Pages>('list');
