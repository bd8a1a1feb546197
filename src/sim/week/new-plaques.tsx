import { open } from '../../core/page';
import { Plaque } from '../../ui/plaque';
import { closeSummary } from './end-of-week';
import css from './new-plaques.module.css';
import type { NewPlaque } from './week';

/** What can be hung on the wall since this week. */
export function NewPlaques({ plaques }: { plaques: readonly NewPlaque[] }) {
  if (plaques.length === 0) return null;
  return (
    <section class={css.wall} aria-labelledby="summary-new-plaques">
      <h2 id="summary-new-plaques" class="label">
        {plaques.length === 1 ? 'New plaque' : `${plaques.length} new plaques`}
      </h2>
      <ul class={plaques.length === 1 ? css.alone : 'side-scroll'}>
        {plaques.map((plaque) => (
          <li key={`${plaque.type} ${plaque.id}`}>
            <Hung plaque={plaque} />
          </li>
        ))}
      </ul>
    </section>
  );
}

function Hung({ plaque: { id, type, title, cover, metal, award } }: { plaque: NewPlaque }) {
  const look = () => {
    closeSummary();
    open('plaque', { id, type });
  };
  return (
    <button type="button" class={css.hung} onClick={look}>
      <Plaque metal={metal} award={award} cover={cover} size={132} />
      <span class="min-w-0">
        <span dir="auto" class={css.title}>
          {title}
        </span>
        <span class="small block">is now {award}</span>
      </span>
    </button>
  );
}
