/*
 * Lists the songs for a station as rows with cover, quality and an icon, and hands the tapped one
 * to the caller. Closing it dims the list, disables the fieldset and also removes the tap
 * handlers.
 */
import type { Song } from '../../../core/record/song';
import type { RadioStation } from '../../../data/radio-stations';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { songsFor } from './on-air';

interface SongChoiceProps {
  station: RadioStation;
  icon: string;
  /** Disables all songs. */
  isClosed?: boolean;
  /**
   * Isn't called while isClosed is set. What a choice means, and closing a modal after it, is up
   * to the caller.
   */
  onChoose: (song: Song) => void;
}

/** Lists the songs that the station could play. */
export const SongChoice = ({ station, icon, isClosed, onChoose }: SongChoiceProps) => (
  <fieldset disabled={isClosed} class={`text-ink ${isClosed ? 'opacity-40' : ''}`}>
    <LongList
      items={songsFor(station)}
      {...SONG_ROWS}
      keyOf={({ id }) => id}
      label="Songs"
      row={(song) => (
        <SongRow
          title={song.title || 'Untitled'}
          cover={song.coverArt}
          line={`Quality: ${song.quality}%`}
          trailing={<Icon name={icon} class="text-violet-light" />}
          onClick={isClosed ? undefined : () => onChoose(song)}
        />
      )}
    />
  </fieldset>
);
