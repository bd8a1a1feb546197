import { Cover } from '../../../ui/cover';
import css from './album-release.module.css';

/** The album's sleeve with its record. `out` goes from 0 (inside) to 1 (half out). */
export function RecordSleeve({ cover, out }: { cover: string | null; out: number }) {
  return (
    <div class={css.sleeve} style={{ '--out': out }}>
      <div class={css.disc}>
        <span class="vinyl grid size-full place-items-center">
          <Cover src={cover} size="38%" round />
        </span>
      </div>
      <Cover src={cover} size="100%" radius={12} class={css.cover} />
    </div>
  );
}
