import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import { cardsOf } from '../../../shell/overlays/modal';
import look from '../cliptok.module.css';
import css from './pieces.module.css';

/** The background of every page except the feed, in the dark or light look that the player has chosen. */
export const AppPage = ({ children }: { children: ComponentChildren }) => (
  <div
    data-theme={state.cliptokLight ? 'light' : 'dark'}
    class={`${state.cliptokLight ? 'on-paper cliptok-light' : ''} ${css.page}`}
  >
    {children}
  </div>
);

/** Shows a card in these colours. Its contents begin with `InCard`. */
export const showCard = cardsOf(() => state.cliptokLight);

export const InCard = ({ children }: { children: ComponentChildren }) => (
  <div class={look.look}>
    <div data-theme={state.cliptokLight ? 'light' : 'dark'} class={css.inCard}>
      {children}
    </div>
  </div>
);
