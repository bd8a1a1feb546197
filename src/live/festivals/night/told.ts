import { freshLine } from '../../../common/read-lately';
import { worded } from '../../../common/worded';
import type { NightHere } from './night';
import { TOLD } from './told.data';

/** How it was, in words that the player has not read at the last festivals. */
export const told = (
  { night }: NightHere,
  what: keyof typeof TOLD,
  words: Record<string, string> = {},
): string => worded(freshLine(`night at ${night.fid} ${night.year}, ${what}`, TOLD[what]), words);
