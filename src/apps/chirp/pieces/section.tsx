import type { ComponentChildren } from 'preact';
import css from './pieces.module.css';

interface SectionProps {
  title: string;
  /** For actions that are hard to undo. */
  isDanger?: boolean;
  children: ComponentChildren;
}

/** A part of a view with its title. */
export const Section = ({ title, isDanger, children }: SectionProps) => (
  <section aria-label={title} class={css.section}>
    <h2 class={isDanger ? 'text-[#f4212e]' : ''}>{title}</h2>
    {children}
  </section>
);
