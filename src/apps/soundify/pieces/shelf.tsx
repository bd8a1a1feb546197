import type { VNode } from 'preact';
import { Icon } from '../../../ui/icon';
import { useShelf } from '../../../ui/use-shelf';
import css from './pieces.module.css';

interface HeadingProps {
  children: string;
  icon?: string;
  /** A small button beside the heading. */
  action?: readonly [label: string, act: () => void];
  /** A short text in place of the button. */
  note?: string;
}

export const Heading = ({ children, icon, action, note }: HeadingProps) => (
  <div class="flex flex-wrap items-baseline justify-between gap-x-3 px-edge">
    <h2 class={css.heading}>
      {icon && <Icon name={icon} class="mr-2 text-(--app)" />}
      {children}
    </h2>
    {action && (
      <button type="button" class={`finger ${css.more}`} onClick={action[1]}>
        {action[0]}
      </button>
    )}
    {note && <span class="text-ink-2 text-small">{note}</span>}
  </div>
);

interface ShelfProps extends Pick<HeadingProps, 'icon' | 'action' | 'note'> {
  title: string;
  /** Keys don't reach cards that can't be tapped, so the shelf itself gets the focus for scrolling. */
  onlyShows?: boolean;
  class?: string;
  /** The cards. Long shelves are drawn as far as they are scrolled. */
  children: VNode[];
}

const ONE_PHONE = 3;

/** A row of cards that scrolls sideways. */
export function Shelf({ title, icon, action, note, onlyShows, class: classes, children }: ShelfProps) {
  const { shown, onScroll } = useShelf(children.length, ONE_PHONE);
  return (
    <section class={classes}>
      <Heading icon={icon} action={action} note={note}>
        {title}
      </Heading>
      <div class="px-edge">
        <div tabIndex={onlyShows ? 0 : undefined} class={`side-scroll ${css.shelf}`} onScroll={onScroll}>
          {children.slice(0, shown)}
        </div>
      </div>
    </section>
  );
}
