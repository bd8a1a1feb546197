import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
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
