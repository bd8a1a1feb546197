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
