import { state } from '../../../core/state';
import { NO_PICTURE } from './cards';
import css from './portrait.module.css';

/** The player's picture, as large as its place. */
export const Portrait = () => (
  <div class={css.portrait}>
    <img src={state.avatar || NO_PICTURE} alt="" draggable={false} />
  </div>
);
