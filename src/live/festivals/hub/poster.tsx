import { Fragment } from 'preact';
import type { BillRow } from '../bill';
import { fesDateRange } from '../calendar';
import type { Festival } from '../catalogue.data';
import { FestivalArt, Wordmark } from './art';
import { POSTER_LOOKS, type PosterLook } from './looks.data';
import css from './poster.module.css';

interface PosterProps {
  festival: Festival;
  year: number;
  /** From the top of the bill down. Nobody is on it before it is announced. */
  bill: readonly BillRow[];
}

/** The names stand in their sizes: headliners across the whole sheet, the last ones in small print. */
export function Poster({ festival, year, bill }: PosterProps) {
  const { venue, city, flag } = festival;
  const look = POSTER_LOOKS[festival.id]!;
  const of = (...billings: BillRow['billing'][]) => bill.filter(({ billing }) => billings.includes(billing));
  return (
    <div class={`${css.poster} ${look.isCentred ? css.centred : ''}`} style={printed(look)}>
      <FestivalArt festival={festival} class={css.scene} />
      <div class={css.words}>
        <h1>
          <Wordmark festival={festival} />
        </h1>
        <p class={css.when}>
          {fesDateRange(festival, year)}
          <br />
          {venue}, {city} {flag}
        </p>
        {of('Headline').map((act) => (
          <p
            key={act.name}
            class={css.headliner}
            style={{ '--letters': Math.max(5, act.name.length + (act.isPlayer ? 0.5 : 0)) }}
          >
            <Name act={act} />
          </p>
        ))}
        <Names acts={of('Main Stage')} joint={look.joint} class={css.mainStage} />
        <Names acts={of('Second Stage', 'Undercard')} joint={look.joint} class={css.small} />
      </div>
    </div>
  );
}

interface NamesProps {
  acts: readonly BillRow[];
  joint: string;
  class?: string;
}

const Names = ({ acts, joint, class: size }: NamesProps) =>
  acts.length > 0 && (
    <p class={size} style={{ '--letters': Math.max(...acts.map(({ name }) => name.length + 1.5)) }}>
      {acts.map((act, place) => (
        <Fragment key={act.name}>
          <span class={css.act}>
            <Name act={act} />
            {place < acts.length - 1 && <i aria-hidden="true">{`\u00a0${joint}`}</i>}
          </span>{' '}
        </Fragment>
      ))}
    </p>
  );

const Name = ({ act: { name, isPlayer } }: { act: BillRow }) =>
  isPlayer ? <mark dir="auto">{name}</mark> : <span dir="auto">{name}</span>;

/** About how wide a capital runs, in ems. */
const capitalOf = ({ width, weight, letters, hasSerifs }: PosterLook): number =>
  (hasSerifs ? 0.78 : 0.14 + width * 0.0052 + weight * 0.00012) * (letters ? 0.84 : 1);

export const printed = (look: PosterLook) => ({
  '--paper': look.paper,
  '--ink': look.ink,
  '--marker': look.marker,
  '--wide': capitalOf(look),
  '--case': look.letters ?? 'uppercase',
  '--face': look.hasSerifs ? 'Georgia, "Times New Roman", serif' : '"Archivo Variable", sans-serif',
  fontStretch: `${look.width}%`,
  fontWeight: look.weight,
});
