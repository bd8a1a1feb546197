import type { ComponentChildren } from 'preact';
import css from './pieces.module.css';

interface NoticeProps {
  title: string;
  line?: string;
  /** Shown above the title. */
  emoji?: string;
  /** Buttons or links below the text. */
  children?: ComponentChildren;
}

/** Shown in place of an empty list. */
export const Notice = ({ title, line, emoji, children }: NoticeProps) => (
  <div class={css.notice}>
    {emoji && (
      <span aria-hidden="true" class="text-[56px] leading-none">
        {emoji}
      </span>
    )}
    <h2>{title}</h2>
    {line && <p>{line}</p>}
    {children && <div class="mt-4 flex flex-col gap-2.5">{children}</div>}
  </div>
);
