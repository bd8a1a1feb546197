import type { ComponentChildren } from 'preact';
import { state } from '../../../core/state';
import css from './pieces.module.css';

/** The ground of a page that is read: black, or white where the player likes it so. */
export const AppPage = ({ children }: { children: ComponentChildren }) => (
  <div
    data-theme={state.cliptokLight ? 'light' : 'dark'}
    class={`${state.cliptokLight ? 'on-paper cliptok-light' : ''} ${css.page}`}
  >
    {children}
  </div>
);
