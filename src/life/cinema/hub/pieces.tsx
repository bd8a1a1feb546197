/*
 * Holds the rows, figures and poster stage that the hub's pages share. Offers and finished films
 * both pass through one poster row, which differs by the words, the trailing part and the page a
 * tap visits. Small helpers turn raw numbers and audition results into the text shown, so that
 * pages using them word things alike. Navigation happens through `way` with the id of the offer or
 * film.
 */
import type { ComponentChildren } from 'preact';
import { formatMoney, moneyChange } from '../../../core/format';
import { within } from '../../../core/numbers';
import type { Film, FilmProduction } from '../../../core/record/film';
import { inSense } from '../../../i18n/in-language';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { offerChance } from '../offers';
import type { CastingOffer } from '../record';
import css from './cinema.module.css';
import { FilmPoster } from './poster';
import { way } from './way';

interface PosterRowProps {
  /**
   * Borrowed from FilmPoster's own props, so offers, films and productions all fit as long as they
   * carry what a poster needs.
   */
  film: Parameters<typeof FilmPoster>[0]['film'];
  /** A few words above the title. */
  kicker?: string;
  line: ComponentChildren;
  /**
   * Left out, it becomes a chevron. OfferRow fills it with the chance and the result.
   */
  trailing?: ComponentChildren;
  onClick?: () => void;
}

/** A film in a list, with its poster. */
export const PosterRow = ({ film, kicker, line, trailing, onClick }: PosterRowProps) => (
  <li class="sheet-row">
    <FilmPoster film={film} width="52px" class="shrink-0" />
    <RowText onClick={onClick}>
      {kicker && <span class="small block truncate text-ink-3 large-text:whitespace-normal">{kicker}</span>}
      <span
        dir="auto"
        class="line-clamp-2 break-words text-left font-[680] large-text:line-clamp-none leading-[1.2]"
      >
        {film.title}
      </span>
      <span class="small mt-0.5 block">{line}</span>
    </RowText>
    <div class="row-end">{trailing ?? <Icon name="chevron-right" class="text-ink-3 text-small" />}</div>
  </li>
);

export function OfferRow({ offer }: { offer: CastingOffer }) {
  // From 50 on the figure takes the `text-up` colour: 50% has it, 49% does not.
  const chance = offerChance(offer);
  // An empty string before the audition, which leaves out the small line under the chance.
  const result = resultOf(offer);
  return (
    <PosterRow
      film={offer}
      kicker={`${offer.type} · ${offer.roleName} · ${offer.genre}`}
      line={`${offer.studio} · ${offer.weeks} week shoot`}
      trailing={
        <span class="text-right">
          <b class={`figure text-[17px] ${chance >= 50 ? 'text-up' : ''}`}>{chance}%</b>
          {result && <span class="small block">{result}</span>}
        </span>
      }
      onClick={() => way.visit('role', { id: offer.id })}
    />
  );
}

/** What came of an audition. Empty before it. */
export function resultOf({ result, isSigned }: CastingOffer): string {
  // Has to be asked before the result: a signed offer whose result is still `offer` would
  // otherwise read as Landed.
  if (isSigned) return inSense('Signed', 'a contract');
  return result === 'offer' ? 'Landed' : result === 'rejected' ? 'Not selected' : '';
}

/**
 * Fixes the tap to the film page, so callers choose just the two lines of text.
 */
export const FilmRow = ({ film, kicker, line }: { film: Film; kicker: string; line: string }) => (
  <PosterRow film={film} kicker={kicker} line={line} onClick={() => way.visit('film', { id: film.id })} />
);

/**
 * Renders a `ul`, so its children should be list items, as PosterRow is.
 */
export const Row = ({ children }: { children: ComponentChildren }) => (
  <ul class="divide-y divide-line">{children}</ul>
);

/** Only leads have their name on the poster. */
export const isLead = ({ roleType }: Pick<FilmProduction, 'roleType'>): boolean =>
  roleType === 'lead' || roleType === 'musical';

/** How much of a production has been filmed, in percent. */
export const shareFilmed = ({ weeks, weeksDone }: FilmProduction): number =>
  within(0, Math.round((weeksDone / Math.max(1, weeks)) * 100), 100);

/**
 * A missing figure counts as zero and reads 0/100, while 71.6 reads 72/100. The number is not held
 * within 0 to 100 here.
 */
export const score = (points = 0): string => `${Math.round(points)}/100`;

/** What a film has made, and what people think of it. */
export const Reception = ({ film }: { film: Film }) => (
  <div class="grid grid-cols-2 gap-2">
    <FigureTile label="Worldwide" figure={formatMoney(film.boxOffice)} />
    <FigureTile
      label="Profit"
      figure={moneyChange(film.profit)}
      tone={film.profit < 0 ? 'text-down' : 'text-up'}
    />
    <FigureTile label="Critics" figure={score(film.criticScore)} />
    <FigureTile label={inSense('Audience', 'of a film')} figure={score(film.audienceScore)} />
  </div>
);

/** The upper part of a film's page: its poster in its own light. */
export function Marquee({ film, isStar, children }: MarqueeProps) {
  // The picture is used twice, as the light behind and inside the hung poster. The light is hidden
  // from screen readers, since it tells nothing new.
  return (
    <div class={css.marquee}>
      <img src={film.poster} alt="" aria-hidden="true" class={`${css.light} picture-glow`} />
      <FilmPoster film={film} isStar={isStar} width="min(56vw, 25vh, 218px)" class={css.hung} />
      {children && <div class="mt-5 text-center">{children}</div>}
    </div>
  );
}

interface MarqueeProps {
  film: Parameters<typeof FilmPoster>[0]['film'];
  /**
   * Passed on to FilmPoster, which then prints the player's name above the title. Left out, no
   * name appears.
   */
  isStar?: boolean;
  /**
   * Without children the centred block and its top margin are left out too.
   */
  children?: ComponentChildren;
}
