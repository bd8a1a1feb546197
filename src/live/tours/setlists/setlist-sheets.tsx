/*
 * Runs the choice and editing of a setlist as two sheets in a row. Opening first fills setInWork
 * from the target, then the library either overwrites its name and songs with a saved set or
 * leaves them, and the editor works on the result. Nothing reaches the tour, the show, the plan or
 * the saved sets until saveSet runs.
 */
import { useRef, useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { searchedBy } from '../../../common/search';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { nextFrame } from '../../../platform/frames';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { GrowingField } from '../../../ui/growing-field';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { scrollerOf } from '../../../ui/scrollers';
import { SearchField } from '../../../ui/search-field';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { songsBeside } from '../setlist';
import { openTourSheet } from '../tour-sheet';
import {
  beginSet,
  changeSet,
  LONGEST_NAME,
  moveInSet,
  type SetTarget,
  saveSet,
  setInWork,
  toggleInSet,
} from './edit-set';
import { RowButton, SetRows } from './set-rows';

/** Lets the player choose a saved setlist or make a new one. */
export function openSetlists(target: SetTarget): void {
  // When the show or the plan no longer exists, beginSet returns false and no sheet opens. A
  // target of 'active' without a running tour becomes 'library' instead.
  if (beginSet(target)) openTourSheet('SETLIST LIBRARY', Library);
}

const openEditor = (): void => openTourSheet('NAME & ORDER YOUR SET', Editor);

/**
 * Choosing a saved set replaces only the name and ids in work, so the target picked at opening
 * still decides where the set is used. The saved array itself is handed over, which works because
 * toggleInSet and moveInSet build new arrays and never change the old one. Names can serve as keys
 * because saveSet replaces an entry of the same name.
 */
const Library = () => (
  <div class="grid gap-3">
    <p class="small">Choose a saved set or build a named performance set.</p>
    {state.tourSetlists.length > 0 && (
      <div class="card py-1">
        {state.tourSetlists.map((set) => (
          <SheetRow
            key={set.name}
            value={<bdi>{set.name}</bdi>}
            line={counted(set.ids.length, 'track')}
            trailing={<span class="small">Choose</span>}
            chevron
            onClick={() => {
              changeSet({ name: set.name, ids: set.ids });
              openEditor();
            }}
          />
        ))}
      </div>
    )}
    <MainButton onClick={openEditor}>Create / edit current set</MainButton>
  </div>
);

function Editor() {
  const set = useLive(setInWork);
  const [search, setSearch] = useState('');
  const available = useRef<HTMLDivElement>(null);
  // saveSet empties setInWork, so the editor can render once more without a set. The check has to
  // stay below the hooks, which must run on every render.
  if (!set) return null;
  const finds = searchedBy(search);
  const others = songsBeside(set.ids).filter(({ title }) => finds(title));
  const add = (id: number) => {
    // Measures the heading of the available songs before and after the change. If a new row pushes
    // it from 300 to 348 pixels, the sheet scrolls by 48 and the list stays under the finger.
    const placeOf = () => available.current!.getBoundingClientRect().top;
    const before = placeOf();
    toggleInSet(id);
    // The song just added was the only match, so the search would now find nothing. Clearing it
    // brings back the remaining songs.
    if (others.length === 1) setSearch('');
    // The set above has grown. Below the finger lies the next song, not the search.
    nextFrame(() => available.current && scrollerOf(available.current).scrollBy(0, placeOf() - before));
  };
  // A refused set makes saveSet throw, so the sheet stays open with the edits. The target is read
  // from the set of this render, because setInWork is already null by then.
  const save = () => {
    saveSet();
    closeBottomSheet();
    if (set.target.for === 'active') open('renderActiveTour');
  };
  return (
    <>
      <GrowingField
        id="setlist-name"
        class="title py-2 text-[24px]"
        label="Setlist name"
        placeholder="Setlist name"
        longest={LONGEST_NAME}
        required
        value={set.name}
        onChange={(name) => changeSet({ name })}
      />
      <SectionTitle isCount title={`${counted(set.ids.length, 'song')} in performance order`} />
      <SetRows ids={set.ids} onMove={moveInSet} onRemove={toggleInSet} />
      <div ref={available}>
        <SectionTitle title="Available songs" />
      </div>
      <SearchField label="Search your songs" value={search} onInput={setSearch} />
      <LongList
        items={others}
        rowHeight={48}
        keyOf={({ id }) => id}
        label="Available songs"
        row={({ id, title }) => (
          <div data-each-tap class="flex h-full items-center">
            <span dir="auto" class="min-w-0 flex-1 truncate font-[620]">
              {title}
            </span>
            <RowButton icon="plus" label={`Add ${title}`} onClick={() => add(id)} />
          </div>
        )}
      />
      {search && others.length === 0 && <p class="small">No songs match this search.</p>}
      <div class="sheet-dock">
        <MainButton icon="check" onClick={save}>
          Save & use this setlist
        </MainButton>
      </div>
    </>
  );
}
