import type { Given } from '../../core/page';
import { onCareerReplaced } from '../../core/state';
import type { Drawn } from './contents';
import { covers, putCover } from './covers';

/**
 * A scene that the player lives through, such as an award show. It fills the whole phone, and closes by itself or
 * with the career. Store at once what has happened in it, so that `onCareerShown` can go on with a night that was cut off.
 */
export function showScene<Props extends object>(
  id: string,
  label: string,
  draw: Drawn<Props>,
  ...[props]: Given<Props>
): void {
  putCover({ id, label, draw, props, isScene: true });
}
onCareerReplaced(() => covers.set(covers.value.filter(({ isScene }) => !isScene)));
