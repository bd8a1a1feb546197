import type { ComponentChildren } from 'preact';
import { Icon } from '../../../ui/icon';
import css from './page-bar.module.css';

interface PageBarProps {
  title: string;
  /** The page says it in larger letters: it comes when those have gone. */
  comesLater?: boolean;
  children?: ComponentChildren;
}

/** The upper edge of a page, with the way back. */
export const PageBar = ({ title, comesLater, children }: PageBarProps) => (
  <div class={`bar-text ${css.bar} ${comesLater ? css.comes : ''}`}>
    <span class="way-back-room size-11 shrink-0" />
    <b dir="auto" class={css.title}>
      {title}
    </b>
    {children}
  </div>
);

/** Every video app has them up there. */
export const Signs = ({ icons }: { icons: readonly string[] }) => (
  <span aria-hidden="true" class={css.signs}>
    {icons.map((name) => (
      <Icon key={name} name={name} />
    ))}
  </span>
);
