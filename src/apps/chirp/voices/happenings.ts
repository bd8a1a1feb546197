import type { Words } from '../../../common/worded';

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
  | 'returns'
  | 'climb'
  | 'fall'
  // Only of the player: whom they passed, and who passed them.
  | 'passes'
  | 'isPassed'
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
  | 'smallCrowd'
  // No news: somebody hears a song.
  | 'playing';

/** What some of that has become with time. */
export type Stage =
  | 'reigns'
  | 'rules'
  | 'firstEntry'
  | 'anotherEntry'
  | 'handful'
  | 'dozens'
  | 'hundreds'
  | 'thousands'
  | 'charting';

/** What somebody has to say on which occasion. */
export type Lines = Partial<Record<Occasion | Stage, readonly string[]>>;

/** Somebody who is known by name. */
export interface Regular {
  name: string;
  handle: string;
  says: Lines;
}

/** Something that happened this week, with the figures that prove it. */
export interface Happening {
  occasion: Occasion;
  /** Who has words for that says them first. */
  stage?: Stage;
  /** `{artist}` is always whom it is about. */
  words: Words & { artist: string };
  /** It is about the player. */
  isPlayer: boolean;
  cover?: string | null;
}
