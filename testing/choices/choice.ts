import { chance, pick } from '../../src/core/chance';
import { energyCost } from '../../src/core/energy';
import type { Project } from '../../src/core/record/project';
import type { Song } from '../../src/core/record/song';
import { Refusal } from '../../src/core/refusal';
import { state } from '../../src/core/state';

/** One thing that the player can do now, and what the screen says it takes. */
export interface Choice {
  /** What is tapped: the same rule that the screen calls. */
  tap: () => unknown;
  /** The song, the person, the place: for whoever reads that it went wrong. */
  on?: string;
  /** Dollars; below 0 it pays. */
  price?: number;
  energy?: number;
  /** It pays what nobody can know before, once. */
  earns?: true;
  /** A second tap finds it done: nothing is taken or paid again. */
  isOnce?: true;
}

/** What a player may think of, by name. Nothing when there is nothing to do it with at the moment. */
export type Ideas = Readonly<Record<string, () => Choice | undefined | false | null | ''>>;

const SECOND_TAP = 0.3;
/** Large amounts lose their cents. */
const CENTS = 1;

/**
 * Taps as a player would, now and then twice, and proves that it took what it said: nothing when it was refused, and
 * the price once for each thing that was done. Answers whether it was done.
 */
export async function take({ tap, price = 0, energy = 0, isOnce, earns }: Choice): Promise<boolean> {
  const before = { cash: state.cash, energy: state.energy, ledger: state.transactions };
  const after: number[] = [];
  const taps = Array.from({ length: chance(SECOND_TAP) ? 2 : 1 }, async () => {
    try {
      await tap();
    } finally {
      after.push(state.cash);
    }
  });
  const answers = await Promise.allSettled(taps);
  const refusals = answers.filter((answer) => answer.status === 'rejected').map(({ reason }) => reason);
  const fault = refusals.find((thrown) => !(thrown instanceof Refusal));
  if (fault) throw fault;

  const accepted = taps.length - refusals.length;
  const most = isOnce ? Math.min(1, accepted) : accepted;
  const cash = before.cash - state.cash;
  if (!earns) check('dollars', cash, price, most);
  else if (cash > 0 || after[0] !== state.cash) throw new Error(`It paid ${-cash} dollars in two times`);
  check('points of energy', before.energy - state.energy, energyCost(energy), most);
  if (before.cash >= 0 && state.cash < 0) throw new Error('It took more than the player had');

  const known = new Set(before.ledger.map(({ id }) => id));
  const booked = state.transactions.filter(({ id }) => !known.has(id));
  const sum = booked.reduce((all, { amount }) => all + amount, 0);
  if (booked.length > 0 && Math.abs(sum + cash) > CENTS) {
    throw new Error(`The ledger says ${sum} where the cash changed by ${-cash}`);
  }
  return accepted > 0 && (price === 0 || cash !== 0);
}

function check(unit: string, taken: number, price: number, most: number): void {
  const times = Array.from({ length: most + 1 }, (_, count) => count * price);
  if (times.some((due) => Math.abs(taken - due) <= CENTS)) return;
  throw new Error(`It took ${taken} ${unit} instead of ${times.join(' or ')}`);
}

const songs = (status: Song['status']) => state.songs.filter((song) => song.status === status);

export const songInVault = () => pick(songs('unreleased'));
export const songThatIsOut = () => pick(songs('released'));
export const anySong = () => pick(state.songs);
export const albumAhead = () => pick(state.projects.filter(({ status }) => !isOver(status)));
export const albumThatIsOut = () => pick(state.projects.filter(({ status }) => status === 'released'));
export const anyAlbum = () => pick(state.projects);

const isOver = (status: Project['status']) => status === 'released' || status === 'scrapped';
