import type { ComponentChildren } from 'preact';
import { Heading, type HeadingProps } from './heading';
import css from './pieces.module.css';

interface ShelfProps extends Pick<HeadingProps, 'action' | 'note'> {
  title: string;
  /** Nothing on the shelf can be tapped, so the shelf itself gets the keyboard focus for scrolling. */
  onlyShows?: boolean;
  children: ComponentChildren;
}

/** A row of cards that scrolls sideways. */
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
