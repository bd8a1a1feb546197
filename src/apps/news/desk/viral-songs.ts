import type { GoneSongs } from '../../../common/gone-songs';
import { state } from '../../../core/state';

/** Where the career keeps the week in which the news last called this song viral. */
export const viralFlag = (id: number | string) => `viral_${id}`;

/** For this many weeks after going viral, a song counts as still viral. */
export const MONTH = 4;

/** Without this, there would be hundreds after some decades. */
export function forgetOldFlags(): void {
  const { _storyFlags: flags, week } = state;
  for (const flag in flags)
    if (flag.startsWith(viralFlag('')) && week - flags[flag]! > MONTH) delete flags[flag];
}

export function forgetViralSongs({ ids }: GoneSongs): void {
  for (const id of ids) delete state._storyFlags[viralFlag(id)];
}
