import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import { ScreenHeader } from '../../../ui/screen-header';
import css from './for-artists.module.css';

interface ForArtistsFrameProps {
  title: string;
  line: string;
  trailing?: ComponentChildren;
  children: ComponentChildren;
}

/** The frame of every page for artists, in the light or dark look that the player chose. */
export const ForArtistsFrame = ({ title, line, trailing, children }: ForArtistsFrameProps) => (
  <div
    data-theme={state.soundifyWhiteMode ? 'light' : 'dark'}
    class={`${state.soundifyWhiteMode ? 'on-paper' : ''} ${css.page}`}
  >
    <div class={css.head}>
      <ScreenHeader title={title} line={line} trailing={trailing} />
    </div>
    {children}
  </div>
);
