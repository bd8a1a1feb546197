import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { type CatalogFilter, type CatalogSong, genreOf, STATUSES } from './back-catalogue';

export type ChoiceId = Exclude<keyof CatalogFilter, 'query'>;
export type Option = readonly [value: string, name: string];
export type Choices = Readonly<Record<ChoiceId, readonly Option[]>>;

const byName = ([, one]: Option, [, other]: Option) => one.localeCompare(other);
const distinct = (values: readonly (string | number)[]): string[] => [...new Set(values.map(String))];
const named = (values: readonly string[]): Option[] => values.map((value) => [value, value]);

/** The filter options for these songs. */
export const choicesFor = (songs: readonly CatalogSong[]): Choices => ({
  sort: [
    ['streams', 'Lifetime streams'],
    ['weekly', 'Weekly streams'],
    ['revenue', 'Royalties'],
    ['oldest', 'Oldest'],
    ['newest', 'Newest'],
  ],
  status: [
    ['all', 'All statuses'],
    ...Object.entries(STATUSES).map(([id, { filter }]): Option => [id, filter]),
  ],
  album: [
    ['all', 'All albums'],
    ['single', 'Singles'],
    ...state.projects
      .filter(isReleased)
      .map(({ id, title }): Option => [String(id), title || 'Untitled'])
      .sort(byName),
  ],
  year: [
    ['all', 'All years'],
    ...named(distinct(songs.map(({ year }) => year)).sort((one, other) => Number(other) - Number(one))),
  ],
  genre: [['all', 'All genres'], ...named(distinct(songs.map(({ song }) => genreOf(song)))).sort(byName)],
});

export const chosenOf = (choices: Choices, filter: CatalogFilter, id: ChoiceId): Option =>
  choices[id].find(([value]) => value === filter[id]) ?? choices[id][0]!;

/** The current filters. Options that no longer exist are reset, such as deleted albums or earlier years. */
export function asChosen(filter: CatalogFilter, choices: Choices): CatalogFilter {
  const ids = Object.keys(choices) as ChoiceId[];
  return { ...filter, ...Object.fromEntries(ids.map((id) => [id, chosenOf(choices, filter, id)[0]])) };
}
