import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { type CatalogFilter, type CatalogSong, genreOf, STATUSES } from './back-catalogue';

export type ChoiceId = Exclude<keyof CatalogFilter, 'query'>;
export type Option = readonly [value: string, name: string];
export type Choices = Readonly<Record<ChoiceId, readonly Option[]>>;

const byName = ([, one]: Option, [, other]: Option) => one.localeCompare(other);
const distinct = (values: readonly (string | number)[]): string[] => [...new Set(values.map(String))];
const named = (values: readonly string[]): Option[] => values.map((value) => [value, value]);

/** What stands first in each list, and is chosen until the player wants something else. */
const FIRST: Readonly<Record<ChoiceId, Option>> = {
  album: ['all', 'All albums'],
  year: ['all', 'All years'],
  genre: ['all', 'All genres'],
  status: ['all', 'All statuses'],
  sort: ['streams', 'Sort: lifetime streams'],
};

/** The filter options for these songs. Albums, years and genres are only listed when somebody asks for them. */
export const choicesFor = (songs: readonly CatalogSong[]): Choices => ({
  get album() {
    const albums = state.projects
      .filter(isReleased)
      .map(({ id, title }): Option => [String(id), title || 'Untitled']);
    return [FIRST.album, ['single', 'Singles'] as const, ...albums.sort(byName)];
  },
  get year() {
    const years = distinct(songs.map(({ year }) => year));
    return [FIRST.year, ...named(years.sort((one, other) => Number(other) - Number(one)))];
  },
  get genre() {
    return [FIRST.genre, ...named(distinct(songs.map(({ song }) => genreOf(song)))).sort(byName)];
  },
  status: [FIRST.status, ...Object.entries(STATUSES).map(([id, { filter }]): Option => [id, filter])],
  sort: [
    FIRST.sort,
    ['weekly', 'Sort: weekly streams'],
    ['revenue', 'Sort: royalties'],
    ['oldest', 'Sort: oldest'],
    ['newest', 'Sort: newest'],
  ],
});

export const chosenOf = (choices: Choices, filter: CatalogFilter, id: ChoiceId): Option =>
  filter[id] === FIRST[id][0]
    ? FIRST[id]
    : (choices[id].find(([value]) => value === filter[id]) ?? FIRST[id]);

/** The current filters. Options that no longer exist are reset, such as deleted albums or earlier years. */
export function asChosen(filter: CatalogFilter, choices: Choices): CatalogFilter {
  const ids = Object.keys(choices) as ChoiceId[];
  return { ...filter, ...Object.fromEntries(ids.map((id) => [id, chosenOf(choices, filter, id)[0]])) };
}
