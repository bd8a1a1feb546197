import { keepInCareer } from '../../core/keep-in-career';

/** What the player has written to an artist under their story. */
export interface StoryAnswer {
  /** The artist. */
  to: string;
  text: string;
  week: number;
}

interface AccountFields {
  /** Newest first. */
  storyAnswers: StoryAnswer[];
  /** Until the player has written one, the app has its own. */
  instaBio?: string;
  instaLink?: string;
  /** The badge was bought. */
  instapicVerified?: boolean;
  /** The app is light. */
  instapicWhiteMode?: boolean;
}

declare module '../../core/record/career' {
  interface Career extends AccountFields {}
}

keepInCareer<AccountFields>({
  storyAnswers: { least: { to: '', text: '', week: 0 }, most: 60, names: ['to'] },
});
