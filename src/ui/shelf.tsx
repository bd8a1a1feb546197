import type { ComponentChildren } from 'preact';
import { useShelf } from './use-shelf';

/** No card is narrower than 128 pixels. */
const ONE_PHONE = 3;

interface ShelfProps<Item> {
  items: readonly Item[];
  /** The gap between the cards, if it isn't 12 pixels. */
  class?: string;
  children: (item: Item) => ComponentChildren;
}

/** A row of cards that scrolls sideways. Careers may have hundreds of albums, so more are drawn on the way. */
export function Shelf<Item>({ items, class: classes = 'gap-3', children }: ShelfProps<Item>) {
  const { shown, onScroll } = useShelf(items.length, ONE_PHONE);
  return (
    <div class="px-edge">
      <div class={`side-scroll items-start ${classes}`} onScroll={onScroll}>
        {items.slice(0, shown).map(children)}
      </div>
    </div>
  );
}
