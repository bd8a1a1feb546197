import type { ComponentChildren } from 'preact';
import type { Song } from '../../core/record/song';
import type { SongRowProps } from '../../ui/song-row';
import { ChosenPlace, Tick } from '../../ui/tick';
import { OwnSong } from './own-song';

interface SongToPickProps extends Pick<SongRowProps, 'line' | 'isDim' | 'onClick'> {
  song: Song;
  /** Whether the song is chosen. Where the order counts, its place among the chosen ones from 1, or 0. */
  chosen: boolean | number;
  /** Shown before the tick: a figure or a button. */
  figure?: ComponentChildren;
}

/** One of the player's songs that can be chosen, with a tick or, where the order counts, with its number. */
export function SongToPick({ chosen, figure, isDim = false, ...row }: SongToPickProps) {
  const tick =
    !isDim && (typeof chosen === 'number' ? <ChosenPlace place={chosen} /> : <Tick isOn={chosen} />);
  return (
    <OwnSong
      {...row}
      isDim={isDim}
      isPressed={Boolean(chosen)}
      trailing={
        figure ? (
          <span class="flex items-center gap-3">
            {figure}
            {tick}
          </span>
        ) : (
          tick
        )
      }
    />
  );
}
