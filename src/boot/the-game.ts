import { live } from '../core/live';
import type { Career } from '../core/record/career';
import { orRefuse } from '../core/refusal';
import { fetchPart } from '../platform/fetch-part';
import type { LoadOutcome } from './load-career';

/**
 * A player who opens the page waits for the launcher and nothing else. The game, which grows with every feature, is
 * fetched behind it. This is what the launcher, the start and the native shells ask of it.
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
  writeEverythingAgain(): void;

  goBack(): boolean;
  stepBack(): void;
  resume(): void;
  freeMemory(): void;
  returnToLastView(): Promise<void>;
}

/** Nothing until it has arrived. */
export const game = live<Game | null>(null);
/** The player has tapped something that needs it. */
export const isGameAwaited = live(false);

let load: () => Promise<Game> = () => Promise.reject(new Error('Nobody has said where the game is'));
let fetching: Promise<Game> | null = null;

export function provideGame(from: () => Promise<Game>): void {
  load = from;
}

/** Once it is there it stays; after a failure the next call tries again. */
export function fetchGame(): Promise<Game> {
  fetching ??= load().then(
    (found) => {
      game.set(found);
      return found;
    },
    (fault) => {
      fetching = null;
      throw fault;
    },
  );
  return fetching;
}

/** For a tap: the launcher says that something is on its way, and the player hears when it fails. */
export async function theGame(): Promise<Game> {
  if (game.value) return game.value;
  isGameAwaited.set(true);
  try {
    return await orRefuse(fetchPart(fetchGame));
  } finally {
    isGameAwaited.set(false);
  }
}
