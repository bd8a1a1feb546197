/*
 * Makes the casting offers of a week and works out the chance of getting one. `generateOffers`
 * keeps the list in `cinemaCareer` and replaces it when the week has changed or the list is too
 * short. `offerWith` goes through it, so a mere lookup can renew the list as well. `makeOffer`
 * draws the traits from a seed, with a step number of its own for each draw. `offerChance` reads
 * the current state on each call, so the chance can move while the offer stays the same.
 */
import { takesAn } from '../../core/format';
import { count, orZero, within } from '../../core/numbers';
import type { RoleType } from '../../core/record/film';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import { CHARACTERS, CIN_CASTING_WORLDS, CIN_DIRECTORS, CIN_STUDIOS, SEQUELS, VOICES } from './casting.data';
import './record';
import type { CastingOffer } from './record';
import { CIN_ROLES, SERIES_WEEKS } from './roles.data';
import { nextOf, seriesOf } from './series';

const OFFERS = 10;
/** A stored list with fewer offers is damaged. */
const FEWEST = 8;
const ROLES = Object.keys(CIN_ROLES) as RoleType[];
const DISTRIBUTIONS = ['theatrical', 'streaming', 'hybrid'] as const;
/** The stock pictures that can be posters. */
const POSTERS = 30;

/** A number from 0 up to 1 that depends only on the seed, so that a week always has the same roles. */
function drawn(seed: number): number {
  const wave = Math.sin(seed * 999.91) * 43_758.5453;
  // Taking away the floor gives a fraction from 0 up also for negative waves: -2.25 becomes 0.75.
  return wave - Math.floor(wave);
}

const thisWeek = (): number => Math.max(1, orZero(state.week));

/** This week's roles. They are made when somebody first asks for them, and stay the same until the next week. */
export function generateOffers(): readonly CastingOffer[] {
  const { cinemaCareer: cinema } = state;
  if (cinema.lastOfferWeek !== thisWeek() || cinema.offers.length < FEWEST) {
    // New offers start with no audition and no result, so whatever the old list held is gone.
    cinema.offers = Array.from({ length: OFFERS }, (_, place) => makeOffer(place));
    cinema.lastOfferWeek = thisWeek();
  }
  return cinema.offers;
}

/**
 * Ids carry the week, so an id from an earlier week finds nothing once the list is renewed.
 */
export const offerWith = (id: string): CastingOffer | undefined =>
  generateOffers().find((offer) => offer.id === id);

function makeOffer(place: number): CastingOffer {
  // Week 3, place 2 and a skill of 40.4 give 51 + 62 + 40 = 153. The skill counts at the moment
  // the list is made, and training later in the week doesn't change the stored offers.
  const seed = thisWeek() * 17 + place * 31 + Math.round(orZero(state.actingSkill));
  const at = (step: number) => drawn(seed + step);
  // A draw stays below 1, so the index stays within the list. An empty list gives undefined in
  // spite of the `!`. `state.movies` can be empty, and `source` allows for that.
  const from = <Entry>(list: readonly Entry[], step: number): Entry =>
    list[Math.floor(at(step) * list.length)]!;

  const roleType = from(ROLES, 1);
  const role = CIN_ROLES[roleType];
  // Goes by place and not by a draw, which spreads the offers evenly over the worlds.
  const world = CIN_CASTING_WORLDS[place % CIN_CASTING_WORLDS.length]!;
  const { title, genre, type, season = null } = from(world.entries, 3);
  // About one draw in seven is above 0.86 and makes the offer a sequel to one of `state.movies`.
  const source = at(7) > 0.86 ? from(state.movies, 8) : undefined;
  const next = source && nextOf(source);
  // The budget runs from 1.5 to 79.5 million in steps of 100,000: a draw of 0.5 gives 40,500,000.
  // The salary is 0.75 to 1.6 times that of the role.
  return {
    id: `aud-${thisWeek()}-${place}`,
    title: next?.title ?? title,
    genre,
    roleType,
    roleName: role.name,
    section: source ? SEQUELS : world.section,
    type,
    season,
    character:
      roleType === 'voice'
        ? `Voice of ${VOICES[place % VOICES.length]}`
        : CHARACTERS[place % CHARACTERS.length]!,
    studio: from(CIN_STUDIOS, 9),
    director: from(CIN_DIRECTORS, 10),
    budget: Math.round((1_500_000 + at(4) * 78_000_000) / 100_000) * 100_000,
    scriptQuality: Math.round(44 + at(5) * 52),
    directorQuality: Math.round(48 + at(6) * 47),
    requiredSkill: role.skill,
    weeks: role.weeks + (type === 'Series' ? SERIES_WEEKS : 0),
    baseSalary: Math.round(role.salary * (0.75 + at(11) * 0.85)),
    distribution: from(DISTRIBUTIONS, 12),
    poster: chartCover(Math.floor(at(13) * POSTERS) + 1),
    sequelOf: source?.id ?? null,
    franchiseId: source ? seriesOf(source) : null,
    ...(next && { sequelNumber: next.place }),
    synopsis: `A${takesAn(genre) ? 'n' : ''} ${genre.toLowerCase()} about ambition, loyalty and the cost of choosing what comes next.`,
    auditioned: false,
    result: null,
  };
}

/** The chance to get the role, in percent. */
export function offerChance({ requiredSkill, director, studio }: CastingOffer): number {
  const { fans, buzz, actingSkill, cinemaCareer } = state;
  const { directors, studios } = cinemaCareer.relationships;
  // Logarithms let fame grow ever more slowly: 990 fans add 9.9 points, and 999,990 fans add 19.8.
  // The added 10 keeps the logarithm defined at zero.
  const fame = Math.log10(count(fans) + 10) * 3.3 + Math.log10(count(buzz) + 10) * 2.2;
  const known = orZero(directors[director]) + orZero(studios[studio]);
  // Skill 50 against a required 50, with no fans, buzz or relationships, gives 25 + 31 + 5.5 -
  // 22.5 = 39. The limits keep a role from being hopeless or certain.
  return within(8, Math.round(25 + actingSkill * 0.62 + fame + known * 0.5 - requiredSkill * 0.45), 92);
}
