import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import css from './pieces.module.css';

/** The background of every screen of the app, in the theme that the player chose. */
export function ChirpPage({ children }: { children: ComponentChildren }) {
  return (
    <div
      data-theme={state.chirpWhiteMode ? 'light' : 'dark'}
      class={`${state.chirpWhiteMode ? 'on-paper' : ''} ${css.chirp}`}
    >
      {children}
    </div>
  );
}

/** The same for a screen that scrolls as a whole. */
export const ScrollingPage = ({ children }: { children: ComponentChildren }) => (
  <ChirpPage>
    <div class={css.scroller}>{children}</div>
  </ChirpPage>
);
