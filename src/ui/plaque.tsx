import { Cover } from './cover';
import css from './plaque.module.css';

export type Metal = 'Certified' | 'Silver' | 'Gold' | 'Platinum' | 'Diamond';

interface PlaqueProps {
  metal: Metal;
  /** The text on the plate: "GOLD", "2× PLATINUM". A number means that two records are shown. */
  award: string;
  cover: string | null;
  /** Pixels, or any CSS width such as "100%". Everything inside scales with it. */
  size: number | string;
  /** The text on the plate. Leave it out for small plaques with the text beside them. */
  engraving?: Engraving;
  class?: string;
}

interface Engraving {
  title: string;
  artist: string;
  /** The date or the place. */
  line: string;
}

const isSmall = (size: PlaqueProps['size']): boolean => typeof size === 'number' && size <= 150;

/** Most sizes are known, so that the browser needn't lay out the frame before it can style what is inside. */
const styleFor = (size: PlaqueProps['size']) =>
  typeof size === 'number'
    ? { width: `${size}px`, '--part': `${size / 100}px` }
    : { width: size, '--part': '1cqi', containerType: 'inline-size' };

/** A framed gold or platinum record with its cover and an engraved plate. */
export function Plaque({ metal, award, cover, size, engraving, class: classes = '' }: PlaqueProps) {
  const isMultiple = /^\d/.test(award);
  return (
    <div
      class={`${css.plaque} ${classes}`}
      style={styleFor(size)}
      data-metal={metal}
      data-multiple={isMultiple}
      data-small={isSmall(size)}
    >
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
