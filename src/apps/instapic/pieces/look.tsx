import '@fontsource/pacifico';
import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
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

/** For stories and lists of people, which stay dark in White Mode. */
export const Dark = ({ children }: { children: ComponentChildren }) => <div class={css.look}>{children}</div>;
