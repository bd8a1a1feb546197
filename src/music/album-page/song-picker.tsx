/*
 * Lets the player pick songs for an album in a modal and adds them in the order in which they were
 * tapped. The picked ids live in the typed state of SongPicker, and both groups, released and
 * unreleased, read and change that one list. The album and its possible songs are looked up again
 * on each drawing, and nothing is added to the album before the button is tapped.
 */
import { qualityText } from '../../common/quality-text';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { onlyLists } from '../../sim/model/album-songs';
import { Icon } from '../../ui/icon';
import { LongList } from '../../ui/long-list';
import { MainButton } from '../../ui/main-button';
import { SONG_ROWS } from '../../ui/song-row';
import { ChosenPlace } from '../../ui/tick';
import { useTyped } from '../../ui/use-typed';
import { projectWith } from '../catalog/find';
import { OwnSong } from '../catalog/own-song';
import { addSongs, refuseBeyond, roomOn, songsFor } from './add-songs';

export function addSongToProject(id: number): void {
  const album = projectWith(id);
  if (!album) return;
  // Checked before the modal opens, so the player gets a reason instead of an empty list.
  if (songsFor(album).length === 0) throw new Refusal('No Songs', 'Create new singles in the studio first.');
  showModal(sentence`Add to "${album.title}"`, SongPicker, { id });
}

function SongPicker({ id }: { id: number }) {
  const { picked, change } = useTyped();
  const album = projectWith(id);
  // The album is found by id on each drawing, so it may be gone by then, and the modal draws
  // nothing.
  if (!album) return null;
  const room = roomOn(album);
  const songs = songsFor(album);
  /** Ids in the order in which they will be added. */
  const chosen = picked.filter((each) => songs.some((song) => song.id === each));
  const choose = (ids: readonly number[]) => change({ picked: ids });
  // Unticking needs no check for room, so it comes first. With 4 and 9 chosen, tapping 7 gives 4,
  // 9, 7; tapping 4 after that gives 9, 7, and both move up a place.
  const toggle = (song: number) => {
    if (chosen.includes(song)) return choose(chosen.filter((other) => other !== song));
    // Gets the count as it would be after the tap: with three songs chosen, it is asked about
    // four. It has to run before the list changes, so that a refusal leaves the choice as it was.
    refuseBeyond(room, chosen.length + 1);
    choose([...chosen, song]);
  };
  // Both groups share this list, so the places run on across them instead of starting again in
  // each.
  const group = { chosen, toggle };
  return (
    <>
      <p>Select songs to move into this project.</p>
      {onlyLists(album) && <p class="small">Songs of other albums stay there, too.</p>}
      <Group name={inSense('Released', 'several')} songs={songs.filter(isReleased)} {...group} />
      <Group name="Unreleased" songs={songs.filter((song) => !isReleased(song))} {...group} />
      <div class="sheet-dock text-ink">
        <p class="small mb-2 text-center">
          {chosen.length} selected · room for {room}
        </p>
        <MainButton
          onClick={() => {
            // The songs are added before the modal closes, so an error in addSongs leaves it open
            // with the choice intact. Confirming with nothing chosen keeps it open, too.
            addSongs(id, chosen);
            if (chosen.length > 0) closeModal();
          }}
        >
          Confirm Selection
        </MainButton>
      </div>
    </>
  );
}

interface GroupProps {
  name: string;
  songs: readonly Song[];
  chosen: readonly number[];
  toggle: (song: number) => void;
}

/**
 * An empty group leaves out its heading as well. For the others, indexOf plus 1 turns the position
 * in the shared list into a place: the first chosen song gets 1, and an unchosen one goes from -1
 * to 0.
 */
function Group({ name, songs, chosen, toggle }: GroupProps) {
  if (songs.length === 0) return null;
  return (
    <>
      <h3 class="label mt-4 mb-1">{name}</h3>
      <LongList
        items={songs}
        {...SONG_ROWS}
        above={100}
        keyOf={({ id }) => id}
        label={name}
        row={(song) => (
          <Choice song={song} place={chosen.indexOf(song.id) + 1} onClick={() => toggle(song.id)} />
        )}
      />
    </>
  );
}

interface ChoiceProps {
  song: Song;
  /** Its place among the ticked ones from 1, or 0. */
  place: number;
  onClick: () => void;
}

/**
 * A place above 0 drives the highlight, the pressed state and the number with its tick together. A
 * song that is already on an album names that album in its line, so the player can see where it
 * comes from.
 */
const Choice = ({ song, place, onClick }: ChoiceProps) => (
  <div
    class={`-mx-2 rounded-tile px-2 ${place > 0 ? 'bg-up/12 outline-1 outline-up -outline-offset-1' : ''}`}
  >
    <OwnSong
      song={song}
      line={
        song.project
          ? `${qualityText(song.quality)} · ${projectWith(song.project)?.title}`
          : ['🎵 Single', qualityText(song.quality)].join(' · ')
      }
      isDim={false}
      isPressed={place > 0}
      trailing={
        place > 0 ? (
          <span class="text-up">
            {place} <Icon name="check" />
          </span>
        ) : (
          <ChosenPlace place={0} />
        )
      }
      onClick={onClick}
    />
  </div>
);
