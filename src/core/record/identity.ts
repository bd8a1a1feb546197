export type Difficulty = 'easy' | 'normal' | 'hard' | 'extreme';

export interface IdentityFields {
  /** The stage name. It is "Player" until a career has been created. */
  name: string;
  difficulty: Difficulty;
  genre: string;
  sex: 'Male' | 'Female';
  /** A data URL, or the path of a picture that comes with the game. */
  avatar: string | null;
  avatarMotion?: boolean;
  birthName?: string;
  /** The country code of the artist's home. */
  country?: string;
  /** The week of the artist's last move to another country. */
  countryChangedWeek?: number;
  /** Fans by country code. */
  regionalFans?: Record<string, number>;
  fanbaseName?: string;
  startingAge?: number;
  /** Months count from 0. */
  deathDate?: { year: number; month: number };
  /** The same in every copy of the career, so that one life has one grave. */
  lifeMark?: string;
  /** The slot of this career; missing until the career has been loaded or started. */
  saveSlot?: number;
  /** Counted from 1. */
  week: number;
  date: Date;
}

export const NO_CAREER = 'Player';

export const identityDefaults = (): IdentityFields => ({
  name: NO_CAREER,
  difficulty: 'normal',
  genre: 'Pop',
  sex: 'Male',
  avatar: null,
  week: 1,
  date: new Date(2024, 0, 1, 12),
});
