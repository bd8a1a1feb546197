/*
 * Frames a block of the deep dive with a heading, an optional element at the heading's far end and
 * the content below.
 */
import type { ComponentChildren } from 'preact';
import css from './deep-dive.module.css';

interface PanelProps {
  title: string;
  aside?: ComponentChildren;
  children: ComponentChildren;
}

export function Panel({ title, aside, children }: PanelProps) {
  return (
    <section class={`${css.panel} mt-2`}>
      <div class="mb-3 flex items-baseline justify-between">
        <h3 class="title text-[17px]">{title}</h3>
        {aside}
      </div>
      {children}
    </section>
  );
}
