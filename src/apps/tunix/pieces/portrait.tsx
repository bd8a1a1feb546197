import { state } from '../../../core/state';
import { DEFAULT_AVATAR, Sleeve } from '../../../ui/sleeve';
import css from './portrait.module.css';

/** The player's picture, as large as its place. Without one, a dark figure stands in lights. */
export const Portrait = () => (
  <div class={css.portrait}>
    {state.avatar && state.avatar !== DEFAULT_AVATAR ? (
      <img src={state.avatar} alt="" draggable={false} />
    ) : (
      <Sleeve artist={{ genre: state.genre, sex: state.sex, avatar: DEFAULT_AVATAR }} />
    )}
  </div>
);
