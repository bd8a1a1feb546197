import type { Words } from '../worded';

/** What people on Chirp may talk about. The words of each stand where it is found. */
export type Occasion =
  // At the top of a chart.
  | 'takesTop'
  | 'backOnTop'
  | 'ownSuccessor'
  | 'losesTop'
  | 'holdsTop'
  | 'closeRace'
  | 'albumTakesTop'
  | 'albumHoldsTop'
  | 'double'
  // Anywhere on the Hot 100.
  | 'entry'
  | 'climb'
  | 'fall'
  | 'shortStay'
  | 'farewell'
  | 'staying'
  | 'crowd'
  | 'milestone'
  // What the player did, or didn't.
  | 'newSong'
  | 'newAlbum'
  | 'newVideo'
  | 'sameDay'
  | 'opening'
  | 'silence'
  | 'smallCrowd';

/** Something that happened this week, with the figures that prove it. */
export interface Happening {
  occasion: Occasion;
  /** `{artist}` is always whom it is about. */
  words: Words & { artist: string };
  /** It is about the player. */
  isPlayer: boolean;
  cover?: string | null;
}
