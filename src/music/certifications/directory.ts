import { searchedBy } from '../../common/search';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { awardWeek } from './award-weeks';
import { _buildAllPlaques, allPlaquesOf, HOME, type Honoured, type Plaque } from './country-plaques';
import { LEVELS } from './ladder';

export type FormatFilter = 'all' | 'song' | 'project';
type TierFilter = 'all' | Lowercase<Plaque['level']>;
export type Order = 'newest' | 'tier';

/** The filters of the award list. */
export interface Wish {
  /** Only one of these two filters is used at a time. The other is "all". */
  filter: FormatFilter;
  tierFilter: TierFilter;
  search: string;
  /** A code from `COUNTRY_DATA`, or null for all countries. */
  country: string | null;
  order: Order;
}

export const wish = careerMemory<Wish>(() => ({
  filter: 'all',
  tierFilter: 'all',
  search: '',
  country: null,
  order: 'newest',
}));
export const changeWish = (changes: Partial<Wish>): void => wish.set({ ...wish.value, ...changes });

/** A search includes all formats and levels. */
export const searchFor = (search: string): void =>
  changeWish({ search, filter: 'all', tierFilter: 'all', country: null });

export const isPressed = ({ filter, tierFilter }: Wish, value: FormatFilter | TierFilter): boolean =>
  value === 'all' ? filter === 'all' && tierFilter === 'all' : filter === value || tierFilter === value;

export function press(value: FormatFilter | TierFilter): void {
  const isFormat = value === 'song' || value === 'project';
  changeWish(isFormat ? { filter: value, tierFilter: 'all' } : { filter: 'all', tierFilter: value });
}

/** A song or album with awards. The list shows it once, with one of its plaques. */
export interface CertifiedWork {
  item: Song | Project;
  type: Plaque['type'];
  plaque: Plaque;
  week: number | null;
}

/** The music with a plaque in this country, or anywhere if it is null. The most valuable plaque comes first. */
export function certifiedWorks(works: readonly Honoured[], country: string | null): CertifiedWork[] {
  const found: CertifiedWork[] = [];
  for (const work of works) {
    const { item, type, home } = work;
    const plaque = country || !home ? chosenPlaque(hangingIn(work, country), country) : home;
    if (plaque) found.push({ item, type, plaque, week: awardWeek(item) });
  }
  return found.sort((one, other) => other.plaque.sortValue - one.plaque.sortValue);
}

const hangingIn = (work: Honoured, country: string | null): readonly Plaque[] =>
  country ? allPlaquesOf(work).filter(({ countryCode }) => countryCode === country) : allPlaquesOf(work);

/** The plaque to show: the one of this country, or the highest. */
export function chosenPlaque(group: readonly Plaque[], country: string | null): Plaque | undefined {
  const here = group.filter(({ countryCode }) => countryCode === (country ?? HOME));
  return (here.length > 0 ? here : group).reduce<Plaque | undefined>(
    (best, plaque) => (best && rank(plaque, best) <= 0 ? best : plaque),
    undefined,
  );
}

const rank = (one: Plaque, other: Plaque): number =>
  LEVELS.indexOf(one.level) - LEVELS.indexOf(other.level) || one.units - other.units;

export function wanted(works: readonly CertifiedWork[], wish: Wish): CertifiedWork[] {
  const { filter, tierFilter, order } = wish;
  const finds = searchedBy(wish.search);
  return works
    .filter(
      ({ type, plaque }) =>
        (filter === 'all' || type === filter) &&
        (tierFilter === 'all' || plaque.level.toLowerCase() === tierFilter),
    )
    .filter(({ item }) => finds(item.title, state.name, item.labelName))
    .sort((one, other) =>
      order === 'tier' ? rank(other.plaque, one.plaque) : (other.week ?? 0) - (one.week ?? 0),
    );
}

/** The text on the plaque, such as "2× PLATINUM". Every country has its own rules. */
export function awardLabel({ level, units, legacyLabel, countryInfo: { certs } }: Plaque): string {
  if (legacyLabel) return legacyLabel.toUpperCase();
  const one = { Diamond: certs.diamond, Platinum: certs.plat }[level as string];
  const times = one ? Math.floor(units / one) : 1;
  return times > 1 ? `${times}× ${level.toUpperCase()}` : level.toUpperCase();
}

export interface CountryRow {
  code: string;
  name: string;
  flag: string;
  /** The number of plaques by level. */
  levels: Record<Plaque['level'], number>;
}

const SCORES: Record<Plaque['level'], number> = {
  Diamond: 3,
  Platinum: 2,
  Gold: 1,
  Silver: 0.5,
  Certified: 0.25,
};

/** The countries with plaques. The one with the most valuable plaque comes first. */
export function countriesOf(works: readonly Honoured[]): CountryRow[] {
  const countries = new Map<string, CountryRow>();
  for (const { countryCode: code, countryInfo, level } of _buildAllPlaques(works)) {
    const { name, flag } = countryInfo;
    const none = { Diamond: 0, Platinum: 0, Gold: 0, Silver: 0, Certified: 0 };
    const country = countries.get(code) ?? { code, name, flag, levels: none };
    country.levels[level] += 1;
    countries.set(code, country);
  }
  const score = ({ levels }: CountryRow) =>
    LEVELS.reduce((sum, level) => sum + SCORES[level] * levels[level], 0);
  return [...countries.values()].sort((one, other) => score(other) - score(one));
}

export const formatOf = (work: Song | Project, type: 'song' | 'project'): string =>
  type === 'song' ? 'Single' : work.type || 'Album';

export const artistName = (): string => state.name || 'Artist';
