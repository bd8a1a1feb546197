import type { Price } from '../src/common/price';
import { chance, pick } from '../src/core/chance';
import { energyCost } from '../src/core/energy';
import type { Project } from '../src/core/record/project';
import type { Song } from '../src/core/record/song';
import { answerThrown, Refusal } from '../src/core/refusal';
import { state } from '../src/core/state';

/** One thing that the player can do now, and what the screen says it costs. */
export interface Choice {
  /** Calls the same rule as the button on the screen. */
  tap: () => unknown;
  /** The song, person or place, for the error message. */
  on?: string;
  price?: Price;
  /** Dollars that the player gets. */
  pays?: number;
  /** The tap pays an amount that can't be known before, once. */
  earns?: boolean;
  /** The tap gives energy back. */
  rests?: true;
  /** A second tap changes nothing, because the thing is done: nothing is charged or paid again. */
  isOnce?: true;
}

/**
 * Things that a player can do, by name: the `choices` of a `feature.choices.ts` beside its `feature.ts`. A function
 * returns nothing if the career has nothing to do it with at the moment.
 */
export type Ideas = Readonly<Record<string, () => Choice | undefined | false | null | ''>>;

const SECOND_TAP = 0.3;
/** Cents get lost in large amounts, so sums may differ by this much. */
const CENTS = 1;

/**
 * Taps like a player, sometimes twice, and proves that the tap cost what the screen said: the price once for each thing
 * that was done, and nothing for a refusal. Returns whether it was done. Some taps find nothing to do and cost nothing:
 * those call `onFree`.
 */
export async function take(
  { tap, price = {}, pays = 0, isOnce, earns, rests }: Choice,
  onFree: () => void = () => {},
): Promise<boolean> {
  checkWords(price);
  const due = (price.cash ?? 0) - pays;
  const before = { cash: state.cash, energy: state.energy, ledger: state.transactions };
  const taps = [start(tap)];
  const after = standing();
  // What can be done again may cost more then, such as the next lesson.
  const dueAgain = (price.cash ?? 0) - pays;
  if (chance(SECOND_TAP)) taps.push(start(tap));
  // The first tap may still wait for an answer; until then nothing has changed.
  if (isOnce) prove('The second tap changed', after, standing());
  const done = (await Promise.all(taps.map(({ isDone }) => isDone))).filter(Boolean).length;

  const cash = before.cash - state.cash;
  const most = isOnce ? Math.min(1, done) : done;
  const energy = energyCost(price.energy ?? 0);
  if (!earns) check('dollars', cash, [due, dueAgain], most);
  if (!rests) check('points of energy', before.energy - state.energy, [energy, energy], most);
  if (before.cash >= 0 && state.cash < 0) throw new Error('It took more than the player had');

  const known = new Set(before.ledger.map(({ id }) => id));
  const booked = state.transactions.filter(({ id }) => !known.has(id));
  const isListed = price.bookedAs !== 'exchange' && price.bookedAs !== 'nowhere';
  const sum = booked.reduce((all, { amount }) => all + amount, 0);
  if (Math.abs(sum + (isListed ? cash : 0)) > CENTS) {
    throw new Error(`The ledger says ${sum} where the cash changed by ${-cash}`);
  }
  const isFree = due !== 0 && cash === 0;
  if (done > 0 && isFree) onFree();
  return done > 0 && !isFree;
}

/** The refusals name the price in words of their own. Large sums are rounded there. */
function checkWords({ cash = 0, energy = 0, tooPoor, tooTired }: Price): void {
  const wrong = [
    [cash, firstFigure(/\$([\d,.]+)([KMB]?)/, tooPoor?.[1])],
    [energy, firstFigure(/(?<![$\d,.])([\d,.]*\d)()/, tooTired?.[1])],
  ].find(([due = 0, said]) => said !== undefined && Math.abs(said - due) > ROUNDED * due);
  if (wrong) throw new Error(`It takes ${wrong[0]}, but the refusal says ${wrong[1]}`);
}

/** "$1.3K" may stand for 1,250 to 1,350 dollars. */
const ROUNDED = 0.05;
const UNITS = { '': 1, K: 1e3, M: 1e6, B: 1e9 };

function firstFigure(written: RegExp, words = ''): number | undefined {
  const [, figure, unit] = written.exec(words) ?? [];
  return figure === undefined
    ? undefined
    : Number(figure.replaceAll(',', '')) * UNITS[unit as keyof typeof UNITS];
}

/** A refusal must leave everything as it was. */
function start(tap: Choice['tap']): { isDone: boolean | Promise<boolean> } {
  const before = standing();
  const refused = (thrown: unknown): false => {
    if (!(thrown instanceof Refusal)) throw thrown;
    answerThrown(thrown);
    return false;
  };
  try {
    const answer = tap();
    if (!(answer instanceof Promise)) return { isDone: true };
    return { isDone: answer.then(() => true, refused) };
  } catch (thrown) {
    const isDone = refused(thrown);
    prove(`"${(thrown as Refusal).message}" changed`, before, standing());
    return { isDone };
  }
}

/** All plain numbers of the career, and the lengths of its lists. */
const standing = (): Map<string, number> =>
  new Map(
    Object.entries(state).flatMap(([name, value]) => {
      if (typeof value === 'number') return [[name, value]];
      return Array.isArray(value) ? [[name, value.length]] : [];
    }),
  );

function prove(what: string, before: Map<string, number>, after: Map<string, number>): void {
  const changes = [...after].filter(([name, figure]) => !Object.is(before.get(name), figure));
  if (changes.length === 0) return;
  throw new Error(`${what} ${changes.map(([name, to]) => `${name} from ${before.get(name)} to ${to}`)}`);
}

function check(unit: string, taken: number, prices: readonly [number, number], most: number): void {
  const times = Array.from({ length: most + 1 }, (_, count) =>
    prices.slice(0, count).reduce((sum, price) => sum + price, 0),
  );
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

let titles = 0;

/** Sometimes repeats the title before, because real players reuse titles too. */
export function nextTitle(): string {
  titles += chance(0.95) ? 1 : 0;
  return `Song ${titles}`;
}
