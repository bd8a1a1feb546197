/*
 * Draws a song as one row with its cover, its text over a strip of its waveform, and an options
 * button. Pressing the text opens the song's page through visit. The caller decides whether the
 * row has a number and whether it stands on an album's page.
 */
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { albumOf } from '../../music/catalog/song-facts';
import { Cover } from '../../ui/cover';
import { RowText } from '../../ui/row-text';
import { Round, say } from './buttons';
import css from './pieces.module.css';
import look from './soundwave.module.css';
import { BARS, HEIGHT, shapeOf, waveOf } from './wave';
import { visit } from './way';

/** For `LongList`. */
export const TRACKS = { rowHeight: 92, grows: 0.9 };

interface TrackRowProps {
  song: Song;
  /**
   * Counted from 1 by the caller. Without it no number is drawn.
   */
  place?: number;
  /** On the page of an album, its title needn't be repeated. Its picture stands for missing ones. */
  on?: Project;
}

export function TrackRow({ song, place, on }: TrackRowProps) {
  const { id, title, coverArt } = song;
  const album = on ? undefined : albumOf(song);
  return (
    <div class={css.track}>
      {place !== undefined && <b class={css.place}>{place}</b>}
      <Cover src={coverArt || on?.coverArt} size={60} radius={0} />
      <RowText onClick={() => visit('song', { id })}>
        <b dir="auto" class="block truncate font-[700] text-[16px] leading-[1.25]">
          {title}
        </b>
        <span dir="auto" class="block truncate text-[13px] leading-[1.3]">
          <span dir="auto" class={look.orange}>
            {state.name}
          </span>
          {album && <span class="text-ink-2"> · {album.title}</span>}
        </span>
        <Strip of={id} />
      </RowText>
      <Round label="Options" icon="ellipsis" about={title} onClick={() => say('Options')} />
    </div>
  );
}

/**
 * The viewBox is one unit wide per bar, and the aspect ratio of none lets the drawing of 80 by 56
 * stretch to the size the stylesheet gives. Screen readers skip it.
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
