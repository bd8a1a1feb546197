import type { ComponentChildren } from 'preact';
import { inLanguage } from '../../../i18n/in-language';
import css from './page-bar.module.css';

interface PageBarProps {
  title: string;
  /** The page has no other title. */
  isOnly?: boolean;
  children?: ComponentChildren;
}

/** The bar at the top of a page. Leaves room for the back button, which the shell draws. */
export function PageBar({ title, isOnly, children }: PageBarProps) {
  const Title = isOnly ? 'h1' : 'b';
  return (
    <div class={`bar-text ${css.bar}`}>
      <span class="way-back-room size-11 shrink-0" />
      <Title dir="auto" class="min-w-0 flex-1 truncate font-[700] text-[16px]">
        {inLanguage(title)}
      </Title>
      {children}
    </div>
  );
}
