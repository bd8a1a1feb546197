/*
 * A form that collects a name and some of the player's songs and turns them into a stored
 * playlist. What happens with the playlist afterwards, such as featuring it, is left to
 * `onCreated`.
 */
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { FIELD } from '../../../ui/text-field';
import { useTyped } from '../../../ui/use-typed';
import { own, type Track } from '../catalogue';
import { createPlaylist, LONGEST_TITLE } from '../playlists';
import type { TunixUserPlaylist } from '../record';
import { CHOICES, ChoiceRow } from './choice-row';

/** Makes a playlist of the player's own songs. */
export function NewPlaylist({ onCreated }: { onCreated: (playlist: TunixUserPlaylist) => void }) {
  const { text: title, picked, change, end } = useTyped();
  // A set for quick lookups by the rows, made from the stored picks at each drawing.
  const chosen = new Set<Track['id']>(picked);
  const toggle = (id: Track['id']) => {
    // A copy, so the set that the current rows were drawn with stays as it is.
    const next = new Set(chosen);
    // Adds the song only if there was nothing to delete, so a second tap takes back the first.
    if (!next.delete(id)) next.add(id);
    change({ picked: [...next].map(Number) });
  };
  const create = () => {
    // A blank name or an empty choice throws here, before the form is ended, so neither `end` nor
    // `onCreated` runs.
    const playlist = createPlaylist(title, chosen);
    end();
    onCreated(playlist);
  };
  return (
    <>
      <div class="px-edge pb-2">
        <input
          type="text"
          dir="auto"
          id="tu-playlist-title"
          aria-label="Name of the playlist"
          placeholder="Give your playlist a name"
          maxLength={LONGEST_TITLE}
          autocomplete="off"
          class={FIELD}
          value={title}
          onInput={({ currentTarget }) => change({ text: currentTarget.value })}
        />
      </div>
      <LongList
        {...CHOICES}
        items={own()}
        above={50}
        label="Your songs"
        keyOf={({ id }) => id}
        row={({ id, title: song, artist, cover }) => (
          <ChoiceRow
            title={song}
            line={artist}
            cover={cover}
            isChosen={chosen.has(id)}
            onClick={() => toggle(id)}
          />
        )}
      />
      <div class="px-edge pt-4">
        <MainButton onClick={create}>Create and feature</MainButton>
      </div>
    </>
  );
}
