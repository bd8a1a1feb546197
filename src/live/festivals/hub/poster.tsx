/*
 * Draws a festival's poster with the acts in three steps of size. `Poster` splits the bill by
 * billing: each headliner gets a line and a size of its own, while `Names` has `typeset` break the
 * others into lines that share one size per block. `printed` passes the look on as CSS, so the
 * scene, the names and the joints between them match.
 */
import { Fragment } from 'preact';
import type { BillRow } from '../bill';
import { fesDateRange } from '../calendar';
import type { Festival } from '../catalogue.data';
import { FestivalArt, Wordmark } from '../pieces/art';
import { POSTER_LOOKS, type PosterLook } from './looks.data';
import css from './poster.module.css';
import { headlinerSize, typeset } from './typeset';

interface PosterProps {
  festival: Festival;
  year: number;
  /** In the order of the poster. Empty before the announcement. */
  bill: readonly BillRow[];
}

/** The poster of a festival. The bigger the artist, the larger the name. */
export function Poster({ festival, year, bill }: PosterProps) {
  const { venue, city, flag } = festival;
  // Each festival that gets a poster needs an entry in POSTER_LOOKS, or reading `look.isCentred`
  // below throws.
  const look = POSTER_LOOKS[festival.id]!;
  // Filtering keeps the order of the bill, so second stage and undercard, which share a block,
  // stay in poster order. With an empty bill, each call gives an empty list and only the picture,
  // name, date and place remain.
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
          <p key={act.name} class={css.headliner} style={{ '--size': headlinerSize(act.name, look) }}>
            <Name act={act} />
          </p>
        ))}
        <Names acts={of('Main Stage')} look={look} class={css.mainStage} />
        <Names acts={of('Second Stage', 'Undercard')} look={look} class={css.small} isSmall />
      </div>
    </div>
  );
}

interface NamesProps {
  acts: readonly BillRow[];
  look: PosterLook;
  isSmall?: boolean;
  class?: string;
}

/**
 * `place` has two meanings here: outside it is the CSS class of the block, and in the inner `map`
 * it is the position of an act in its line.
 */
function Names({ acts, look, isSmall, class: place }: NamesProps) {
  if (acts.length === 0) return null;
  // The size belongs to the whole block, not to a line. Each line must hold at least one act,
  // because its first name serves as the key.
  const { size, lines } = typeset(acts, look, isSmall);
  return (
    <div class={place} style={{ '--size': size }}>
      {lines.map((line) => (
        <p key={line[0]!.name}>
          {line.map((act, place) => (
            <Fragment key={act.name}>
              {place > 0 && <i aria-hidden="true"> {look.joint} </i>}
              <Name act={act} />
            </Fragment>
          ))}
        </p>
      ))}
    </div>
  );
}

/**
 * `dir="auto"` lets each name take its direction from its own letters, so a right-to-left name
 * doesn't disturb its neighbours.
 */
const Name = ({ act: { name, isPlayer } }: { act: BillRow }) =>
  isPlayer ? <mark dir="auto">{name}</mark> : <span dir="auto">{name}</span>;

/**
 * Takes a poster look, unlike the function of the same name in the banner, which takes a festival.
 * Missing options fall back here: no `letters` means capitals, and no `hasSerifs` means the
 * sans-serif face. A width of 62 becomes a `fontStretch` of "62%".
 */
export const printed = (look: PosterLook) => ({
  '--paper': look.paper,
  '--ink': look.ink,
  '--marker': look.marker,
  '--case': look.letters ?? 'uppercase',
  '--face': look.hasSerifs ? 'Georgia, "Times New Roman", serif' : '"Archivo Variable", sans-serif',
  fontStretch: `${look.width}%`,
  fontWeight: look.weight,
});
