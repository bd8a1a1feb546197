import { pick } from '../../../core/chance';
import { Icon } from '../../../ui/icon';
import { type Destination, follow } from '../way';
import { ActionButton } from './action-button';
import css from './pieces.module.css';

/** Plays a list from its first song, or from any of them. */
export const PlayList = ({ songs }: { songs: readonly Destination[] }) => (
  <>
    {songs.length > 1 && <ActionButton label="Shuffle" icon="shuffle" onClick={() => follow(pick(songs)!)} />}
    <button
      type="button"
      aria-label="Play"
      class={css.play}
      disabled={songs.length === 0}
      onClick={() => follow(songs[0]!)}
    >
      <Icon name="play" class="translate-x-[1.5px]" />
    </button>
  </>
);
