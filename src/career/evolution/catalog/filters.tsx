/*
 * Shows a row of buttons for narrowing or ordering the catalogue, and the sheet of options that
 * opens from a button. Both read the same live `catalogFilter`. The sheet writes to it through
 * `ce3CatalogSet` and then closes, so nothing is passed back to the buttons by hand.
 */
import { closeBottomSheet, openSheetUnder } from '../../../shell/overlays/sheet';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { type CatalogFilter, catalogFilter, ce3CatalogSet } from './back-catalogue';
import { type ChoiceId, type Choices, chosenOf, type Option } from './choices';

const TITLES: Record<ChoiceId, string> = {
  album: 'Album',
  year: 'Release year',
  genre: 'Genre',
  status: 'Status',
  sort: 'Sort',
};

/** Buttons for the filters. */
export function CatalogFilters({ choices }: { choices: Choices }) {
  const filter = useLive(catalogFilter);
  return (
    <div class="side-scroll">
      {(Object.keys(TITLES) as ChoiceId[]).map((id) => {
        // The button carries the name of the current choice. The text from `TITLES` appears only
        // as the heading of the sheet.
        const [value, name] = chosenOf(choices, filter, id);
        // Some order is in force at any time, so sorting is never highlighted. The other filters
        // are as soon as they differ from 'all'.
        const isSet = id !== 'sort' && value !== 'all';
        return (
          <button
            key={id}
            type="button"
            class={`finger flex shrink-0 items-center gap-1.5 whitespace-nowrap rounded-full border px-3.5 py-2 font-[620] text-[13px] ${isSet ? 'border-violet bg-violet-soft text-violet-pale' : 'border-line bg-stage'}`}
            onClick={() =>
              openSheetUnder('CAREER EVOLUTION', TITLES[id], Options, { id, options: choices[id] })
            }
          >
            {name}
            <Icon name="chevron-down" class="text-[10px]" />
          </button>
        );
      })}
    </div>
  );
}

const ONE_PHONE = 16;

/**
 * Album titles can be in any script, so `<bdi>` keeps their direction from disturbing the row.
 */
function Options({ id, options }: { id: ChoiceId; options: readonly Option[] }) {
  const chosen = useLive(catalogFilter)[id];
  return (
    <div>
      <Growing onePhone={ONE_PHONE}>
        {options.map(([value, name]) => (
          <SheetRow
            key={value}
            value={id === 'album' && value !== 'all' && value !== 'single' ? <bdi>{name}</bdi> : name}
            isChosen={value === chosen}
            onClick={() => {
              // The options are plain pairs, so the type no longer ties a value to its filter. The
              // cast relies on `options` being the list for this same `id`.
              ce3CatalogSet(id, value as CatalogFilter[ChoiceId]);
              closeBottomSheet();
            }}
          />
        ))}
      </Growing>
    </div>
  );
}
