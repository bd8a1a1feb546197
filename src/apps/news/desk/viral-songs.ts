import type { GoneSongs } from '../../../common/gone-songs';
import { state } from '../../../core/state';

/** Where the career keeps the week in which the news last called this song viral. */
export const viralFlag = (id: number | string) => `viral_${id}`;

export function forgetViralSongs({ ids }: GoneSongs): void {
  for (const id of ids) delete state._storyFlags[viralFlag(id)];
}
