import { Icon } from './icon';

interface PlayerControlsProps {
  isPlaying: boolean;
  onPlay: (isPlaying: boolean) => void;
  class?: string;
}

/** The controls of a music player. The game has no sound, so the play button only sets the screen in motion. */
export const PlayerControls = ({ isPlaying, onPlay, class: classes }: PlayerControlsProps) => (
  <div class={classes}>
    <Icon name="shuffle" />
    <Icon name="backward-step" />
    <button type="button" aria-label={isPlaying ? 'Pause' : 'Play'} onClick={() => onPlay(!isPlaying)}>
      <Icon name={isPlaying ? 'pause' : 'play'} />
    </button>
    <Icon name="forward-step" />
    <Icon name="repeat" />
  </div>
);
