import type { ComponentChildren } from 'preact';
import css from './pieces.module.css';

interface SectionProps {
  title: string;
  /** What is done here is hard to take back. */
  isDanger?: boolean;
  children: ComponentChildren;
}

/** A part of a view, under its name. */
export const Section = ({ title, isDanger, children }: SectionProps) => (
  <section aria-label={title} class={css.section}>
    <h2 class={isDanger ? 'text-[#f4212e]' : ''}>{title}</h2>
    {children}
  </section>
);
