import type { NoProps } from '../../src/core/page';
import { appWay } from '../../src/shell/phone/app-way';

/** The pages of the app. */
export interface Pages {
  deck: NoProps;
  past: NoProps;
  card: { name: string };
}

export const way = appWay<Pages>('deck');
