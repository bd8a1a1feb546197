import { isBlank } from '../../core/blank';
import { pick } from '../../core/chance';
import { live } from '../../core/live';
import { showToast } from '../../core/page';
import type { Difficulty } from '../../core/record/identity';
import { COUNTRY_DATA } from '../../data/countries';
import { DEFAULT_AVATAR } from '../../ui/sleeve';
import type { OriginId } from './origins';
import type { LifespanPlan } from './starting-career';

/** The artist that the player is creating. It becomes part of a career at the launch. */
export interface ArtistDraft {
  name: string;
  /** The name that the dice suggested. */
  idea: string;
  birthName: string;
  fanbaseName: string;
  sex: 'Male' | 'Female';
  /** A data URL, or the path of a picture that comes with the game. */
  avatar: string;
  genre: string;
  country: string;
  /** The flag and the name. */
  countryText: string;
  year: number;
  startingAge: number;
  origin: OriginId;
  difficulty: Difficulty;
  lifespan: LifespanPlan;
  lifespanText: string;
  /** The exact date of death as typed, with months from 1. */
  deathYear: string;
  deathMonth: string;
}

/** The choices are kept until the page is reloaded, also for the next career. */
export const draft = live<ArtistDraft>({
  name: '',
  idea: '',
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
  lifespan: 'natural',
  lifespanText: 'Natural Causes',
  deathYear: '',
  deathMonth: '',
});

export function changeDraft(change: Partial<ArtistDraft>): void {
  draft.set({ ...draft.value, ...change });
}

const fansOf = (name: string): string => (isBlank(name) ? '' : `${name.trim()} Nation`);

/** The fans take the name of their artist until the player gives them another one. */
export function nameArtist(name: string): void {
  const { name: before, fanbaseName } = draft.value;
  changeDraft({ name, fanbaseName: fanbaseName === fansOf(before) ? fansOf(name) : fanbaseName });
}

/** The steps in which an artist is created, in their order. */
export const CREATE_STEPS = ['Identity', 'Origin', 'Destiny'] as const;

/** The number of the current step, from 1. */
export const createStep = live(1);

export function switchCreateStep(step: number): void {
  createStep.set(step);
}

/** Goes back one step. False on the first one. */
export function previousCreateStep(): boolean {
  if (createStep.value === 1) return false;
  switchCreateStep(createStep.value - 1);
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
/** Two of them are spelled in another way than in the list of genres. One critic looks for exactly "Hip Hop". */
const GENRES = ['Pop', 'Hip Hop', 'Rock', 'R&B', 'Alt'] as const;

/** Begins at the first step, with another name. */
export function imagineArtist(): void {
  switchCreateStep(1);
  randomizeArtistIdentity();
}

/** Suggests another name, fanbase and genre. All other choices stay. */
export function randomizeArtistIdentity(): void {
  const name = pick(WORDS) + pick(ENDINGS);
  changeDraft({ name, idea: name, fanbaseName: fansOf(name), genre: pick(GENRES) });
}

/** Dates far beyond this year don't work in browsers. */
const LAST_YEAR = 200_000;
const OLDEST = 120;

/** Sets the start year from a typed text. False if it isn't valid. */
export function setCustomEra(typed: string): boolean {
  const year = Number.parseInt(typed, 10);
  if (year >= 1 && year <= LAST_YEAR) {
    changeDraft({ year });
    return true;
  }
  showToast('Invalid Year', 'Enter a valid year.', 'info');
  return false;
}

/** Sets the starting age from a typed text. False if it isn't valid. */
export function setCustomAge(typed: string): boolean {
  const startingAge = Number.parseInt(typed, 10);
  if (startingAge >= 1 && startingAge <= OLDEST) {
    changeDraft({ startingAge });
    return true;
  }
  showToast('Invalid Age', 'Enter an age between 1 and 120.', 'info');
  return false;
}
