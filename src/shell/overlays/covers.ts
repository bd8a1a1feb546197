import { live } from '../../core/live';
import type { Given } from '../../core/page';
import type { Contents, Drawn } from './contents';
import { liesInFront } from './front';
import { LEVEL } from './levels';

export interface Cover extends Contents {
  /** The id of its element. */
  id: string;
  /** The name for screen readers. */
  label: string;
  /** A scene of the career: notices appear above it, and it closes if the career does. */
  isScene?: true;
  isLeaving?: boolean;
}

/**
 * Layers that cover the whole phone and close by themselves, such as an introduction or the notice that the game was
 * opened in another tab. If the player can go back from a screen, make it a view instead.
 */
export const covers = live<readonly Cover[]>([]);
liesInFront(() => {
  const top = covers.value.findLast(({ isLeaving }) => !isLeaving);
  return top ? { level: levelOf(top), close: () => closeCover(top.id), runsToItsEnd: true } : null;
});

export const levelOf = ({ isScene }: Cover): number => (isScene ? LEVEL.scene : LEVEL.cover);

/** Opens a cover. Its element gets this id. */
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

/** Removes a cover after its closing animation. */
export function removeCover(gone: Cover): void {
  covers.set(covers.value.filter((cover) => cover !== gone));
}
