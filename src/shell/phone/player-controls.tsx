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
  /** Hears what each button says when it is tapped, for apps that show it. */
  onSay?: (what: string) => void;
  /** The style of the play button. */
  look?: string;
  class?: string;
}

/**
 * The controls of a music player. The game has no sound, so the play button only sets the screen in motion. The others
 * lead to the next and the previous song, and after the last one comes the first. A lone song has them, too.
 */
export function PlayerControls(props: PlayerControlsProps) {
  const { isPlaying, onPlay, song, songs, onSkip, onSay, look = '', class: classes = '' } = props;
  const [isMixed, mix] = useState(false);
  const place = songs.findIndex((id) => sameId(id, song));
  const skip = (to: Id | undefined) => {
    if (to === undefined || sameId(to, song)) return;
    onSkip(to);
    onPlay(true);
  };
  const next = () => skip(isMixed ? pick(songs.toSpliced(place, 1)) : songs[(place + 1) % songs.length]);
  return (
    <div class={`${css.controls} ${classes}`}>
      <button
        type="button"
        aria-label="Shuffle"
        aria-pressed={isMixed}
        class={css.shuffle}
        onClick={() => {
          mix(!isMixed);
          onSay?.('Shuffle on');
        }}
      >
        <Icon name="shuffle" />
      </button>
      <button
        type="button"
        aria-label="Previous song"
        class={css.back}
        onClick={() => {
          skip(songs.at(place - 1));
          onSay?.('Previous');
        }}
      >
        <Icon name="backward-step" />
      </button>
      <button
        type="button"
        aria-label={isPlaying ? 'Pause' : 'Play'}
        class={`${css.play} ${look}`}
        onClick={() => {
          onPlay(!isPlaying);
          onSay?.('Now playing...');
        }}
      >
        <Icon name={isPlaying ? 'pause' : 'play'} />
      </button>
      <button
        type="button"
        aria-label="Next song"
        class={css.next}
        onClick={() => {
          next();
          onSay?.('Next');
        }}
      >
        <Icon name="forward-step" />
      </button>
      <button type="button" aria-label="Repeat" class={css.repeat} onClick={() => onSay?.('Repeat on')}>
        <Icon name="repeat" />
      </button>
    </div>
  );
}
