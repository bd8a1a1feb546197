import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import type { Song } from '../../core/record/song';
import { LongList } from '../../ui/long-list';
import { SONG_ROWS, type SongRowProps } from '../../ui/song-row';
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

interface OneSongProps {
  songs: readonly Song[];
  line: (song: Song) => ComponentChildren;
  /** Songs that can't be chosen now. */
  isClosed?: (song: Song) => boolean;
  /** Songs that should only be suggested if there are no others. */
  isLast?: (song: Song) => boolean;
  /** Draws the button that acts on the chosen song. Without one, none can be chosen. */
  children: (chosen: Song | undefined) => ComponentChildren;
}

/** Lets the player choose one song on a sheet, and then act. The best one comes first, and is ticked already. */
export function OneSong({ songs, line, isClosed = () => false, isLast, children }: OneSongProps) {
  const [id, choose] = useState<number | null>(null);
  const open = songs.filter((song) => !isClosed(song));
  const best = bestOf(open, isLast);
  const chosen = open.find((song) => song.id === id) ?? best;
  const others = songs.filter((song) => song !== best);
  return (
    <div class="text-ink">
      <LongList
        items={best ? [best, ...others] : others}
        {...SONG_ROWS}
        above={150}
        keyOf={(song) => song.id}
        label="Songs"
        row={(song) => (
          <SongToPick
            song={song}
            line={line(song)}
            isDim={isClosed(song)}
            chosen={song === chosen}
            onClick={isClosed(song) ? undefined : () => choose(song.id)}
          />
        )}
      />
      <div class="sheet-dock">{children(chosen)}</div>
    </div>
  );
}

/** The song that is ticked before the player has chosen. */
export function bestOf(
  songs: readonly Song[],
  isLast: (song: Song) => boolean = () => false,
): Song | undefined {
  const better = songs.filter((song) => !isLast(song));
  const [first, ...others] = better.length > 0 ? better : songs;
  return others.reduce((best, song) => (song.quality > best!.quality ? song : best), first);
}
