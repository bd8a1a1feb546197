import { worded } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { TOLD } from './told.data';

/** A text about the night. */
export const told = (what: keyof typeof TOLD, words: Record<string, string> = {}): string =>
  worded(pick(TOLD[what]), words);
