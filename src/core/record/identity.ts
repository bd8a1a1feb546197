export type Difficulty = 'easy' | 'normal' | 'hard' | 'extreme';

export interface IdentityFields {
  /** The stage name. "Player" marks the record that no career has been created in. */
  name: string;
  difficulty: Difficulty;
  genre: string;
  sex: 'Male' | 'Female';
  /** A picture as a data URL or the path of a shipped one. */
  avatar: string | null;
  avatarMotion?: boolean;
  birthName?: string;
  /** The home country, by code. */
  country?: string;
  /** The week in which the artist moved there. */
  countryChangedWeek?: number;
  /** Fans by country code. */
  regionalFans?: Record<string, number>;
  fanbaseName?: string;
  startingAge?: number;
  /** Month from 0. */
  deathDate?: { year: number; month: number };
  /** The slot this career belongs to; absent until it was loaded or started. */
  saveSlot?: number;
  /** The game week, from 1. */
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
