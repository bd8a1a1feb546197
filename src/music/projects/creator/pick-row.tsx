/*
 * Draws one song as a row with two separate buttons: the wide one hands the tap to the caller,
 * while the star calls `selectAlbumLeadSingle` itself. Whether the song is on the album is read
 * from `place` alone: 0 dims the cover and leaves out both the number and the star, so a song that
 * is not chosen cannot be made the lead from here. The row keeps no state.
 */
import type { ComponentChildren } from 'preact';
import type { Song } from '../../../core/record/song';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { selectAlbumLeadSingle } from './picks';

interface PickRowProps {
  song: Song;
  line: ComponentChildren;
  /** On the album, from 1; 0 for a song that is not chosen. */
  place: number;
  /**
   * Has no effect while `place` is 0, as the star is not drawn then.
   */
  isLead: boolean;
  /**
   * What pressed means is up to the caller: in the track order it marks the track that is held for
   * moving.
   */
  isPressed: boolean;
  onClick: () => void;
}

/** A song that is on the album, or could be. One of them leads it, and wears the star. */
export function PickRow({ song, line, place, isLead, isPressed, onClick }: PickRowProps) {
  const { id, title, coverArt } = song;
  return (
    <div class="relative flex h-full items-center gap-3">
      <span class="relative">
        <Cover src={coverArt} size={46} class={place ? '' : 'opacity-45'} />
        {place > 0 && (
          <b class="absolute -top-1.5 -left-1.5 grid h-5 min-w-5 place-items-center rounded-full bg-violet px-1 text-label leading-none text-white">
            {place}
          </b>
        )}
      </span>
      <button type="button" aria-pressed={isPressed} class="row-button min-w-0 flex-1" onClick={onClick}>
        <span
          dir="auto"
          class={`block truncate text-left leading-[1.2] font-[640] ${isPressed ? 'text-violet-pale' : ''}`}
        >
          {title}
        </span>
        <span class="small block truncate">{line}</span>
      </button>
      {place > 0 && (
        <button
          type="button"
          aria-label={`Lead single: ${title}`}
          aria-pressed={isLead}
          class={`relative -mr-2 grid size-11 shrink-0 place-items-center ${isLead ? 'text-violet-light' : 'text-ink-3'}`}
          onClick={() => selectAlbumLeadSingle(id)}
        >
          <Icon name={isLead ? 'star' : 'far fa-star'} />
        </button>
      )}
    </div>
  );
}
