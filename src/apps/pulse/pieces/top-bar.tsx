import type { ComponentChildren } from 'preact';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import css from './pieces.module.css';

interface TopBarProps {
  icon?: 'chevron-left' | 'chevron-down';
  children?: ComponentChildren;
}

/** Lies over the picture below it. */
export const TopBar = ({ icon = 'chevron-left', children }: TopBarProps) => (
  <div class={css.bar}>
    <button type="button" aria-label="Back" onClick={goBack}>
      <Icon name={icon} />
    </button>
    {children}
  </div>
);
