import { wasReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { mostFansOf, yearsOf } from '../../life/death/legacy';
import type { PastLife } from '../../life/death/past-life';
import { ownSongs } from '../../music/catalog/ownership';

const MOST_SONGS = 5;

/** A whole life, for the cards that are shown at its end. */
export interface LifeTold {
  name: string;
  portrait: string;
  /** "2024 – 2074" */
  years: string;
  /** The career level. */
  level: string;
  genre: string;
  plays: number;
  mostFans: number;
  /** The most played ones, the best first. */
  songs: readonly Song[];
}

export const lifeTold = (life: PastLife): LifeTold => ({
  name: life.name,
  portrait: state.avatar || life.pfp,
  years: yearsOf(life),
  level: life.careerLevelName,
  genre: life.genre,
  plays: life.totalStreams,
  mostFans: mostFansOf(life),
  songs: ownSongs()
    .filter((song) => wasReleased(song) && song.streams > 0)
    .sort((one, other) => other.streams - one.streams)
    .slice(0, MOST_SONGS),
});
