/*
 * Holds the round button, the play buttons and the top bar for SoundWave's pages. Playing means
 * visiting the page of a song, and Back takes a single step with `goBack`.
 */
import type { ComponentChildren } from 'preact';
import { pick } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import { visit } from '../way';
import css from './pieces.module.css';

interface RoundProps {
  label: string;
  icon: string;
  onClick: () => unknown;
}

/**
 * The icon has no text of its own, so the label is what a screen reader says.
 */
export const Round = ({ label, icon, onClick }: RoundProps) => (
  <button type="button" aria-label={label} class={css.round} onClick={onClick}>
    <Icon name={icon} />
  </button>
);

/** Plays a list from its first song, or from any of them. */
export function PlayList({ songs }: { songs: readonly Song[] }) {
  const play = (song: Song | undefined) => song && visit('song', { id: song.id });
  // Without songs there are no buttons at all, so `songs[0]` exists below.
  if (songs.length === 0) return null;
  // Shuffle needs two songs or more, as with one it could only do the same as Play.
  return (
    <>
      {songs.length > 1 && <Round label="Shuffle" icon="shuffle" onClick={() => play(pick(songs))} />}
      <button type="button" aria-label="Play" class={css.play} onClick={() => play(songs[0])}>
        <Icon name="play" class="translate-x-[1.5px]" />
      </button>
    </>
  );
}

export const TopBar = ({ children }: { children: ComponentChildren }) => (
  <div class={`bar-text ${css.bar}`}>
    <Round label="Back" icon="chevron-left" onClick={goBack} />
    {children}
  </div>
);
