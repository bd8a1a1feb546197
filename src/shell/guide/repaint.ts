import { live } from '../../core/live';

const MS = 250;

/** Some Android phones keep a trace of a dimmed layer that has gone: a moment of plain colour wipes it away. */
export const isRepainting = live(false);

export function repaint(): void {
  isRepainting.set(true);
  setTimeout(() => isRepainting.set(false), MS);
}
