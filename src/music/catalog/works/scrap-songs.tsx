/*
 * Lets the player delete songs, either one by id or several picked from a searchable list. Both
 * ways ask first and then call purgeSongsFromCareer, which also tells the other subsystems to drop
 * their data. That function leaves the redrawing to its caller, so both ways end with updateUI.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import { open, showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { showModal } from '../../../shell/overlays/modal';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { PlainButton } from '../../../ui/plain-button';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS } from '../../../ui/song-row';
import { songWith } from '../find';
import { SongToPick } from '../pick-song';
import { askToRemove } from '../removal-card';
import { purgeSongsFromCareer } from './purge';

/**
 * The song is looked up first because the question shows its title. Without a song there is
 * nothing to ask.
 */
export function confirmDeleteSong(id: number): void {
  const song = songWith(id);
  if (!song) return;
  askToRemove('Scrap Song?', {
    heading: sentence`Delete "${<bdi>{song.title}</bdi>}"?`,
    children:
      'This permanently removes the song from your catalog, charts, and videos. This cannot be undone.',
    yes: 'Yes, Scrap It',
    onYes: () => executeDeleteSong(id),
  });
}

function executeDeleteSong(id: number): void {
  // The id is matched again when the player confirms. If the song is gone by then, the count is 0
  // and no success is reported.
  if (purgeSongsFromCareer([id]) === 0) return;
  showToast('Deleted', 'Song removed from catalog.', 'info');
  open('songs');
  updateUI();
}

export const openBulkCatalogScrap = (): void => showModal('Select Songs to Scrap', ScrapPicker);

function ScrapPicker() {
  const [search, setSearch] = useState('');
  // Kept apart from the search, so a chosen song stays chosen while the search hides it, and it is
  // scrapped with the others. The count under the list includes it.
  const [chosen, choose] = useState<ReadonlySet<number>>(new Set());
  const finds = searchedBy(search);
  const found = state.songs.filter(({ title }) => finds(title));
  const toggle = (id: number) => {
    // A copy is needed because the hook compares by identity: changing the old set in place would
    // not draw the picker again.
    const next = new Set(chosen);
    // Set.delete returns false when the id wasn't there, and then it is added. With 4 and 7
    // chosen, a click on 7 leaves 4, and a click on 9 gives 4, 7 and 9.
    if (!next.delete(id)) next.add(id);
    choose(next);
  };
  return (
    <>
      <p>
        Select tracks from this career. Scrapping also removes their linked videos and references. This cannot
        be undone.
      </p>
      <div class="list-top py-3">
        <SearchField label="Search your songs" value={search} onInput={setSearch} />
      </div>
      <div class="min-h-[50cqh] text-ink">
        {found.length === 0 && <EmptyState icon="magnifying-glass" title="No songs found" />}
        <LongList
          items={found}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Songs"
          row={(song) => <Choice song={song} isOn={chosen.has(song.id)} toggle={toggle} />}
        />
      </div>
      <div class="sheet-dock">
        <p class="small mb-2 text-center">{chosen.size} selected</p>
        <PlainButton danger onClick={() => confirmBulkCatalogScrap([...chosen])}>
          Scrap selected songs
        </PlainButton>
      </div>
    </>
  );
}

interface ChoiceProps {
  song: Song;
  isOn: boolean;
  toggle: (id: number) => void;
}

const Choice = ({ song, isOn, toggle }: ChoiceProps) => (
  <SongToPick
    song={song}
    line={inSense(song.status, 'a song')}
    chosen={isOn}
    onClick={() => toggle(song.id)}
  />
);

/**
 * Gets a plain array copied from the chosen set, so the question and the purge work on the same
 * ids.
 */
function confirmBulkCatalogScrap(ids: readonly number[]): void {
  const count = ids.length;
  // The button can be clicked with nothing chosen, so this answers with a hint instead of asking
  // about 0 songs.
  if (count === 0) {
    showToast('Nothing Selected', 'Select at least one track.', 'info');
    return;
  }
  askToRemove('Confirm Bulk Scrap', {
    children:
      count === 1
        ? 'Permanently remove the selected song and its linked content from this career?'
        : `Permanently remove ${count} selected songs and their linked content from this career?`,
    yes: 'Confirm removal',
    // Unlike the deletion of a single song, this doesn't open the song list. It only redraws.
    onYes() {
      purgeSongsFromCareer(ids);
      showToast(
        'Songs Scrapped',
        `${count} selected ${count === 1 ? 'track' : 'tracks'} removed. This cannot be undone.`,
        'info',
      );
      updateUI();
    },
  });
}
