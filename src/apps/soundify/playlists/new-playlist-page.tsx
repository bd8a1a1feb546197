/*
 * Lets the player name a new playlist, give it a photo and choose its songs from those already
 * released. Name, photo and chosen songs live together in the draft of `useTyped` and are altered
 * through `change`. `create` hands the draft to `createPlaylist`, ends it and goes to the home
 * tab. The preview at the top follows the draft with each change.
 */
import { useState } from 'preact/hooks';
import { pickImage } from '../../../core/page';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { useTyped } from '../../../ui/use-typed';
import { GreenButton } from '../pieces/buttons';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import { goToTab } from '../way';
import { createPlaylist, LONGEST_NAME, nextName } from './playlists';
import css from './playlists.module.css';

export function NewPlaylistPage() {
  const { text: name, picture: photo, picked: chosen, change, end } = useTyped();
  // Kept apart from the draft, because it only decides which prompt `Preview` shows without a
  // cover: the camera before the first tap on a song, the music note from then on.
  const [wasPicked, setPicked] = useState(false);
  const songs = releasedSongs();

  // Keeps the order of the taps, which matters because the first chosen song gives the preview its
  // cover. With songs 4 and 7 chosen, tapping 9 gives 4, 7, 9; tapping 4 then gives 7, 9, and the
  // cover changes to that of song 7. A song tapped again after its removal goes to the end.
  const toggle = (id: number) => {
    setPicked(true);
    change({ picked: chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id] });
  };
  const choosePhoto = async () => {
    // Without a result the draft stays as it is, so an earlier photo isn't lost.
    const picture = await pickImage();
    if (picture) change({ picture });
  };
  const create = () => {
    // Both the name and the songs may be empty here: nothing on this page blocks the button. The
    // draft is ended only after its values have been passed on.
    createPlaylist({ name, songs: chosen, photo });
    end();
    goToTab('home');
  };

  return (
    <div class="flex min-h-full flex-col">
      <div class={css.head}>
        <ScreenHeader title="New Playlist" closes onBack={() => goToTab('home')} />
      </div>
      <div class="px-edge">
        <button type="button" aria-label="Cover photo" class={css.preview} onClick={choosePhoto}>
          <Preview photo={photo} firstSong={chosen[0]} wasPicked={wasPicked} />
        </button>
        <label class="mt-6 block">
          <span class="label">Playlist Name</span>
          <input
            type="text"
            dir="auto"
            maxLength={LONGEST_NAME}
            placeholder={nextName()}
            autocomplete="off"
            class={`${css.name} ${name ? css.named : ''}`}
            value={name}
            onInput={({ currentTarget }) => change({ text: currentTarget.value })}
          />
        </label>
        <div class="mt-6 mb-1 flex items-baseline justify-between">
          <h2 class="font-[740] text-[18px]">Add Your Songs</h2>
          <span class="text-ink-2 text-small">{chosen.length} selected</span>
        </div>
        {songs.length === 0 && (
          <p class="py-6 text-center text-ink-2">Release songs first to add them to a playlist.</p>
        )}
      </div>
      <LongList
        items={songs}
        rowHeight={TRACK_HEIGHT}
        above={300}
        keyOf={({ id }) => id}
        label="Your songs"
        row={({ id, title, coverArt }) => (
          <TrackRow
            title={title}
            line={state.name}
            cover={coverArt}
            isChosen={chosen.includes(id)}
            trailing={<Tick isOn={chosen.includes(id)} />}
            onClick={() => toggle(id)}
          />
        )}
      />
      <div class={css.foot}>
        <GreenButton onClick={create}>Create Playlist</GreenButton>
      </div>
    </div>
  );
}

interface PreviewProps {
  photo: string | null;
  /**
   * Undefined while no song is chosen; the search then finds nothing and the prompt appears.
   */
  firstSong: number | undefined;
  wasPicked: boolean;
}

function Preview({ photo, firstSong, wasPicked }: PreviewProps) {
  // The player's own photo wins over the song's cover. The pencil below is shown only for such a
  // photo, not for a cover taken from a song.
  const cover = photo ?? state.songs.find(({ id }) => id === firstSong)?.coverArt;
  if (cover)
    return (
      <>
        <Cover src={cover} size="100%" radius={6} />
        {photo && (
          <span class={css.pencil}>
            <Icon name="pencil" />
          </span>
        )}
      </>
    );
  return (
    <span class={css.prompt}>
      <Icon name={wasPicked ? 'music' : 'camera'} class="text-[32px]" />
      {wasPicked ? 'Cover auto-set from songs' : 'Tap to add cover photo'}
    </span>
  );
}

const Tick = ({ isOn }: { isOn: boolean }) => (
  <span class={`${css.tick} ${isOn ? css.ticked : ''}`}>{isOn && <Icon name="check" />}</span>
);
