import type { Song } from '../../core/record/song';
import type { SongRowProps } from '../../ui/song-row';
import { Tick } from '../../ui/tick';
import { OwnSong } from './own-song';

interface SongToPickProps extends Pick<SongRowProps, 'line' | 'onClick'> {
  song: Song;
  chosen: boolean;
}

/** One of the player's songs that can be chosen, with a tick. */
export const SongToPick = ({ chosen, ...row }: SongToPickProps) => (
  <OwnSong {...row} isDim={false} isPressed={chosen} trailing={<Tick isOn={chosen} />} />
);
