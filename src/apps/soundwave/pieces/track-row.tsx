/*
 * Draws one song of a list: its cover, title, artists and a small wave. The tap belongs to the
 * text and the wave beside the cover, and it visits the song's page by id.
 */
import { songArtists } from '../../../common/credits';
import type { Song } from '../../../core/record/song';
import { albumOf } from '../../../music/catalog/song-facts';
import { Cover } from '../../../ui/cover';
import { RowText } from '../../../ui/row-text';
import look from '../soundwave.module.css';
import { visit } from '../way';
import css from './pieces.module.css';
import { BARS, HEIGHT, shapeOf, waveOf } from './wave';

/** For `LongList`. */
export const TRACKS = { rowHeight: 92, grows: 0.9 };

interface TrackRowProps {
  song: Song;
  /**
   * Counted from one by the caller. It is compared with undefined, so a row without it shows no
   * number.
   */
  place?: number;
  /** On the page of an album, its title needn't be repeated. */
  hidesAlbum?: boolean;
}

export function TrackRow({ song, place, hidesAlbum }: TrackRowProps) {
  const { id, title, coverArt } = song;
  // The album is only looked up where its title will be shown; a song without one simply gets the
  // artists.
  const album = hidesAlbum ? undefined : albumOf(song);
  return (
    <div class={css.track}>
      {place !== undefined && <b class={css.place}>{place}</b>}
      <Cover src={coverArt} size={60} radius={0} />
      <RowText onClick={() => visit('song', { id })}>
        <b dir="auto" class="block truncate font-[700] text-[16px] leading-[1.25]">
          {title}
        </b>
        <span dir="auto" class="block truncate text-[13px] leading-[1.3]">
          <span dir="auto" class={look.orange}>
            {songArtists(song)}
          </span>
          {album && <span class="text-ink-2"> · {album.title}</span>}
        </span>
        <Strip of={id} />
      </RowText>
    </div>
  );
}

/**
 * Draws the wave for the song's id, the same number that the song's page gives to its large wave.
 * The picture is stretched to the strip's box, whatever its proportions, and hidden from screen
 * readers.
 */
const Strip = ({ of }: { of: number }) => (
  <svg
    viewBox={`0 0 ${BARS} ${HEIGHT}`}
    preserveAspectRatio="none"
    class={css.strip}
    fill="currentColor"
    aria-hidden="true"
  >
    <path d={shapeOf(waveOf(of), 0, BARS)} />
  </svg>
);
