/*
 * Shows the chosen songs in album order and lets one of them be held and moved. The held song is
 * kept by its id, in the state of this component, while the order comes from the album through
 * `pickedSongs`. A tap on a row sets or clears `held`, a toolbar button hands that id to
 * `moveAlbumTrack` or `toggleAlbumCreatorSong`, and the next render looks up where the song now
 * stands.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { sameId } from '../../../core/ids';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SONG_ROWS } from '../../../ui/song-row';
import type { ProjectDraft } from './draft';
import { PickRow } from './pick-row';
import { moveAlbumTrack, pickedSongs, toggleAlbumCreatorSong } from './picks';

/**
 * The last value is the distance in places. The infinite ones mean an end of the album whatever
 * its length, so `moveAlbumTrack` has to cope with a distance beyond the list. The sign alone
 * decides where a button is disabled: with 5 songs, both upward ones at place 0 and both downward
 * ones at place 4.
 */
const MOVES = [
  ['angles-up', 'To the top', Number.NEGATIVE_INFINITY],
  ['angle-up', 'Up', -1],
  ['angle-down', 'Down', 1],
  ['angles-down', 'To the end', Number.POSITIVE_INFINITY],
] as const;

/** The album from its first song to its last. A tapped one is moved from below, where the thumb can stay. */
export function TrackOrder({ album }: { album: ProjectDraft }) {
  const [held, setHeld] = useState<number | null>(null);
  const songs = pickedSongs(album);
  // It is -1 when nothing is held and also when the held song has left the album. Either hides the
  // highlight and the toolbar, so `held` needs no reset after a track is taken off.
  const place = songs.findIndex(({ id }) => id === held);
  const seat = useRef<HTMLElement>(null);
  // Follows the highlight once it has its new position and before the browser paints. With
  // `nearest`, a track that is already in sight does not make the page jump.
  useLayoutEffect(() => seat.current?.scrollIntoView({ block: 'nearest' }), [place]);

  // Stands below the hooks, since these must run in the same order on every render, with an empty
  // album too.
  if (songs.length === 0) {
    return (
      <EmptyState icon="list-ol" title="No tracks yet">
        Songs that you choose stand here in their order.
      </EmptyState>
    );
  }
  return (
    <>
      <p class="small pt-1 pb-1">Tap a track to move it. The star marks the lead single.</p>
      <div class="relative">
        {place >= 0 && (
          <i
            ref={seat}
            class="pointer-events-none absolute -inset-x-2 scroll-mt-32 scroll-mb-20 rounded-[14px] bg-violet-soft"
            style={{ top: `${(100 * place) / songs.length}%`, height: `${100 / songs.length}%` }}
          />
        )}
        <LongList
          items={songs}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label="Track order"
          row={(song, index) => (
            <PickRow
              song={song}
              line={`${song.quality}% Q · ${song.genre}`}
              place={index + 1}
              isLead={sameId(song.id, album.leadSingleId)}
              isPressed={song.id === held}
              onClick={() => setHeld(song.id === held ? null : song.id)}
            />
          )}
        />
      </div>
      {held !== null && place >= 0 && (
        <div
          role="toolbar"
          aria-label={`Move ${songs[place]!.title}`}
          class="sticky bottom-0 mt-auto flex justify-between rounded-full border border-line bg-riser p-1 shadow-[0_12px_40px_-8px_#000]"
        >
          {MOVES.map(([icon, name, by]) => (
            <button
              key={name}
              type="button"
              aria-label={name}
              disabled={place === (by < 0 ? 0 : songs.length - 1)}
              class="grid h-12 flex-1 place-items-center rounded-full text-[18px] active:bg-track disabled:opacity-30"
              onClick={() => moveAlbumTrack(held, by)}
            >
              <Icon name={icon} />
            </button>
          ))}
          <button
            type="button"
            aria-label="Take off the album"
            class="grid h-12 flex-1 place-items-center rounded-full text-down active:bg-track"
            onClick={() => toggleAlbumCreatorSong(held)}
          >
            <Icon name="trash" />
          </button>
        </div>
      )}
    </>
  );
}
