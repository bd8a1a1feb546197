import { state } from '../../../core/state';

/** A product on sale: how many fans would buy if there were nothing else, and the stock. */
export interface Wish {
  price: number;
  units: number;
  stock: number;
}

/** In dollars. A customer spends this much without thinking, and less willingly above it. */
const ONE_THING = 30;
/**
 * Dollars for each stream, a quarter of what the stream itself earns. So the store grows with the music but never
 * replaces it.
 */
const FOR_THE_MUSIC = 0.002;

const sum = <T>(entries: readonly T[], figure: (entry: T) => number): number =>
  entries.reduce((all, entry) => all + figure(entry), 0);
const dollars = ({ price, units }: Wish): number => price * units;

/** What fans spend on all products in a week: the price of one for each, and more the more they listen. */
function purse(wishes: readonly Wish[]): number {
  const first = Math.max(0, ...wishes.map(({ price, units }) => Math.min(price, ONE_THING) * units));
  const more = Math.max(1, FOR_THE_MUSIC * sum(state.songs, ({ weeklyStreams }) => weeklyStreams));
  return first - more * Math.expm1((first - sum(wishes, dollars)) / more);
}

/** The share of the wanted products that fans can pay for. If one sells out, more money is left for the others. */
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
