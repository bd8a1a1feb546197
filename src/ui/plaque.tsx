import { Cover } from './cover';
import css from './plaque.module.css';

export type Metal = 'Certified' | 'Silver' | 'Gold' | 'Platinum' | 'Diamond';

interface PlaqueProps {
  metal: Metal;
  /** "GOLD", "2× PLATINUM". A number means that two records are shown. */
  award: string;
  cover: string | null;
  /** In pixels. Everything inside scales with it. */
  size: number;
}

/** A framed gold or platinum record with its cover and a plate. What it says stands beside it. */
export function Plaque({ metal, award, cover, size }: PlaqueProps) {
  const isMultiple = /^\d/.test(award);
  return (
    <div
      class={css.plaque}
      style={{ width: `${size}px`, '--part': `${size / 100}px` }}
      data-metal={metal}
      data-multiple={isMultiple}
    >
      <div class={css.frame}>
        <div class={css.mat}>
          {isMultiple && <i class={`${css.disc} ${css.behind}`} />}
          <i class={css.disc} />
          <Cover src={cover} size="" radius={0} class={css.sleeve} />
          <i class={css.plate} />
        </div>
        <i class={css.glass} />
      </div>
    </div>
  );
}
