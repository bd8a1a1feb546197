import type { ComponentChildren } from 'preact';
import { pick } from '../../../core/chance';
import { Icon } from '../../../ui/icon';
import { type Destination, follow } from '../way';
import { ActionButton } from './action-button';
import css from './pieces.module.css';

interface PlayListProps {
  /** Null for songs without a page. */
  songs: readonly (Destination | null)[];
  /** Shown between the two buttons. */
  children?: ComponentChildren;
  /** What the play button does without songs. */
  whenEmpty?: () => void;
}

const open = (song: Destination | null | undefined): void => {
  if (song) follow(song);
};

/** Plays any song of a list, or the first one. */
export const PlayList = ({ songs, children, whenEmpty }: PlayListProps) => (
  <>
    <ActionButton label="Shuffle" icon="shuffle" onClick={() => open(pick(songs.filter(Boolean)))} />
    {children}
    <button
      type="button"
      aria-label="Play"
      class={css.play}
      onClick={() => (songs.length > 0 ? open(songs[0]) : whenEmpty?.())}
    >
      <Icon name="play" class="translate-x-[1.5px]" />
    </button>
  </>
);
