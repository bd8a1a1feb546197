import type { Given } from '../../core/page';
import type { Drawn } from '../../shell/overlays/contents';
import { sheet } from '../../shell/overlays/sheet';

/** All sheets of touring have their title in small capitals, like the posters of a venue. */
export function openTourSheet<Props extends object>(
  title: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  sheet.set({ title, draw, props, hasSmallTitle: true });
}
