import { chance, uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { wordsFor } from './moods';

export type StageMove = 'hype' | 'sing' | 'dance' | 'interact';

/** How well each move still works: 1 if the audience hasn't seen it tonight, near 0 if it has seen it too often. */
export type Freshness = Readonly<Record<StageMove, number>>;

export const ALL_FRESH: Freshness = { hype: 1, sing: 1, dance: 1, interact: 1 };

type Answer = [says: string, hype: number];

const MOVES: Record<StageMove, () => Answer> = {
  hype: () => ['MAKE SOME NOISE! 📣', 10],
  sing: () => (uniform(0, 100) < state.skills.vocals ? ['Flawless Note! 🎵', 15] : ['Decent Vocals.', 5]),
  dance: () =>
    chance(chanceOfTripping(state.skills.performance)) ? ['Tripped! 💀', -5] : ['Sick Moves! 🕺', 12],
  interact: () => ['Fan Love! ❤️', 8],
};

/** How likely dancing goes wrong. Practice helps. */
export const chanceOfTripping = (performance: number): number => (22 - within(0, performance, 100) / 5) / 100;

/** The share of its effect that a move keeps each time it is repeated. */
const AGAIN = 0.35;

/** The audience is tired of this move. */
export const isWorn = (fresh: number): boolean => fresh < 0.5;

/** The effect of a move. Repeating one has less and less effect. */
export function makeMove(move: StageMove, fresh: Freshness): { answer: Answer; fresh: Freshness } {
  const [says, hype] = MOVES[move]();
  const left = { ...fresh, [move]: fresh[move] * AGAIN };
  if (hype < 0) return { answer: [says, hype], fresh: left };
  const won = Math.round(hype * fresh[move]);
  const answer = !isWorn(fresh[move]) ? says : won > 1 ? "They've just seen that." : 'Not again…';
  return { answer: [answer, won], fresh: left };
}

/** A good song makes all moves work better again. */
export function refreshed(fresh: Freshness, { quality }: Song): Freshness {
  const part = within(0, quality / 100, 1);
  const again = (move: StageMove) => fresh[move] + (1 - fresh[move]) * part;
  return { hype: again('hype'), sing: again('sing'), dance: again('dance'), interact: again('interact') };
}

const WELCOMES: readonly (readonly [from: number, says: readonly string[]])[] = [
  [6, ["They're yours from the first line!", 'Every phone goes up!', "No one's standing still!"]],
  [2, ['They like this one.', 'Heads begin to nod.']],
  [-4, ['They give it a chance.', 'They listen.']],
  [-8, ['They wait for the next one.', 'They begin to talk.']],
  [Number.NEGATIVE_INFINITY, ['Half of them go for a drink.', 'The bar is suddenly full.']],
];

/** How much better a song sounds on stage than on the record, in points of quality. */
export const playedBetter = (instruments: number): number => (within(10, instruments, 100) - 10) / 9;

/** The reaction to a new song. A weak song costs more hype than a good one brings. */
export function welcomeOf(song: Song, place: number): Answer {
  const quality = within(0, song.quality + playedBetter(state.skills.instruments), 100);
  const hype = Math.round((quality - 50) / (quality < 50 ? 3 : 5));
  return [wordsFor(place + 1, WELCOMES.find(([from]) => hype >= from)![1]), hype];
}
