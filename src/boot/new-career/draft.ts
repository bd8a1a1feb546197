import { pick } from '../../core/chance';
import { live } from '../../core/live';
import { showToast } from '../../core/page';
import type { Difficulty } from '../../core/record/identity';
import { COUNTRY_DATA } from '../../data/countries';
import { DEFAULT_AVATAR } from '../../ui/sleeve';
import type { OriginId } from './origins';
import type { LifespanPlan } from './starting-career';

/** The artist whom the player is making up. Nothing of it is in a career before the launch. */
export interface ArtistDraft {
  name: string;
  birthName: string;
  fanbaseName: string;
  sex: 'Male' | 'Female';
  /** A picture as a data URL or the path of a shipped one. */
  avatar: string;
  genre: string;
  country: string;
  /** Flag and name. */
  countryText: string;
  year: number;
  startingAge: number;
  origin: OriginId;
  difficulty: Difficulty;
  /** The artist tires. */
  tires: boolean;
  lifespan: LifespanPlan;
  lifespanText: string;
  /** Of a death on an exact date, as typed; the month from 1. */
  deathYear: string;
  deathMonth: string;
}

/** Keeps what was chosen until the page is loaded anew, also for the next career. */
export const draft = live<ArtistDraft>({
  name: '',
  birthName: '',
  fanbaseName: '',
  sex: 'Male',
  avatar: DEFAULT_AVATAR,
  genre: 'Pop',
  country: 'US',
  countryText: `${COUNTRY_DATA.US?.flag} USA`,
  year: 2024,
  startingAge: 18,
  origin: 'Prodigy',
  difficulty: 'normal',
  tires: false,
  lifespan: 'natural',
  lifespanText: 'Natural Causes',
  deathYear: '',
  deathMonth: '',
});

export function changeDraft(change: Partial<ArtistDraft>): void {
  draft.set({ ...draft.value, ...change });
}

/** The fanbase carries the new name as well, until the player has called it something else. */
export function renameArtist(name: string): void {
  const before = draft.value;
  const isFollowing = before.fanbaseName === fanbaseOf(before.name);
  changeDraft({ name, fanbaseName: isFollowing ? fanbaseOf(name) : before.fanbaseName });
}

const fanbaseOf = (name: string): string => (name.trim() ? `${name.trim()} Nation` : '');

export const CREATE_STEPS = ['Identity', 'Origin', 'Destiny'] as const;
export type CreateStep = 1 | 2 | 3;

export const createStep = live<CreateStep>(1);

export function switchCreateStep(step: CreateStep): void {
  createStep.set(step);
}

/** False at the first step, from where the way back leads out. */
export function previousCreateStep(): boolean {
  if (createStep.value === 1) return false;
  switchCreateStep(createStep.value === 3 ? 2 : 1);
  return true;
}

const WORDS = [
  'Saint',
  'Echo',
  'Viper',
  'Luna',
  'Kai',
  'Nova',
  'Rico',
  'Sky',
  'Mars',
  'Jinx',
  'Ghost',
  'Ace',
] as const;
const ENDINGS = ['', '', ' X', ' World', ' Boy', ' Girl', ' The Kid'] as const;
const GENRES = ['Pop', 'Hip-Hop', 'Rock', 'R&B', 'Alternative'] as const;

/** Another idea: a stage name, its fanbase and a genre. Everything else stays as the player chose it. */
export function randomizeArtistIdentity(): void {
  const name = pick(WORDS) + pick(ENDINGS);
  changeDraft({ name, fanbaseName: fanbaseOf(name), genre: pick(GENRES) });
}

/** Calendars of the device end some way beyond it. */
const LAST_YEAR = 200_000;
const OLDEST = 120;

/** Takes a typed start year. False when it is none. */
export function setCustomEra(typed: string): boolean {
  const year = Number.parseInt(typed, 10);
  if (year >= 1 && year <= LAST_YEAR) {
    changeDraft({ year });
    return true;
  }
  showToast('Invalid Year', 'Enter a valid year.', 'info');
  return false;
}

/** Takes a typed starting age. False when it is none. */
export function setCustomAge(typed: string): boolean {
  const startingAge = Number.parseInt(typed, 10);
  if (startingAge >= 1 && startingAge <= OLDEST) {
    changeDraft({ startingAge });
    return true;
  }
  showToast('Invalid Age', 'Enter an age between 1 and 120.', 'info');
  return false;
}
