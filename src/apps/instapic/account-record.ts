import { keepInCareer } from '../../core/keep-in-career';

interface AccountFields {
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
