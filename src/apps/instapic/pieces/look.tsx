import '@fontsource/pacifico';
import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import { cardsOf } from '../../../shell/overlays/modal';
import css from '../instapic.module.css';

/** Gives the app its colours, dark or light as the player has chosen. */
export const Look = ({ children }: { children: ComponentChildren }) => (
  <div
    data-theme={state.instapicWhiteMode ? 'light' : 'dark'}
    class={`${state.instapicWhiteMode ? 'on-paper' : ''} ${css.look}`}
  >
    {children}
  </div>
);

/** Shows a card in these colours. Its contents begin with `InCard`. */
export const showCard = cardsOf(() => state.instapicWhiteMode);

export const InCard = ({ children }: { children: ComponentChildren }) => (
  <div data-theme={state.instapicWhiteMode ? 'light' : 'dark'} class={`${css.inCard} text-ink`}>
    {children}
  </div>
);

/** For stories and lists of people, which stay dark in White Mode. */
export const Dark = ({ children }: { children: ComponentChildren }) => <div class={css.look}>{children}</div>;
