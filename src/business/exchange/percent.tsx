import { toneOf, withPlus } from '../finance/gain';

/** A change in percent, in green or red. */
export function Percent({ change }: { change: number }) {
  const shown = Number(change.toFixed(1));
  return <b class={toneOf(shown)}>{withPlus(shown, (percent) => percent.toFixed(1))}%</b>;
}
