import { live } from '../../core/live';

const MS = 250;

/**
 * Some Android phones still show traces of a dimmed layer after it is gone. Filling the screen with one colour for a
 * moment removes them.
 */
export const isRepainting = live(false);

export function repaint(): void {
  isRepainting.set(true);
  setTimeout(() => isRepainting.set(false), MS);
}
