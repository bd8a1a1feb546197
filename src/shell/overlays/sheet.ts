import type { Given } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import type { Contents, Drawn } from './contents';
import { liesInFront } from './front';
import { LEVEL } from './levels';

/** The one bottom sheet, while it is open. */
export const sheet = careerMemory<(Contents & { title: string }) | null>(() => null);
liesInFront(() => sheet.value && { level: LEVEL.sheet, close: closeBottomSheet });

/** Raises pickers and lists of options from the bottom edge. Without a title the content brings its own header. */
export function openSheet<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  sheet.set({ title, draw, props });
}

export function closeBottomSheet(): void {
  sheet.set(null);
}
