/*
 * Turns the week's event lines into a wall of buttons. A line can carry one plaque, a number of
 * further plaques, or neither. Each plaque gets a button that opens it, and the further ones are
 * added up into a single last button that opens the whole collection.
 */
import { formatNumber } from '../../core/format';
import { open } from '../../core/page';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { Plaque } from '../../ui/plaque';
import css from './new-plaques.module.css';
import type { EventLine, NewPlaque } from './week';

/**
 * A count of 0 without a plaque tells of nothing.
 */
export const tellsOfPlaques = ({ plaque, morePlaques }: EventLine): boolean => !!plaque || !!morePlaques;

/** New plaques that the player can hang on their wall. */
export function NewPlaques({ events }: { events: readonly EventLine[] }) {
  // The empty array makes `flatMap` drop lines without a plaque.
  const plaques = events.flatMap(({ plaque }) => plaque ?? []);
  // Three plaques here and a sum of 4 make the heading say 7.
  const more = events.reduce((sum, { morePlaques = 0 }) => sum + morePlaques, 0);
  if (plaques.length === 0) return null;
  return (
    <section class={css.wall} aria-labelledby="summary-new-plaques">
      <h2 id="summary-new-plaques" class="label">
        {plaques.length === 1 ? 'New plaque' : sentence`${formatNumber(plaques.length + more)} new plaques`}
      </h2>
      <ul class={plaques.length === 1 ? css.alone : 'side-scroll'}>
        {plaques.map((plaque) => (
          <li key={`${plaque.type} ${plaque.id}`}>
            <Hung plaque={plaque} />
          </li>
        ))}
        {more > 0 && (
          <li>
            <button type="button" class={css.more} onClick={() => open('openCertification')}>
              <Icon name="award" />
              <span>{formatNumber(more)} more on your wall</span>
            </button>
          </li>
        )}
      </ul>
    </section>
  );
}

/**
 * Only `id` and `type` are passed on when it is pressed, the same pair that makes up the list key.
 * The other fields are just drawn.
 */
const Hung = ({ plaque: { id, type, title, cover, metal, award } }: { plaque: NewPlaque }) => (
  <button type="button" class={css.hung} onClick={() => open('plaque', { id, type })}>
    <Plaque metal={metal} award={award} cover={cover} size={132} />
    <span class="min-w-0">
      <span dir="auto" class={css.title}>
        {title}
      </span>
      <span class="small block">is now {award}</span>
    </span>
  </button>
);
