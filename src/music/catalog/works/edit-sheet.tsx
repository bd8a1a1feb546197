/*
 * Draws the sheet where the player edits one song, and the artist picker that opens from it.
 * Title, cover and track number stay in component state until the save button hands them to
 * saveSongEdits. Guests work differently: adding or removing one changes the song record at once,
 * without waiting for the save. The two sheets lead to each other by song id, so the song is
 * looked up again at each switch and its current guests are drawn.
 */
import { useMemo, useState } from 'preact/hooks';
import { canPay } from '../../../common/price';
import { searchedBy } from '../../../common/search';
import { formatMoney } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import type { CollabEntry } from '../../../core/record/song-credits';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Avatar } from '../../../ui/avatar';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { NumberInput } from '../../../ui/number-input';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { useTyped } from '../../../ui/use-typed';
import { artistPortrait } from '../../../world/artists/account-picture';
import { buildFullCollabPool } from '../../../world/artists/collab-pool';
import { CoverAndTitle } from '../cover-and-title';
import { songWith } from '../find';
import { MOST_GUESTS } from '../guest-lists';
import { saveSongEdits } from './edit-song';
import { addGuest, type Guest, guestFee, guestsOf, removeGuest } from './song-guests';

/**
 * Opens nothing when no song has this id. Guests and AddFeature call it as well, to come back to
 * the sheet after they changed the song.
 */
export function openEditSongUI(id: number): void {
  const song = songWith(id);
  if (song) openSheet('Edit Track', EditTrack, { song });
}

function EditTrack({ song }: { song: Song }) {
  const { id, coverArt, project, trackNumber } = song;
  // While no new picture is picked, the preview falls back to coverArt. saveSongEdits makes the
  // same fallback when it stores the cover.
  const { text: title, picture: cover, change } = useTyped({ text: song.title });
  const [place, setPlace] = useState<number | null>(trackNumber ?? null);
  const save = () => {
    // An empty number field is sent as an empty text, which parseInt turns into NaN, so the song
    // keeps its place; a 3 is sent as '3'. A blank title makes this call throw, so the next line
    // isn't reached and the sheet stays open.
    saveSongEdits(id, { title, cover, trackNumber: String(place ?? '') });
    closeBottomSheet();
  };
  return (
    <>
      <CoverAndTitle
        cover={cover ?? coverArt}
        title={title}
        onCover={(picture) => change({ picture })}
        onTitle={(text) => change({ text })}
        coverId="edit-song-cover-preview"
        titleId="edit-song-title"
      />
      {project !== null && (
        <label class="mt-1 flex items-center justify-between gap-3">
          <span class="label">Track Number</span>
          <NumberInput
            id="edit-song-track-number"
            least={1}
            placeholder="e.g. 1"
            class="figure h-11 w-24 rounded-tile border border-line bg-riser text-center text-[17px] outline-none placeholder:font-normal placeholder:text-[14px] placeholder:text-ink-3 focus:border-violet"
            value={place}
            onChange={setPlace}
          />
        </label>
      )}
      <Guests song={song} />
      <div class="mt-2">
        <MainButton onClick={save}>SAVE CHANGES</MainButton>
      </div>
    </>
  );
}

function Guests({ song }: { song: Song }) {
  const guests = guestsOf(song);
  // The place goes along with the guest because the same artist can be on a song twice, and the
  // name alone wouldn't tell which entry to take off.
  const remove = (guest: CollabEntry, place: number) => {
    removeGuest(song.id, guest, place);
    // The guests are read from the song record and not from state of this component, so the sheet
    // is opened again to show the shorter list.
    openEditSongUI(song.id);
  };
  return (
    <section class="card mt-1 p-3.5">
      <div class="flex items-center justify-between gap-3">
        <h3 class="small">Collaborations (Max {MOST_GUESTS})</h3>
        <Pill icon="plus" onClick={() => openEditCollabMenu(song.id)}>
          Add
        </Pill>
      </div>
      {guests.length === 0 && <p class="small mt-2 text-ink-3">No collaborations.</p>}
      {guests.map((guest, place) => (
        <div key={`${place} ${guest.name}`} class="mt-2.5 flex items-center gap-3">
          <Avatar name={guest.name} picture={guest.img || artistPortrait('', guest.name)} size={34} />
          <span dir="auto" class="min-w-0 flex-1 truncate font-[620]">
            {guest.name}
          </span>
          <button
            type="button"
            aria-label={`Remove ${guest.name}`}
            class="round-button finger"
            onClick={() => remove(guest, place)}
          >
            <Icon name="xmark" />
          </button>
        </div>
      ))}
    </section>
  );
}

function openEditCollabMenu(id: number): void {
  const song = songWith(id);
  if (!song) return;
  // Checked before the picker opens, so that nobody searches for an artist who can't be added.
  // addGuest checks the limit again before it takes any money.
  if (guestsOf(song).length >= MOST_GUESTS) {
    throw new Refusal('Limit Reached', sentence`Max ${MOST_GUESTS} collaborators per track.`);
  }
  openSheet('', AddFeature, { song });
}

function AddFeature({ song }: { song: Song }) {
  const { id } = song;
  const [search, setSearch] = useState('');
  // Some artists name a new fee every time the pool is built, so build it only once.
  const pool = useMemo(buildFullCollabPool, []);
  const finds = searchedBy(search);
  // The search text is also the key of the scrolling box below, so a changed search mounts a new
  // box instead of keeping the old scroll position.
  const found = pool.filter(({ name }) => finds(name));
  const back = () => openEditSongUI(id);
  // addGuest throws when the song is full or the cash is too low. Then back isn't reached, and the
  // picker stays open for another choice. The guest is the same pool entry that the row shows, so
  // the fee on the row is the fee that is charged.
  const add = (guest: Guest) => {
    addGuest(id, guest);
    back();
  };
  return (
    <>
      <ScreenHeader
        title="Add Feature"
        line={`+5 quality · ${formatMoney(state.cash)} to spend`}
        onBack={back}
        isInside
      />
      <div class="shrink-0 px-edge pb-2">
        <SearchField label="Search artists" value={search} onInput={setSearch} />
      </div>
      <div key={search} class="custom-scroll h-[50cqh] shrink-0 px-edge pb-5">
        {found.length === 0 && <EmptyState icon="user-slash" title="No artists found" />}
        <LongList
          items={found}
          {...SONG_ROWS}
          keyOf={({ origName }) => origName}
          label="Artists"
          row={(artist) => <Candidate artist={artist} onClick={() => add(artist)} />}
        />
      </div>
    </>
  );
}

/**
 * An artist whose fee is too high is dimmed but can still be clicked. The refusal then comes from
 * the payment in addGuest.
 */
function Candidate({ artist, onClick }: { artist: Guest; onClick: () => void }) {
  const { name, pic, price } = artist;
  return (
    <SongRow
      isArtist
      title={name}
      cover={pic}
      trailing={<span class={canPay(guestFee(artist)) ? '' : 'text-ink-3'}>{formatMoney(price)}</span>}
      onClick={onClick}
    />
  );
}
