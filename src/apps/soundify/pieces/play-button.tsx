import { Icon } from '../../../ui/icon';
import css from './pieces.module.css';

export const PlayButton = ({ onClick, disabled }: { onClick?: () => void; disabled?: boolean }) => (
  <button type="button" aria-label="Play" class={css.play} disabled={disabled} onClick={onClick}>
    <Icon name="play" class="translate-x-[1.5px]" />
  </button>
);
