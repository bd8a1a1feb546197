import { Icon } from '../../ui/icon';
import { goBack } from '../router/path';

/**
 * The back arrow on screens that cover the game. It is there while a screen loads, and if loading fails. Afterwards it
 * only stays if the screen has an element with the class `way-back-room`, as `ScreenHeader` does.
 */
export const WayBack = () => (
  <button type="button" aria-label="Back" class="way-back" onClick={goBack}>
    <Icon name="chevron-left" class="text-[18px]" />
  </button>
);
