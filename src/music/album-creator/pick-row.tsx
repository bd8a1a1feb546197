/*
 * Shows one song with its track number and a star button for the lead single. A `place` of 0 dims
 * the row and hides both the number and the star. The row's own tap goes to the caller, while the
 * star changes the draft directly through `selectAlbumLeadSingle`.
 */
import type { ComponentChildren } from 'preact';
import type { Song } from '../../core/record/song';
import { Icon } from '../../ui/icon';
import { SongRow } from '../../ui/song-row';
import { selectAlbumLeadSingle } from './picks';

interface PickRowProps {
  song: Song;
  line: ComponentChildren;
  /** The track number, or 0 if the song isn't chosen. */
  place: number;
  /**
   * Has no effect while `place` is 0, as the star is hidden then.
   */
  isLead: boolean;
  /**
   * Not derived from `place`: the caller decides when the row counts as pressed.
   */
  isPressed: boolean;
  onClick: () => void;
}

/** A song that can be chosen for the album. The lead single has a star. */
export function PickRow({ song, line, place, isLead, isPressed, onClick }: PickRowProps) {
  const { id, title, coverArt } = song;
  return (
    <SongRow
      title={title}
      cover={coverArt}
      isDim={!place}
      mark={place ? { sign: place, colour: 'var(--color-violet-light)' } : undefined}
      line={line}
      isPressed={isPressed}
      onClick={onClick}
      trailing={
        place > 0 && (
          <button
            type="button"
            aria-label={`Lead single: ${title}`}
            aria-pressed={isLead}
            class={`-mr-2 grid size-11 place-items-center ${isLead ? 'text-violet-light' : 'text-ink-3'}`}
            onClick={() => selectAlbumLeadSingle(id)}
          >
            <Icon name={isLead ? 'star' : 'far fa-star'} />
          </button>
        )
      }
    />
  );
}
