import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  channel: NoProps;
  analytics: NoProps;
  playlist: { id: string };
  watch: { id: number };
  /** Has no props: the video that is being made is stored in the career. */
  creator: NoProps;
}

export const way = appWay<Pages>('channel');
