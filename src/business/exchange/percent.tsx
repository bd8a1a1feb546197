import { withSign } from '../../core/format';
import { toneOf } from '../finance/gain';

/** A change in percent, in green or red. */
export function Percent({ change }: { change: number }) {
  const shown = Number(change.toFixed(1));
  return <b class={toneOf(shown)}>{withSign(shown, (percent) => percent.toFixed(1))}%</b>;
}
