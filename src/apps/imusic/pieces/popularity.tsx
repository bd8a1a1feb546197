import { count } from '../../../core/numbers';
import css from './pieces.module.css';

/** The streams that fill one percent of the meter. */
const A_PERCENT = 10_000;

/** A row of bars that fills up to a million streams. */
export function Popularity({ streams, bars }: { streams: number; bars: number }) {
  const percent = Math.min(100, Math.floor(count(streams) / A_PERCENT));
  const lit = litBars(percent, bars);
  return (
    <span role="img" aria-label={`Popularity ${percent}%`} class={css.popularity}>
      {Array.from({ length: bars }, (_, place) => (
        <i key={place} class={place < lit ? css.lit : ''} />
      ))}
    </span>
  );
}

const litBars = (percent: number, bars: number): number =>
  Math.min(bars, Math.ceil(percent / (Math.floor(10_000 / bars) / 100)));
