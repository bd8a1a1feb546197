import { atLuck } from '../core/chance';
import { formatCompact } from '../core/format';

/** Four out of five results lie between these two points of luck. */
const LUCK = [0.1, 0.9] as const;

/** A forecast from the rule itself, once with bad and once with good luck: "3.2K – 45K". */
export function likely<Worth>(worth: () => Worth, figure: (worth: Worth) => number): string {
  const [low, high] = LUCK.map((luck) => roughly(figure(atLuck(luck, worth))));
  return low === high ? low! : `${low} – ${high}`;
}

/** Rounded to two digits, because a forecast isn't more precise than that. */
export const roughly = (figure: number): string =>
  formatCompact(Number(figure.toPrecision(2))).replace(/\.0(?=\D)/, '');
