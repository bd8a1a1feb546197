import type { ComponentChildren, VNode } from 'preact';
import { useShelf } from '../../../ui/use-shelf';
import css from './pieces.module.css';

interface ShelfProps {
  title: string;
  /** A control beside the title. */
  extra?: ComponentChildren;
  /** Cards side by side. Long shelves are drawn as far as they are scrolled. */
  children: VNode[];
}

const ONE_PHONE = 3;

export function Shelf({ title, extra, children }: ShelfProps) {
  const { shown, onScroll } = useShelf(children.length, ONE_PHONE);
  return (
    <section class={css.shelf}>
      <div class={css.shelfHead}>
        <h2>{title}</h2>
        {extra}
      </div>
      {children.length === 0 ? (
        <p class={css.empty}>Your catalogue will appear here after release.</p>
      ) : (
        <div class={css.row} onScroll={onScroll}>
          {children.slice(0, shown)}
        </div>
      )}
    </section>
  );
}
