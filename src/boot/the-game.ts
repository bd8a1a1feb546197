import { live } from '../core/live';
import type { Career } from '../core/record/career';
import { orRefuse } from '../core/refusal';
import type { LoadOutcome } from './load-career';

/**
 * Everything that the launcher, the start and the native shells need from the game. The game itself is large and loaded
 * later, so they must only use it through this interface.
 */
export interface Game {
  openCareer(slot: number): Promise<void>;
  createCareer(slot: number): Promise<void>;
  removeCareer(slot: number): Promise<boolean>;
  runningCareer(): Career | null;
  loadSavedGame(alreadyRead?: unknown): Promise<LoadOutcome>;
  revealGame(): void;
  findPortraits(): Promise<void>;

  exportBackup(slot: number): Promise<boolean>;
  importBackup(file: File, slot: number): Promise<void>;
  flushSaveNow(): Promise<boolean>;
  flushCareerAlone(): Promise<boolean>;
  writeEverythingAgain(): void;

  goBack(): boolean;
  stepBack(): void;
  stepHome(): void;
  resume(): void;
  freeMemory(): void;
  returnToLastView(): Promise<void>;
}

/** Null until the game has loaded. */
export const game = live<Game | null>(null);
/** True while the player is waiting for the game to load. */
export const isGameAwaited = live(false);

let load: () => Promise<() => Game> = () => Promise.reject(new Error('Nobody has said where the game is'));

export function provideGame(from: typeof load): void {
  load = from;
}

/** Loads the game, or returns it if it is loaded. After a failure, the next call tries again. */
export async function fetchGame(): Promise<Game> {
  const joinGame = await load();
  const found = game.value ?? joinGame();
  game.set(found);
  return found;
}

/** Loads the game after a tap. The launcher shows that it is loading, and the player is told if it fails. */
export async function theGame(): Promise<Game> {
  if (game.value) return game.value;
  isGameAwaited.set(true);
  try {
    return await orRefuse(fetchGame());
  } finally {
    isGameAwaited.set(false);
  }
}
