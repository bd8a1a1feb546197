import type { RoleType } from '../../core/record/film';

interface RoleInfo {
  name: string;
  /** How long a film shoots with the player in this role. */
  weeks: number;
  /** The acting skill that the role asks for. */
  skill: number;
  /** In dollars, for a star. */
  salary: number;
  /** How many of the film's fans notice the player. */
  weight: number;
  icon: string;
}

/** Careers store the keys. Offers pick a role by its place. */
export const CIN_ROLES: Readonly<Record<RoleType, RoleInfo>> = {
  cameo: {
    name: 'Cameo',
    weeks: 2,
    skill: 8,
    salary: 25_000,
    weight: 0.72,
    icon: 'person-walking-luggage',
  },
  supporting: {
    name: 'Supporting',
    weeks: 5,
    skill: 22,
    salary: 110_000,
    weight: 1,
    icon: 'people-group',
  },
  lead: { name: 'Lead', weeks: 9, skill: 45, salary: 450_000, weight: 1.42, icon: 'star' },
  voice: {
    name: 'Voice Role',
    weeks: 4,
    skill: 28,
    salary: 150_000,
    weight: 1.08,
    icon: 'microphone-lines',
  },
  musical: { name: 'Musical Lead', weeks: 8, skill: 38, salary: 350_000, weight: 1.34, icon: 'music' },
};

/** How many more weeks a series shoots. */
export const SERIES_WEEKS = 4;

export const CIN_GENRES = [
  'Drama',
  'Comedy',
  'Action',
  'Thriller',
  'Romance',
  'Science Fiction',
  'Animation',
  'Musical',
] as const;
