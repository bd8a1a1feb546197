import { CAREER_LEVELS } from '../../career/levels/career-levels.data';
import { pick, whole } from '../../core/chance';
import { now } from '../../core/clock';
import { count, orZero } from '../../core/numbers';
import { appState } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { isRecord } from '../../platform/store/json';

/** A career that has ended. Its figures are those on the day of the death, unless they say something else. */
export interface PastLife {
  /** The mark of the career, so that one life has one grave. Missing on older graves. */
  mark?: string;
  name: string;
  genre: string;
  yearDied: number;
  netWorth: number;
  fans: number;
  /** A small picture, or the path of one that comes with the game. */
  pfp: string;
  /** Decides who stands in for a missing photo. Missing on older graves. */
  sex?: 'Male' | 'Female';
  /** With those in the vault. */
  songsCount: number;
  buzz: number;
  totalStreams: number;
  /** From 0. */
  careerLevel: number;
  careerLevelName: string;
  chirpFollowers: number;
  instapicFollowers: number;
  cause: string;
  difficulty: string;
  label: string | null;
  weeksPlayed: number;
  /**
   * What the career was worth at the end of its last ordinary week. Nothing that the player does afterwards changes it.
   * Missing on older graves.
   */
  lastWorth?: number;
}

const CAUSES = [
  'Natural Causes',
  'Tragic Accident',
  'Mysterious Circumstances',
  'Peacefully in Sleep',
  'Heart Failure',
  'Burnout',
  'Surrounded by Loved Ones',
];

/** Gives the career the mark that its grave will have. It needs it early, so that every backup has it as well. */
export function markLife(): void {
  state.lifeMark ||= `${now().toString(36)}-${whole(0, 999_999)}`;
}

/** What is remembered of the running career. */
export function lifeSoFar(): PastLife {
  markLife();
  const { songs, songsGone: gone } = state;
  const level = CAREER_LEVELS[Math.min(orZero(state.careerLevel), CAREER_LEVELS.length - 1)];
  return {
    mark: state.lifeMark,
    name: state.name,
    genre: state.genre,
    yearDied: state.date.getFullYear(),
    netWorth: orZero(state.netWorth),
    fans: count(state.fans),
    pfp: state.avatar && !state.avatar.startsWith('data:') ? state.avatar : '',
    sex: state.sex,
    songsCount: songs.length + (gone?.songs ?? 0),
    buzz: orZero(state.buzz),
    totalStreams: songs.reduce((sum, { streams }) => sum + count(streams), gone?.streams ?? 0),
    careerLevel: orZero(state.careerLevel),
    careerLevelName: level?.name ?? 'Artist',
    chirpFollowers: orZero(state.chirpFollowers),
    instapicFollowers: orZero(state.instapicFollowers),
    cause: pick(CAUSES)!,
    difficulty: state.difficulty || 'normal',
    label: state.label?.name ?? null,
    weeksPlayed: state.week,
    lastWorth: state.netWorthHistory.at(-1),
  };
}

/** All careers that ended on this device, newest first. Graves of older games may lack some fields. */
export const graveyard = (): PastLife[] =>
  (appState.graveyard as unknown[]).filter(isRecord).map((grave) => ({ ...NAMELESS, ...grave }));

const NAMELESS: PastLife = {
  name: '',
  genre: '',
  yearDied: 0,
  netWorth: 0,
  fans: 0,
  pfp: '',
  songsCount: 0,
  buzz: 0,
  totalStreams: 0,
  careerLevel: 0,
  careerLevelName: '',
  chirpFollowers: 0,
  instapicFollowers: 0,
  cause: 'Unknown',
  difficulty: '',
  label: null,
  weeksPlayed: 0,
};

/** Adds a grave. One that stands there already for the same death is replaced, and its cause remains. */
export function bury(life: PastLife): void {
  const known = graveyard().find(isOurs);
  if (known) life.cause = known.cause;
  removeGrave();
  appState.graveyard.unshift({ ...life });
}

/** Removes the grave of the running career, which was loaded after the death or goes back to an earlier week. */
export function removeGrave(): void {
  appState.graveyard = appState.graveyard.filter((grave) => !isOurs(grave));
}

/**
 * Whether this is the grave of the running career. Whoever comes back with an older backup has a life of its own from there
 * on, which may end in the same week, but not with the same worth in the week before. Only in prison does that stand still, so
 * two ends there can share a grave.
 */
const isOurs = (grave: unknown): boolean =>
  isRecord(grave) &&
  Boolean(state.lifeMark) &&
  grave.mark === state.lifeMark &&
  grave.weeksPlayed === state.week &&
  (grave.lastWorth ?? state.netWorthHistory.at(-1)) === state.netWorthHistory.at(-1);
