import type { ComponentChildren } from 'preact';
import { useShelf } from './use-shelf';

const AT_A_TIME = 8;

interface ShelfProps<Item> {
  items: readonly Item[];
  /** The gap between the cards, if it isn't 12 pixels. */
  class?: string;
  children: (item: Item) => ComponentChildren;
}

/** A row of cards that scrolls sideways. Careers may have hundreds of albums, so more are drawn on the way. */
export function Shelf<Item>({ items, class: classes = 'gap-3', children }: ShelfProps<Item>) {
  const { shown, onScroll } = useShelf(items.length, AT_A_TIME);
  return (
    <div class="px-edge">
      <div class={`side-scroll items-start ${classes}`} onScroll={onScroll}>
        {items.slice(0, shown).map(children)}
      </div>
    </div>
  );
}
