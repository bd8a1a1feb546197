import { keepInCareer } from '../../core/keep-in-career';

interface AccountFields {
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

keepInCareer<AccountFields>({});
