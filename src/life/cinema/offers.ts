import { count, orZero, within } from '../../core/numbers';
import type { Film, RoleType } from '../../core/record/film';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import {
  type CastingEntry,
  CHARACTERS,
  CIN_CASTING_WORLDS,
  CIN_DIRECTORS,
  CIN_STUDIOS,
  SEQUELS,
  VOICES,
} from './casting.data';
import './record';
import type { CastingOffer } from './record';
import { CIN_ROLES, SERIES_WEEKS } from './roles.data';
import { nextOf, seriesOf } from './series';

const OFFERS = 10;
/** A stored list with fewer offers is damaged. */
const FEWEST = 8;
const ROLES = Object.keys(CIN_ROLES) as RoleType[];
const DISTRIBUTIONS = ['theatrical', 'streaming', 'hybrid'] as const;

/** The least that a film costs. */
export const LEAST_BUDGET = 1_500_000;

/** A number from 0 up to 1 that depends only on the seed, so that a week always has the same roles. */
function drawn(seed: number): number {
  const wave = Math.sin(seed * 999.91) * 43_758.5453;
  return wave - Math.floor(wave);
}

const thisWeek = (): number => Math.max(1, orZero(state.week));

/** This week's roles. Call `keepOffers` before anything changes the skill or the films, on which they depend. */
export function generateOffers(): readonly CastingOffer[] {
  const { offers, lastOfferWeek } = state.cinemaCareer;
  return lastOfferWeek === thisWeek() && offers.length >= FEWEST ? offers : makeOffers();
}

/** Stores this week's roles, so that they stay the same until the next one. */
export function keepOffers(): CastingOffer[] {
  const { cinemaCareer } = state;
  cinemaCareer.offers = generateOffers() as CastingOffer[];
  cinemaCareer.lastOfferWeek = thisWeek();
  return cinemaCareer.offers;
}

export const offerWith = (id: string): CastingOffer | undefined =>
  generateOffers().find((offer) => offer.id === id);

function makeOffers(): CastingOffer[] {
  const offers: CastingOffer[] = [];
  const isCasting = (title: string) => offers.some((offer) => offer.title === title);
  for (let place = 0; place < OFFERS; place++) offers.push(makeOffer(place, isCasting));
  return offers;
}

const madeBefore = ({ title }: CastingEntry): Film | undefined =>
  state.movies.find((film) => film.title === title);

/**
 * The drawn film, or the next one if it is casting already. Films that the player has made only return when their
 * section has no others, and then with a sequel or a new season. If even those are taken, the drawn film casts again.
 */
function filmToCast(entries: readonly CastingEntry[], drawn: number, isCasting: (title: string) => boolean) {
  const free = [...entries.slice(drawn), ...entries.slice(0, drawn)].filter((entry) => {
    const made = madeBefore(entry);
    return (
      entry.title !== state.activeProduction?.title && !isCasting(made ? nextOf(made).title : entry.title)
    );
  });
  return free.find((entry) => !madeBefore(entry)) ?? free[0] ?? entries[drawn]!;
}

/** Newcomers are offered small films and little money. 1 is an artist with two million fans. */
const standing = (): number => within(0.03, Math.sqrt(count(state.fans) / 2_000_000), 3);

function makeOffer(place: number, isCasting: (title: string) => boolean): CastingOffer {
  const seed = thisWeek() * 17 + place * 31 + Math.round(orZero(state.actingSkill));
  const at = (step: number) => drawn(seed + step);
  const from = <Entry>(list: readonly Entry[], step: number): Entry =>
    list[Math.floor(at(step) * list.length)]!;

  const roleType = from(ROLES, 1);
  const role = CIN_ROLES[roleType];
  const world = CIN_CASTING_WORLDS[place % CIN_CASTING_WORLDS.length]!;
  const drawnFilm = Math.floor(at(3) * world.entries.length);
  const entry = filmToCast(world.entries, drawnFilm, isCasting);
  const { title, season = null, picture } = entry;
  const drawnSource = at(7) > 0.86 ? from(state.movies, 8) : undefined;
  const isSequel = drawnSource && !isCasting(nextOf(drawnSource).title);
  const source = isSequel ? drawnSource : madeBefore(entry);
  const next = source && nextOf(source);
  // A new season is a series again, and a comedy goes on as one.
  const genre = isSequel ? drawnSource.genre : entry.genre;
  const isSeries = (isSequel ? drawnSource.format : entry.type) === 'Series';
  const weeks = role.weeks + (isSeries ? SERIES_WEEKS : 0);
  const budget = (1_500_000 + at(4) * 78_000_000) * Math.min(1, standing());
  return {
    id: `aud-${thisWeek()}-${place}`,
    title: next?.title ?? title,
    genre,
    roleType,
    roleName: role.name,
    section: isSequel ? SEQUELS : world.section,
    type: isSeries ? 'Series' : 'Film',
    season,
    character:
      roleType === 'voice'
        ? `Voice of ${VOICES[place % VOICES.length]}`
        : CHARACTERS[place % CHARACTERS.length]!,
    studio: from(CIN_STUDIOS, 9),
    director: from(CIN_DIRECTORS, 10),
    budget: Math.max(LEAST_BUDGET, Math.round(budget / 100_000) * 100_000),
    scriptQuality: Math.round(44 + at(5) * 52),
    directorQuality: Math.round(48 + at(6) * 47),
    requiredSkill: role.skill,
    weeks,
    // Paid by the week: a series takes longer than a film.
    baseSalary: Math.round(((role.salary * weeks) / role.weeks) * (0.75 + at(11) * 0.85) * standing()),
    distribution: from(DISTRIBUTIONS, 12),
    poster: source?.poster || source?.cover || chartCover(picture),
    sequelOf: source?.id ?? null,
    franchiseId: source ? seriesOf(source) : null,
    ...(next && { sequelNumber: next.place }),
    synopsis: `A ${genre.toLowerCase()} about ambition, loyalty and the cost of choosing what comes next.`,
    auditioned: false,
    result: null,
  };
}

/** The chance to get the role, in percent. */
export function offerChance({ requiredSkill, director, studio }: CastingOffer): number {
  const { fans, buzz, actingSkill, cinemaCareer } = state;
  const { directors, studios } = cinemaCareer.relationships;
  const fame = Math.log10(count(fans) + 10) * 3.3 + Math.log10(count(buzz) + 10) * 2.2;
  const known = orZero(directors[director]) + orZero(studios[studio]);
  return within(8, Math.round(25 + actingSkill * 0.62 + fame + known * 0.5 - requiredSkill * 0.45), 92);
}
