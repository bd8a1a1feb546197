/*
 * Names the pages of the encyclopedia with what each must be told, and creates the `way` through
 * which the other files open them.
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface WorkRef {
  kind: 'song' | 'project';
  id: number | string;
}

export interface Pages {
  artist: NoProps;
  work: WorkRef;
  records: NoProps;
  /** Without a year, the whole career. */
  timeline: { year?: number };
  search: NoProps;
  concepts: NoProps;
  concept: { topic: Topic };
}

export type Topic = 'buzz' | 'royalties' | 'tiers';

export const way = appWay<Pages>('artist');
