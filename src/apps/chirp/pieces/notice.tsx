import type { ComponentChildren } from 'preact';
import css from './pieces.module.css';

interface NoticeProps {
  title: string;
  line?: string;
  /** An emoji or icon above the title. */
  sign?: ComponentChildren;
  /** Buttons or links below the text. */
  children?: ComponentChildren;
}

/** Shown in place of an empty list. */
export const Notice = ({ title, line, sign, children }: NoticeProps) => (
  <div class={css.notice}>
    {sign && (
      <span aria-hidden="true" class="grid justify-items-center text-[56px] leading-none">
        {sign}
      </span>
    )}
    <h2>{title}</h2>
    {line && <p>{line}</p>}
    {children && <div class="mt-4 flex flex-col gap-2.5">{children}</div>}
  </div>
);
