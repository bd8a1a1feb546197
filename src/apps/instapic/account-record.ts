import { keepInCareer } from '../../core/keep-in-career';

/** An answer of the player to an artist's story. */
export interface StoryAnswer {
  /** The name of the artist. */
  to: string;
  text: string;
  week: number;
}

interface AccountFields {
  /** Newest first. */
  storyAnswers: StoryAnswer[];
  /**
   * How many posts the player has shared in this week, and whether one of them had a song. Deleting a post doesn't
   * change it, so that nobody can delete and share again for more likes and buzz.
   */
  photosShared?: { week: number; count: number; hasSong: boolean };
  /** Missing until the player has saved their profile. */
  instaBio?: string;
  instaLink?: string;
  /** The player has bought the badge. */
  instapicVerified?: boolean;
  /** The app uses its light colours. */
  instapicWhiteMode?: boolean;
}

declare module '../../core/record/career' {
  interface Career extends AccountFields {}
}

keepInCareer<AccountFields>({
  storyAnswers: { least: { to: '', text: '', week: 0 }, most: 60, names: ['to'] },
});
