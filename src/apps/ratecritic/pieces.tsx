import css from './ratecritic.module.css';
import { bandOf } from './scores';

/** The site's "r", with a star for its dot. */
export const Mark = () => (
  <svg viewBox="0 0 24 24" class={css.mark} aria-hidden="true">
    <path
      d="M5 21V8.5h4.6v2.6C10.700 9.200 12.400 8.200 14.800 8.200v4.700c-3.300-.2-5.100 1-5.100 4.200V21Z"
      fill="currentColor"
    />
    <path
      d="m18.500 1.500 1.500 3.100 3.400.5-2.500 2.400.6 3.400-3-1.600-3.100 1.600.6-3.400L13.600 5.100l3.400-.5Z"
      fill="var(--star)"
    />
  </svg>
);

/** A score on the colour of its band. */
export const ScoreTile = ({ score, isBig }: { score: number; isBig?: boolean }) => (
  <b class={`${css.tile} ${css[bandOf(score)]} ${isBig ? css.big : ''}`}>{score}</b>
);
