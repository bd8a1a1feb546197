import type { ComponentChildren } from 'preact';
import { formatCompact, withSign } from '../../../core/format';
import type { Film, FilmProduction } from '../../../core/record/film';
import { state } from '../../../core/state';
import { personPicture } from '../../../data/pictures';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { Note } from '../../../ui/note';
import { RowText } from '../../../ui/row-text';
import { fits, whyNone } from '../calendar';
import { CIN_DIRECTORS, DIRECTOR_FACES } from '../casting.data';
import { generateOffers, offerChance } from '../offers';
import type { CastingOffer } from '../record';
import { leftForMaker } from '../results';
import css from './cinema.module.css';
import { FilmPoster } from './poster';
import { way } from './way';

interface PosterRowProps {
  film: Parameters<typeof FilmPoster>[0]['film'];
  /** A few words above the title. */
  kicker: string;
  line: ComponentChildren;
  trailing?: ComponentChildren;
  isDim?: boolean;
  onClick?: () => void;
}

/** A film in a list, with its poster. */
export const PosterRow = ({ film, kicker, line, trailing, isDim, onClick }: PosterRowProps) => (
  <li class="sheet-row">
    <div class={`shrink-0 ${isDim ? 'opacity-40' : ''}`}>
      <FilmPoster film={film} width="52px" />
    </div>
    <RowText onClick={onClick}>
      <span class="small block truncate text-ink-3 large-text:whitespace-normal">{kicker}</span>
      <span
        dir="auto"
        class={`line-clamp-2 break-words text-left font-[680] large-text:line-clamp-none leading-[1.2] ${isDim ? 'text-ink-2' : ''}`}
      >
        {film.title}
      </span>
      <span class="small mt-0.5 block">{line}</span>
    </RowText>
    <div class="row-end">{trailing ?? <Icon name="chevron-right" class="text-ink-3 text-small" />}</div>
  </li>
);

export const OfferRow = ({ offer }: { offer: CastingOffer }) => (
  <PosterRow
    film={offer}
    kicker={`${offer.type} · ${offer.roleName} · ${offer.genre}`}
    line={`${offer.studio} · ${offer.weeks} week shoot`}
    trailing={<Standing offer={offer} />}
    isDim={offer.result === 'rejected' || (!offer.result && !fits(offer))}
    onClick={() => way.visit('role', { id: offer.id })}
  />
);

/** The chance of a role, or what came of it. */
function Standing({ offer }: { offer: CastingOffer }) {
  const { result, isSigned } = offer;
  if (isSigned) return <span class="small">{inSense('Signed', 'a contract')}</span>;
  if (result === 'offer') return <span class="small font-[720] text-up">Landed</span>;
  if (result === 'rejected') return <span class="small">Not selected</span>;
  const chance = offerChance(offer);
  return <b class={`figure text-[17px] ${chance >= 50 ? 'text-up' : ''}`}>{chance}%</b>;
}

export const FilmRow = ({ film, kicker, line }: { film: Film; kicker: string; line: string }) => (
  <PosterRow film={film} kicker={kicker} line={line} onClick={() => way.visit('film', { id: film.id })} />
);

export const Row = ({ children }: { children: ComponentChildren }) => (
  <ul class="divide-y divide-line">{children}</ul>
);

/** Says why no role fits the calendar. */
export function Busy() {
  const reason = whyNone(generateOffers());
  return reason && <Note icon="calendar-days">{reason}</Note>;
}

/** Only leads have their name on the poster. */
export const isLead = ({ roleType }: Pick<FilmProduction, 'roleType'>): boolean =>
  roleType === 'lead' || roleType === 'musical';

/** "$1.2M". */
export const inCompact = (dollars: number): string => `$${formatCompact(dollars)}`;

export const signed = (dollars: number): string => withSign(dollars, inCompact);

/** A film can earn more than its budget and still lose its maker money, because cinemas keep their part. */
export function afterCosts(film: Film): (readonly [label: string, value: string, tone: 'up' | 'down'])[] {
  if (!film.isOwnProduction) return [];
  const left = leftForMaker(film);
  return [['After costs', signed(left), left < 0 ? 'down' : 'up']];
}

export function faceOf(director: string): string | null {
  const place = (CIN_DIRECTORS as readonly string[]).indexOf(director);
  if (place >= 0) return personPicture(DIRECTOR_FACES[place]!);
  return director === state.name ? (state.avatar ?? null) : null;
}

/** How well a director knows the player. Empty for strangers. */
export function knownBy(director: string): string {
  const known = Math.round(state.cinemaCareer.relationships.directors[director] ?? 0);
  return known > 0 ? sentence`Knows you: ${known}/100` : '';
}

interface PersonProps {
  name: string;
  picture?: string | null;
  line: ComponentChildren;
  trailing?: ComponentChildren;
}

export const Person = ({ name, picture = faceOf(name), line, trailing }: PersonProps) => (
  <div class="sheet-row">
    <Avatar name={name} picture={picture} size={44} />
    <RowText>
      <span class="small block">{line}</span>
      <span dir="auto" class="block font-[680]">
        {name}
      </span>
    </RowText>
    {trailing && <div class="row-end">{trailing}</div>}
  </div>
);

/** The upper part of a film's page: its poster in its own light. */
export function Marquee({ film, isStar, children }: MarqueeProps) {
  return (
    <div class={css.marquee}>
      <img src={film.poster} alt="" aria-hidden="true" class={`${css.light} picture-glow`} />
      <FilmPoster film={film} isStar={isStar} width="min(56vw, 25vh, 218px)" class={css.hung} />
      <div class="mt-5 text-center">{children}</div>
    </div>
  );
}

interface MarqueeProps {
  film: Parameters<typeof FilmPoster>[0]['film'];
  isStar?: boolean;
  children: ComponentChildren;
}
