import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import {
  type CatalogFilter,
  type CatalogSong,
  catalogFilter,
  ce3CatalogSet,
  genreOf,
  STATUSES,
} from './back-catalogue';

type Choice = Exclude<keyof CatalogFilter, 'query'>;
type Option = readonly [value: string, name: string];

const ONE_PHONE = 16;
const byName = ([, one]: Option, [, other]: Option) => one.localeCompare(other);
const distinct = (values: readonly (string | number)[]): string[] => [...new Set(values.map(String))];

/** What can be chosen from, the usual first. */
const CHOICES: Record<Choice, { title: string; options: (songs: readonly CatalogSong[]) => Option[] }> = {
  sort: {
    title: 'Sort',
    options: () => [
      ['streams', 'Lifetime streams'],
      ['weekly', 'Weekly streams'],
      ['revenue', 'Royalties'],
      ['oldest', 'Oldest'],
      ['newest', 'Newest'],
    ],
  },
  status: {
    title: 'Status',
    options: () => [
      ['all', 'All statuses'],
      ...Object.entries(STATUSES).map(([id, { filter }]): Option => [id, filter]),
    ],
  },
  album: {
    title: 'Album',
    options: () => [
      ['all', 'All albums'],
      ['single', 'Singles'],
      ...state.projects
        .filter(isReleased)
        .map(({ id, title }): Option => [String(id), title || 'Untitled'])
        .sort(byName),
    ],
  },
  year: {
    title: 'Release year',
    options: (songs) => [
      ['all', 'All years'],
      ...distinct(songs.map(({ year }) => year))
        .sort((one, other) => Number(other) - Number(one))
        .map((year): Option => [year, year]),
    ],
  },
  genre: {
    title: 'Genre',
    options: (songs) => [
      ['all', 'All genres'],
      ...distinct(songs.map(({ song }) => genreOf(song)))
        .map((genre): Option => [genre, genre])
        .sort(byName),
    ],
  },
};

/** Each says what it lets through, and offers the rest. */
export function CatalogFilters({ songs }: { songs: readonly CatalogSong[] }) {
  const filter = useLive(catalogFilter);
  return (
    <div class="side-scroll">
      {(Object.keys(CHOICES) as Choice[]).map((id) => {
        const { title, options } = CHOICES[id];
        const all = options(songs);
        const [value, name] = all.find(([each]) => each === filter[id]) ?? all[0]!;
        const isSet = id !== 'sort' && value !== 'all';
        return (
          <button
            key={id}
            type="button"
            class={`finger flex shrink-0 items-center gap-1.5 whitespace-nowrap rounded-full border px-3.5 py-2 font-[620] text-[13px] ${isSet ? 'border-violet bg-violet-soft text-violet-pale' : 'border-line bg-stage'}`}
            onClick={() => openSheet(title, Options, { id, options: all })}
          >
            {id === 'sort' && <Icon name="arrow-down-wide-short" class="text-[11px]" />}
            {name}
            <Icon name="chevron-down" class="text-[10px]" />
          </button>
        );
      })}
    </div>
  );
}

function Options({ id, options }: { id: Choice; options: readonly Option[] }) {
  const chosen = useLive(catalogFilter)[id];
  return (
    <div>
      <Growing onePhone={ONE_PHONE}>
        {options.map(([value, name]) => (
          <SheetRow
            key={value}
            value={name}
            trailing={value === chosen && <Icon name="check" class="text-violet-light" />}
            onClick={() => {
              ce3CatalogSet(id, value as CatalogFilter[Choice]);
              closeBottomSheet();
            }}
          />
        ))}
      </Growing>
    </div>
  );
}
