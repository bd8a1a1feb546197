import type { ComponentChildren } from 'preact';
import { Icon } from '../../../ui/icon';
import { ChirpIcon } from './chirp-icon';
import css from './pieces.module.css';

interface PageHeaderProps {
  title: ComponentChildren;
  /** The button before the title, which goes back or closes the app. */
  way: { label: string; onClick: () => void; isCross?: boolean };
  /** A button after the title. */
  end?: ComponentChildren;
  /** Content below the title, such as tabs. */
  children?: ComponentChildren;
}

/** Stays at the top of a view while its content scrolls below. */
export const PageHeader = ({ title, way, end, children }: PageHeaderProps) => (
  <header class={css.header}>
    <div class={css.titleRow}>
      <button type="button" aria-label={way.label} onClick={way.onClick}>
        {way.isCross ? <Icon name="xmark" class="text-[20px]" /> : <ChirpIcon name="back" />}
      </button>
      {typeof title === 'string' ? <h1>{title}</h1> : title}
      {end}
    </div>
    {children}
  </header>
);
