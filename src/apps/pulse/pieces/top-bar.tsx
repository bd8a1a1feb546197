import type { ComponentChildren } from 'preact';
import { closeApp } from '../../../shell/phone/open-app';
import { Icon } from '../../../ui/icon';
import { toForYou } from '../way';
import css from './pieces.module.css';

interface TopBarProps {
  icon?: 'chevron-left' | 'chevron-down';
  /** What the way back is called, if it has a name. */
  back?: string;
  children?: ComponentChildren;
}

/** Lies over the picture below it. Its way back always leads to what Pulse recommends. */
export const TopBar = ({ icon = 'chevron-left', back, children }: TopBarProps) => (
  <div class={css.bar}>
    <button type="button" aria-label={back ?? 'Back'} class={back && css.named} onClick={toForYou}>
      <Icon name={icon} />
      {back}
    </button>
    {children}
    <button type="button" aria-label="More" class="ml-auto">
      <Icon name="ellipsis" />
    </button>
  </div>
);

/** Stands at the top right of every page that has the tabs. */
export const CloseButton = () => (
  <button type="button" aria-label="Close Pulse" class={css.close} onClick={closeApp}>
    <Icon name="xmark" />
  </button>
);
