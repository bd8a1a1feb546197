import type { ComponentChildren } from 'preact';
import { textOrName } from '../../../i18n/in-language';
import css from './page-bar.module.css';

interface PageBarProps {
  title: string;
  children?: ComponentChildren;
}

/** The bar at the top of a page. Leaves room for the back button, which the shell draws. */
export const PageBar = ({ title, children }: PageBarProps) => (
  <div class={`bar-text ${css.bar}`}>
    <span class="way-back-room size-11 shrink-0" />
    <b dir="auto" class={css.title}>
      {textOrName(title)}
    </b>
    {children}
  </div>
);
