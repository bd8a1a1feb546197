import type { ComponentChildren } from 'preact';

/** Shown if a song or album has no picture. */
export const FIRST_COVER = 'assets/charts/charts(1).jpg';

interface TagProps {
  children: ComponentChildren;
  /** Its colour, and its place if needed. */
  class: string;
}

/** A small label in capitals, on a thin shade of its colour. Older browsers would take the full one and hide the text. */
export const Tag = ({ children, class: classes }: TagProps) => (
  <span
    class={`block w-fit shrink-0 rounded-md supports-[color:color-mix(in_srgb,red,red)]:bg-current/15 px-1.5 py-[3px] text-[10px] font-[740] uppercase leading-none tracking-[0.06em] ${classes}`}
  >
    {children}
  </span>
);
