import { Cover } from './cover';
import css from './plaque.module.css';

export type Metal = 'Certified' | 'Silver' | 'Gold' | 'Platinum' | 'Diamond';

interface PlaqueProps {
  metal: Metal;
  /** As it is engraved: "GOLD", "2× PLATINUM". What was reached more than once hangs there with two records. */
  award: string;
  cover: string | null;
  /** Pixels, or any CSS width such as "100%". Everything in it grows with it. */
  size: number | string;
  /** A small one has a plate without letters: what it would say stands beside it. */
  engraving?: Engraving;
  class?: string;
}

interface Engraving {
  title: string;
  artist: string;
  /** When, or where. */
  line: string;
}

/** The framed record on the wall of a studio: metal, sleeve and plate behind glass, under a lamp. */
export function Plaque({ metal, award, cover, size, engraving, class: classes = '' }: PlaqueProps) {
  const isMultiple = /^\d/.test(award);
  const width = typeof size === 'number' ? `${size}px` : size;
  return (
    <div class={`${css.plaque} ${classes}`} style={{ width }} data-metal={metal} data-multiple={isMultiple}>
      <div class={css.frame}>
        <div class={css.mat}>
          {isMultiple && <i class={`${css.disc} ${css.behind}`} />}
          <i class={css.disc} />
          <Cover src={cover} size="" radius={0} class={css.sleeve} />
          <div class={`sign ${css.plate}`}>
            {engraving && (
              <>
                <b class={css.award}>{award}</b>
                <b dir="auto" class={css.title}>
                  {engraving.title}
                </b>
                <span dir="auto">{engraving.artist}</span>
                <span>{engraving.line}</span>
              </>
            )}
          </div>
        </div>
        <i class={css.glass} />
      </div>
    </div>
  );
}
