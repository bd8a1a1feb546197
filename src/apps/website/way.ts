/*
 * Names the six pages of the website app, none of which takes props.
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  home: NoProps;
  design: NoProps;
  sections: NoProps;
  settings: NoProps;
  publish: NoProps;
  preview: NoProps;
}

export const way = appWay<Pages>('home');
