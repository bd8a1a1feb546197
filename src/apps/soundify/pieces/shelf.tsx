import type { ComponentChildren } from 'preact';
import { Heading, type HeadingProps } from './heading';
import css from './pieces.module.css';

interface ShelfProps extends Pick<HeadingProps, 'action' | 'note'> {
  title: string;
  /** Nothing on it can be tapped: the keyboard moves the shelf itself. */
  onlyShows?: boolean;
  children: ComponentChildren;
}

/** A row of cards that goes on beyond the edge of the phone. */
export const Shelf = ({ title, action, note, onlyShows, children }: ShelfProps) => (
  <section>
    <Heading action={action} note={note}>
      {title}
    </Heading>
    <div class="px-edge">
      <div tabIndex={onlyShows ? 0 : undefined} class={`side-scroll ${css.shelf}`}>
        {children}
      </div>
    </div>
  </section>
);
