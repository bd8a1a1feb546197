import { live } from '../../core/live';
import type { Given } from '../../core/page';
import type { Contents, Drawn } from './contents';
import { liesInFront } from './front';
import { LEVEL } from './levels';

export interface Cover extends Contents {
  /** Its element. */
  id: string;
  /** What it is, for whoever doesn't see it. */
  label: string;
  /** What the career itself brings: notices stand over it, and it ends with the career. */
  isScene?: true;
  isLeaving?: boolean;
}

/**
 * What takes the whole phone and runs to its end by itself: an introduction, the notice that another tab plays. A screen
 * that the player can leave is a view.
 */
export const covers = live<readonly Cover[]>([]);
liesInFront(() => {
  const top = covers.value.findLast(({ isLeaving }) => !isLeaving);
  return top ? { level: levelOf(top), close: () => closeCover(top.id), runsToItsEnd: true } : null;
});

export const levelOf = ({ isScene }: Cover): number => (isScene ? LEVEL.scene : LEVEL.cover);

/** Opens it under this element id. */
export function showCover<Props extends object>(
  id: string,
  label: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  putCover({ id, label, draw, props });
}

export const putCover = (cover: Cover): void =>
  covers.set([...covers.value.filter(({ id }) => id !== cover.id), cover]);

export function closeCover(id: string): void {
  covers.set(covers.value.map((cover) => (cover.id === id ? { ...cover, isLeaving: true } : cover)));
}

/** Forgets a cover that has left the screen. */
export function removeCover(gone: Cover): void {
  covers.set(covers.value.filter((cover) => cover !== gone));
}
