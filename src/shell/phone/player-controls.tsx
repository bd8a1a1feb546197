import { useState } from 'preact/hooks';
import { pick } from '../../core/chance';
import { sameId } from '../../core/ids';
import { Icon } from '../../ui/icon';
import css from './player-controls.module.css';

type Id = number | string;

interface PlayerControlsProps {
  isPlaying: boolean;
  onPlay: (isPlaying: boolean) => void;
  /** The song on the page, and all songs that are played together with it, in their order. */
  song: Id;
  songs: readonly Id[];
  onSkip: (to: Id) => void;
  /** All buttons are there even if there is no other song, and a repeat button too. */
  isComplete?: boolean;
  /** The style of the play button. */
  look?: string;
  class?: string;
}

/**
 * The controls of a music player. The game has no sound, so the play button only sets the screen in motion. The others
 * lead to the next and the previous song, and after the last one comes the first.
 */
export function PlayerControls(props: PlayerControlsProps) {
  const { isPlaying, onPlay, song, songs, onSkip, isComplete, look = '', class: classes = '' } = props;
  const [isMixed, mix] = useState(false);
  const place = songs.findIndex((id) => sameId(id, song));
  const canSkip = isComplete || (songs.length > 1 && place >= 0);
  const skip = (to: Id | undefined) => {
    if (to === undefined || sameId(to, song)) return;
    onSkip(to);
    onPlay(true);
  };
  const next = () => skip(isMixed ? pick(songs.toSpliced(place, 1)) : songs[(place + 1) % songs.length]);
  return (
    <div class={`${css.controls} ${classes}`}>
      {canSkip && (
        <>
          <button
            type="button"
            aria-label="Shuffle"
            aria-pressed={isMixed}
            class={css.shuffle}
            onClick={() => mix(!isMixed)}
          >
            <Icon name="shuffle" />
          </button>
          <button
            type="button"
            aria-label="Previous song"
            class={css.back}
            onClick={() => skip(songs.at(place - 1))}
          >
            <Icon name="backward-step" />
          </button>
        </>
      )}
      <button
        type="button"
        aria-label={isPlaying ? 'Pause' : 'Play'}
        class={`${css.play} ${look}`}
        onClick={() => onPlay(!isPlaying)}
      >
        <Icon name={isPlaying ? 'pause' : 'play'} />
      </button>
      {canSkip && (
        <button type="button" aria-label="Next song" class={css.next} onClick={next}>
          <Icon name="forward-step" />
        </button>
      )}
      {isComplete && (
        <button type="button" aria-label="Repeat" class={css.repeat}>
          <Icon name="repeat" />
        </button>
      )}
    </div>
  );
}
