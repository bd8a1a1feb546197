/*
 * Draws the setlist page: saved sets as chips, the name, and two tabs, one for ordering the songs
 * and one for picking them. Changes go out through the functions of edit-set, while the components
 * keep only the current tab and the search text. Songs are resolved through songsOfSet for the
 * count, the order and the place numbers, so ids without a released song show up in none of them.
 */
import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { SongToPick } from '../../../music/catalog/pick-song';
import { goBack } from '../../../shell/router/path';
import { Chip } from '../../../ui/chip';
import { DockedPage } from '../../../ui/docked-page';
import { GrowingField } from '../../../ui/growing-field';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { OrderList } from '../../../ui/order-list';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { useLive } from '../../../ui/use-live';
import { songsOfSet } from '../setlist';
import { changeSet, checkSet, LONGEST_NAME, moveInSet, saveSet, toggleInSet } from './edit-set';
import { type SetInWork, setInWork } from './set-in-work';

/**
 * The `as const` keeps the ids as literals, from which SetlistView derives the type of its current
 * tab, 'order' or 'songs'.
 */
const PAGES = [
  ['order', 'In order'],
  ['songs', 'All songs'],
] as const;

/** Lets the player choose a saved setlist or make a new one. */
export function SetlistView() {
  const set = useLive(setInWork);
  // Only the first render decides this: an empty set opens on the songs to pick from, a filled one
  // on its order. Removing the last song later doesn't switch the tab.
  const [page, setPage] = useState<(typeof PAGES)[number][0]>(set?.ids.length ? 'order' : 'songs');
  if (!set) return null;
  // Counts what can be played, so it may be lower than the number of ids. With six ids of which
  // one is no longer released, the line says 5 tracks.
  const { length } = songsOfSet(set.ids);
  // If saveSet throws, goBack is not reached and the player stays on the page.
  const save = () => {
    saveSet();
    goBack();
  };
  return (
    <DockedPage
      title="Setlist"
      line={length === 1 ? '1 track selected' : `${length} tracks selected`}
      dock={
        <MainButton icon="check" obstacle={whyNot(() => checkSet(set))} onClick={save}>
          Save & use this setlist
        </MainButton>
      }
    >
      <SavedSets set={set} />
      <GrowingField
        id="setlist-name"
        class="title py-2 text-[24px]"
        label="Setlist name"
        placeholder="Name this set"
        longest={LONGEST_NAME}
        required
        value={set.name}
        onChange={(name) => changeSet({ name })}
      />
      <div class="sticky top-0 z-10 -mx-edge bg-night px-edge pb-2">
        <SegmentedTabs label="Setlist" tabs={PAGES} current={page} onChange={setPage} />
      </div>
      {page === 'order' ? <InOrder set={set} /> : <AllSongs set={set} />}
    </DockedPage>
  );
}

/**
 * A chip is on only while both name and songs match the set in work. Joined as strings, the ids
 * also compare by order: 1,2 differs from 2,1, so moving a song turns the chip off. A tap replaces
 * name and songs together, and with them any unsaved edits.
 */
function SavedSets({ set }: { set: SetInWork }) {
  if (state.tourSetlists.length === 0) return null;
  return (
    <section aria-label="Saved sets" class="side-scroll">
      {state.tourSetlists.map(({ name, ids }) => (
        <Chip
          key={name}
          isOn={name === set.name && String(ids) === String(set.ids)}
          onClick={() => changeSet({ name, ids })}
        >
          {name} · {ids.length} tracks
        </Chip>
      ))}
    </section>
  );
}

/**
 * Every song listed here is in the set, so toggleInSet can only remove it.
 */
function InOrder({ set }: { set: SetInWork }) {
  return (
    <>
      <p class="small pt-1 pb-1">Hold a song and drag it, or tap it to move it.</p>
      <OrderList
        items={songsOfSet(set.ids)}
        label="Songs in performance order"
        row={(song, index, held) => (
          <SongRow
            title={song.title}
            cover={song.coverArt}
            rank={index + 1}
            line={`${formatCompact(song.streams)} streams`}
            {...held}
          />
        )}
        onMove={moveInSet}
        remove="Remove from the set"
        onRemove={toggleInSet}
      />
    </>
  );
}

/** All released songs. A tap adds a song at the end, or removes it. */
function AllSongs({ set }: { set: SetInWork }) {
  const [search, setSearch] = useState('');
  // An empty search leaves an empty string, which every title includes, so all released songs are
  // listed.
  const wanted = search.trim().toLocaleLowerCase();
  // Songs already in the set stay in this list, unlike with songsBeside, because a second tap has
  // to remove them.
  const songs = state.songs.filter(
    (song) => isReleased(song) && song.title.toLocaleLowerCase().includes(wanted),
  );
  // Places start at 1 because 0 is passed for a song outside the set. For the ids 7 and 3, song 7
  // gets 1, song 3 gets 2 and the others get 0.
  const places = new Map(songsOfSet(set.ids).map(({ id }, place) => [id, place + 1]));
  return (
    <>
      <SearchField label="Search your songs" value={search} onInput={setSearch} class="mt-1" />
      <LongList
        items={songs}
        {...SONG_ROWS}
        keyOf={({ id }) => id}
        label="Available songs"
        row={(song) => (
          <SongToPick
            song={song}
            line={`${formatCompact(song.streams)} streams`}
            chosen={places.get(song.id) ?? 0}
            onClick={() => toggleInSet(song.id)}
          />
        )}
      />
    </>
  );
}
