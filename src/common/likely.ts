import { atLuck } from '../core/chance';
import { formatCompact } from '../core/format';

/** At least four out of five end up between these two. */
const LUCK = [0.1, 0.9] as const;

/** What the rule itself comes to with little and with much luck: "3.2K – 45K". */
export function likely<Worth>(worth: () => Worth, figure: (worth: Worth) => number): string {
  const [low, high] = LUCK.map((luck) => roughly(figure(atLuck(luck, worth))));
  return low === high ? low! : `${low} – ${high}`;
}

/** A forecast claims no more than two digits. */
export const roughly = (figure: number): string =>
  formatCompact(Number(figure.toPrecision(2))).replace(/\.0(?=\D)/, '');
