import { Icon } from '../../ui/icon';
import { goBack } from '../router/path';

/**
 * The arrow over what covers the game. It is there before the screen is, and when none comes. Then it stays wherever the
 * screen has left it a `way-back-room`, as `ScreenHeader` does.
 */
export const WayBack = () => (
  <button type="button" aria-label="Back" class="way-back" onClick={goBack}>
    <Icon name="chevron-left" class="text-[18px]" />
  </button>
);
