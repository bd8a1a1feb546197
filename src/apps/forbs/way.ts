/*
 * Types the app's pages and builds its way from "lists".
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  lists: NoProps;
  news: NoProps;
  profile: NoProps;
}

export const way = appWay<Pages>('lists');
