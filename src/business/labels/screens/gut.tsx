/*
 * Sums up an offer as a row of ten coins, filled up to the artist's royalty, beside the name and
 * reason that verdictOn gives.
 */
import { type Terms, verdictOn } from '../verdict';
import css from './table.module.css';

/** Shows at a glance what the terms mean for the artist. */
export function Gut({ offer, class: place = '' }: { offer: Terms; class?: string }) {
  // Each coin stands for ten points of royalty. At 25 the first two are filled to 100%, the third
  // to 50% and the others are held at 0%.
  const { name, colour, why } = verdictOn(offer);
  return (
    <div id="deal-verdict" class={`${css.gut} ${place}`} style={{ '--verdict': colour }}>
      <span class={css.coins} aria-hidden="true">
        {Array.from({ length: 10 }, (_, coin) => (
          <i
            key={coin}
            style={{ '--yours': `${10 * Math.min(10, Math.max(0, offer.royalty - 10 * coin))}%` }}
          />
        ))}
      </span>
      <p class="min-w-0">
        <b>{name}</b>
        <span class="small">{why}</span>
      </p>
    </div>
  );
}
