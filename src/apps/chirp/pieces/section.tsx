import type { ComponentChildren } from 'preact';
import css from './pieces.module.css';

interface SectionProps {
  title: string;
  /** Shown beside the title. */
  end?: ComponentChildren;
  /** For actions that are hard to undo. */
  isDanger?: boolean;
  children: ComponentChildren;
}

/** A part of a view with its title. */
export const Section = ({ title, end, isDanger, children }: SectionProps) => (
  <section aria-label={title} class={css.section}>
    <h2 class={isDanger ? 'text-[#f4212e]' : ''}>
      {title} {end}
    </h2>
    {children}
  </section>
);
