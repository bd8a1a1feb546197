/*
 * Lays cards out in a row that scrolls sideways, and draws only the first part of a long list.
 * `useShelf` holds the number that is shown: the row cuts its items to it and passes its scroll
 * events back.
 */
import type { ComponentChildren } from 'preact';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { useShelf } from '../../../ui/use-shelf';
import css from './pieces.module.css';

interface ShelfProps<Item> {
  items: readonly Item[];
  /**
   * Goes straight to `map`, so at run time it also gets the index and the array after the item.
   */
  children: (item: Item) => ComponentChildren;
}

/** A row of cards that scrolls sideways. Careers may have hundreds of albums, so more are drawn on the way. */
export function Shelf<Item>({ items, children }: ShelfProps<Item>) {
  const { shown, onScroll } = useShelf(items.length, 8);
  return (
    <div class="px-edge">
      <div class={`side-scroll ${css.shelf}`} onScroll={onScroll}>
        {items.slice(0, shown).map(children)}
      </div>
    </div>
  );
}

interface CardProps {
  title: string;
  line: string;
  picture: string | null | undefined;
  round?: boolean;
  onClick: () => unknown;
}

export const Card = ({ title, line, picture, round, onClick }: CardProps) => (
  <button type="button" class={css.card} onClick={onClick}>
    <Cover src={picture} size="100%" radius={0} round={round} />
    <span dir="auto" class={css.cardTitle}>
      {title}
    </span>
    <span dir="auto" class={css.cardLine}>
      {textOrName(line)}
    </span>
  </button>
);
