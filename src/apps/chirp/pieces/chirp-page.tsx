import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import css from './pieces.module.css';

interface ChirpPageProps {
  /** The page is dark in both themes. */
  isDark?: boolean;
  children: ComponentChildren;
}

/** The background of every screen of the app, in the theme that the player chose. */
export function ChirpPage({ isDark, children }: ChirpPageProps) {
  const isLight = state.chirpWhiteMode && !isDark;
  return (
    <div data-theme={isLight ? 'light' : 'dark'} class={`${isLight ? 'on-paper' : ''} ${css.chirp}`}>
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
