import type { Words } from '../../../common/worded';

/**
 * The events that people on Chirp may talk about. The words that fill the gaps of their texts are set where each event
 * is found.
 */
export type Occasion =
  // At the top of a chart:
  | 'takesTop'
  | 'backOnTop'
  | 'ownSuccessor'
  | 'losesTop'
  | 'holdsTop'
  | 'closeRace'
  | 'albumTakesTop'
  | 'albumHoldsTop'
  | 'double'
  // Anywhere on the Hot 100:
  | 'entry'
  | 'returns'
  | 'climb'
  | 'fall'
  // Only about the player: whom they passed, and who passed them.
  | 'passes'
  | 'isPassed'
  | 'shortStay'
  | 'farewell'
  | 'staying'
  | 'crowd'
  | 'milestone'
  // What the player did, or didn't do:
  | 'newSong'
  | 'newAlbum'
  | 'newVideo'
  | 'newFilm'
  | 'show'
  | 'sameDay'
  | 'opening'
  | 'silence'
  | 'free'
  | 'smallCrowd'
  // Not news, just somebody who hears a song:
  | 'playing';

/** Special cases of these events: a long time at the top, a first entry, the number of fans. */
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

/** The texts that somebody has for each event. */
export type Lines = Partial<Record<Occasion | Stage, readonly string[]>>;

/** A person or account with a fixed name. */
export interface Regular {
  name: string;
  handle: string;
  says: Lines;
}

/** An event of this week, with the figures that belong to it. */
export interface Happening {
  occasion: Occasion;
  /** If the writer has texts for this special case, these are used first. */
  stage?: Stage;
  /** `{artist}` is always the artist that the event is about. */
  words: Words & { artist: string };
  /** The event is about the player. */
  isPlayer: boolean;
  cover?: string | null;
}
