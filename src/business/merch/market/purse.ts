import { state } from '../../../core/state';

/** Something on sale: how many of it fans would buy if it were all there is, and how many there are. */
export interface Wish {
  price: number;
  units: number;
  stock: number;
}

/** In dollars. Whoever comes buys one thing, and thinks twice about what costs more. */
const ONE_THING = 30;
/** In dollars for each stream. It is a quarter of what the stream brings: a store lives off the music, and never replaces it. */
const FOR_THE_MUSIC = 0.002;

const sum = <T>(entries: readonly T[], figure: (entry: T) => number): number =>
  entries.reduce((all, entry) => all + figure(entry), 0);
const dollars = ({ price, units }: Wish): number => price * units;

/** What fans spend in a week on all of it: one thing each, and more the more they listen. */
function purse(wishes: readonly Wish[]): number {
  const first = Math.max(0, ...wishes.map(({ price, units }) => Math.min(price, ONE_THING) * units));
  const more = Math.max(1, FOR_THE_MUSIC * sum(state.songs, ({ weeklyStreams }) => weeklyStreams));
  return first - more * Math.expm1((first - sum(wishes, dollars)) / more);
}

/** The part of their wishes that they pay for. What is sold out early leaves them more for the others. */
export function partOfWishes(wishes: readonly Wish[]): number {
  let money = purse(wishes);
  let open = wishes.filter((wish) => dollars(wish) > 0);
  while (open.length > 0) {
    const part = Math.min(1, money / sum(open, dollars));
    const gone = open.filter(({ units, stock }) => stock < units * part);
    if (gone.length === 0) return part;
    money -= sum(gone, ({ price, stock }) => price * stock);
    open = open.filter((wish) => !gone.includes(wish));
  }
  return 1;
}
