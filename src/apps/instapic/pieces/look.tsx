import '@fontsource/pacifico';
import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import css from '../instapic.module.css';

/** The ground of the app, dark or light as the player likes it. */
export const Look = ({ children }: { children: ComponentChildren }) => (
  <div
    data-theme={state.instapicWhiteMode ? 'light' : 'dark'}
    class={`${state.instapicWhiteMode ? 'on-paper' : ''} ${css.look}`}
  >
    {children}
  </div>
);

/** Stories and lists of people are dark in both. */
export const Dark = ({ children }: { children: ComponentChildren }) => <div class={css.look}>{children}</div>;
