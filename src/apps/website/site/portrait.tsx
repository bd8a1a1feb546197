import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import css from './site.module.css';

/** The artist's picture in a ring of light, or a note. */
export const Portrait = ({ class: look = '' }: { class?: string }) => (
  <div class={`${css.portrait} ${look}`}>
    {state.avatar ? <img src={state.avatar} alt="" draggable={false} /> : <Icon name="music" />}
  </div>
);
