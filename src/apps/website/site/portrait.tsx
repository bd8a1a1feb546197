import { state } from '../../../core/state';
import { DEFAULT_AVATAR, Sleeve } from '../../../ui/sleeve';
import css from './site.module.css';

/** The artist's picture in a ring of light. Without one, a dark figure stands in stage lights. */
export const Portrait = ({ class: look = '' }: { class?: string }) => (
  <div class={`${css.portrait} ${look}`}>
    <Sleeve artist={{ genre: state.genre, sex: state.sex, avatar: state.avatar || DEFAULT_AVATAR }} />
  </div>
);
