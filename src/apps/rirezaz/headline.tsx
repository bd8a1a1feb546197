/*
 * Shows a page title with a small line below, and small notes. The title's writing direction
 * follows its own text, since `dir` is auto.
 */
import type { ComponentChildren } from 'preact';
import { textOrName } from '../../i18n/in-language';

export function Headline({ title, children }: { title: string; children: ComponentChildren }) {
  return (
    <>
      <h1 class="mt-5 break-words font-[800] text-[26px] leading-[1.1]" dir="auto">
        {textOrName(title)}
      </h1>
      <p class="small mt-1 mb-4">{children}</p>
    </>
  );
}

/** A note about the source of the figures. */
export const Footnote = ({ children }: { children: ComponentChildren }) => (
  <p class="small mt-6 text-ink-3">{children}</p>
);
