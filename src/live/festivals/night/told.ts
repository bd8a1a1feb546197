import { freshLine } from '../../../common/read-lately';
import { worded } from '../../../common/worded';
import type { NightHere } from './night';
import { TOLD } from './told.data';

/** A text about the night. Wordings from the last festivals are avoided. */
export const told = (
  { night }: NightHere,
  what: keyof typeof TOLD,
  words: Record<string, string> = {},
): string => worded(freshLine(`night at ${night.fid} ${night.year}, ${what}`, TOLD[what]), words);
