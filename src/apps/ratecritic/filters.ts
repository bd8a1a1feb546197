/*
 * Holds what the player filters and sorts by, and turns it into the list to show. The filter
 * belongs to the career, while the view lives on beyond it. `shownWorks` reads both stores at the
 * moment of the call, so a change made through `changeFilter` or `changeView` counts from the next
 * call on.
 */
import { searchedBy } from '../../common/search';
import { gameDay } from '../../core/calendar';
import { sameId } from '../../core/ids';
import { live } from '../../core/live';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { inBothLanguages } from '../../i18n/in-language';
import { type Kind, type Rated, ratedWorks, releasedOn } from './scores';

export const KINDS = [
  ['all', 'Music'],
  ['album', 'Albums'],
  ['track', 'Tracks'],
] as const satisfies readonly (readonly [Kind | 'all', string])[];

/** Whole, because in other languages "best" depends on the word after it. */
export const HEADINGS: Record<Kind | 'all', string> = {
  all: 'Best Music',
  album: 'Best Albums',
  track: 'Best Tracks',
};

export const PERIODS = [
  ['all', 'All time'],
  ['90', 'Last 90 days'],
  ['year', 'This year'],
] as const;

export const ORDERS = [
  ['score', 'Critic score'],
  ['date', 'Newest release'],
  ['title', 'Title'],
] as const;

interface Filter {
  kind: Kind | 'all';
  period: (typeof PERIODS)[number][0];
  text: string;
}

/** What the player is looking for in this career. */
export const filter = careerMemory((): Filter => ({ kind: 'all', period: 'all', text: '' }));
/**
 * Only the given fields change. The store gets a new object, and the old one is left as it was.
 */
export const changeFilter = (change: Partial<Filter>): void => filter.set({ ...filter.value, ...change });

/** How the list looks. It stays the same in the next career. */
export const view = live<{ order: (typeof ORDERS)[number][0]; isCompact: boolean }>({
  order: 'score',
  isCompact: false,
});
export const changeView = (change: Partial<typeof view.value>): void =>
  view.set({ ...view.value, ...change });

const DAY = 24 * 60 * 60 * 1_000;

/** Whole days from one date to the other, whatever the clock says. */
const daysBetween = (from: Date, to: Date): number => Math.round((noonOf(to) - noonOf(from)) / DAY);
/**
 * Builds the date anew from year, month and day, which drops the clock time. A day of 23 hours
 * when the clocks change gives 0.96, which `daysBetween` rounds to 1.
 */
const noonOf = (date: Date): number => gameDay(date.getFullYear(), date.getMonth(), date.getDate()).getTime();

export function shownWorks(): Rated[] {
  const { kind, period, text } = filter.value;
  const finds = searchedBy(text);
  // The genre comes as a function, so it is translated only if the search asks for it.
  const works = ratedWorks().filter(
    (work) =>
      (kind === 'all' || work.kind === kind) &&
      (period === 'all' || isWithin(period, releasedOn(work))) &&
      finds(work.title, work.artist, () => inBothLanguages(work.genre)),
  );
  const { order } = view.value;
  const byTitle = (one: Rated, other: Rated) => one.title.localeCompare(other.title);
  // Sorting in place is fine here, as `filter` has just made a new array.
  if (order === 'title') return works.sort(byTitle);
  // Equal scores fall back to the title, so their order doesn't depend on the career's lists.
  if (order === 'score') return works.sort((one, other) => other.score - one.score || byTitle(one, other));
  // Each stored date is read once here, not again at every comparison.
  const days = new Map(works.map((work) => [work, releasedOn(work)?.getTime()]));
  // Works without a readable date go last. Zero wouldn't do, since days before 1970 are negative.
  const dayOf = (work: Rated) => days.get(work) ?? Number.MIN_SAFE_INTEGER;
  return works.sort((one, other) => dayOf(other) - dayOf(one));
}

function isWithin(period: '90' | 'year', released: Date | null): boolean {
  // A release still ahead has a negative age and falls out of both periods, just like one without
  // a date.
  const age = released ? daysBetween(released, state.date) : -1;
  if (!released || age < 0) return false;
  return period === '90' ? age <= 90 : released.getFullYear() === state.date.getFullYear();
}

/**
 * The kind is compared too, so an album and a song with the same id stay apart.
 */
export const ratedWork = (kind: Kind, id: number | string): Rated | undefined =>
  ratedWorks().find((work) => work.kind === kind && sameId(work.id, id));
