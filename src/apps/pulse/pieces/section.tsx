/*
 * Puts a heading above whatever children it gets, with an optional line below the title and an
 * optional button beside it.
 */
import type { ComponentChildren } from 'preact';
import look from '../pulse.module.css';
import css from './pieces.module.css';

interface SectionProps {
  title: string;
  /**
   * Left out or empty, the paragraph isn't drawn at all, so its margin leaves no gap.
   */
  line?: string;
  /** The link beside the title. */
  action?: readonly [name: string, go: () => unknown];
  children: ComponentChildren;
}

export const Section = ({ title, line, action, children }: SectionProps) => (
  <section class={css.section}>
    <header class={css.heading}>
      <div class="min-w-0">
        <h2 class={look.loud}>{title}</h2>
        {line && <p class="mt-1.5 text-ink-2 text-small">{line}</p>}
      </div>
      {action && (
        <button type="button" class={`finger ${css.action}`} onClick={action[1]}>
          {action[0]}
        </button>
      )}
    </header>
    {children}
  </section>
);
