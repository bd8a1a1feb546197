import { chance, uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { wordsFor } from './moods';

export type StageMove = 'hype' | 'sing' | 'dance' | 'interact';

/** How new each move still is to the crowd: 1 for what it hasn't seen tonight, near 0 for what it has had enough of. */
export type Freshness = Readonly<Record<StageMove, number>>;

export const ALL_FRESH: Freshness = { hype: 1, sing: 1, dance: 1, interact: 1 };

type Answer = [says: string, hype: number];

const MOVES: Record<StageMove, () => Answer> = {
  hype: () => ['MAKE SOME NOISE! 📣', 10],
  sing: () => (uniform(0, 100) < state.skills.vocals ? ['Flawless Note! 🎵', 15] : ['Decent Vocals.', 5]),
  dance: () => (chance(0.2) ? ['Tripped! 💀', -5] : ['Sick Moves! 🕺', 12]),
  interact: () => ['Fan Love! ❤️', 8],
};

/** What is left of a move's effect when it comes again. */
const AGAIN = 0.35;

/** The crowd remembers it. */
export const isWorn = (fresh: number): boolean => fresh < 0.5;

/** A show is more than one trick: the same move again finds a crowd that has just seen it. */
export function makeMove(move: StageMove, fresh: Freshness): { answer: Answer; fresh: Freshness } {
  const [says, hype] = MOVES[move]();
  const left = { ...fresh, [move]: fresh[move] * AGAIN };
  if (hype < 0) return { answer: [says, hype], fresh: left };
  const won = Math.round(hype * fresh[move]);
  const answer = !isWorn(fresh[move]) ? says : won > 1 ? 'They have just seen that.' : 'Not again …';
  return { answer: [answer, won], fresh: left };
}

/** With a song that they love, everything is new again. */
export function refreshed(fresh: Freshness, { quality }: Song): Freshness {
  const part = within(0, quality / 100, 1);
  const again = (move: StageMove) => fresh[move] + (1 - fresh[move]) * part;
  return { hype: again('hype'), sing: again('sing'), dance: again('dance'), interact: again('interact') };
}

const WELCOMES: readonly (readonly [from: number, says: readonly string[]])[] = [
  [6, ['It has them from the first line!', 'Every phone goes up!', 'Nobody stands still!']],
  [2, ['They like this one.', 'Heads begin to nod.']],
  [-4, ['They give it a chance.', 'They listen.']],
  [-8, ['They wait for the next one.', 'They begin to talk.']],
  [Number.NEGATIVE_INFINITY, ['Half of them go for a drink.', 'The bar is suddenly full.']],
];

/** How the crowd takes a song after the first: a weak one costs more than a good one wins. */
export function welcomeOf({ quality }: Song, place: number): Answer {
  const hype = Math.round((within(0, quality, 100) - 50) / (quality < 50 ? 3 : 5));
  return [wordsFor(place + 1, WELCOMES.find(([from]) => hype >= from)![1]), hype];
}
