import type { ComponentChildren } from 'preact';

/** Shown if a song or album has no picture. */
export const FIRST_COVER = 'assets/charts/charts(1).jpg';

interface TagProps {
  children: ComponentChildren;
  colour: string;
}

/** A small label in capitals, on a background of its colour. */
export const Tag = ({ children, colour }: TagProps) => (
  <span
    class="inline-block shrink-0 rounded-md px-1.5 py-[3px] text-[10px] font-[740] uppercase leading-none tracking-[0.06em]"
    style={{ color: colour, background: `color-mix(in srgb, ${colour} 15%, transparent)` }}
  >
    {children}
  </span>
);
