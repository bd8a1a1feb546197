import type { ComponentChildren } from 'preact';
import css from './pieces.module.css';

/** A row of cards that goes on beyond the edge of the phone. */
export const Shelf = ({ title, children }: { title: string; children: ComponentChildren }) => (
  <section class="px-edge">
    <h2 class={css.heading}>{title}</h2>
    <div class={`side-scroll ${css.shelf}`}>{children}</div>
  </section>
);
