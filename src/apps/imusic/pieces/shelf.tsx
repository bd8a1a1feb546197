/*
 * Draws the store's shelves in two forms: single cards side by side, and songs in columns of rows.
 * Both get the number of entries to draw, and the scroll handler that goes with it, from
 * `useShelf`. `Shelf` and `Card` know nothing of items, so they also serve other content, while
 * `ItemShelf` and `SongShelf` take `Item`s and send taps to `follow`.
 */
import type { ComponentChildren } from 'preact';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { useShelf } from '../../../ui/use-shelf';
import { follow, type Item } from '../item';
import { Heading, type HeadingProps } from './heading';
import css from './pieces.module.css';
import { Explicit, StoreRow } from './store-row';

interface CardProps {
  title: string;
  line?: string;
  cover?: string | null;
  /** Shown instead of a cover, such as a product. */
  picture?: ComponentChildren;
  price?: string;
  /**
   * The texts also serve as keys, so they must differ within one card.
   */
  badges?: readonly string[];
  isExplicit?: boolean;
  /** For videos, which are wider than covers. */
  isWide?: boolean;
  onClick: () => void;
}

/** A cover with its title and price. */
export function Card(props: CardProps) {
  // `picture` goes before `cover`, which is only drawn when no picture is given.
  const { title, line, cover, picture, price, badges = [], isExplicit, isWide, onClick } = props;
  return (
    <button type="button" class={`${css.card} ${isWide ? css.wide : ''}`} onClick={onClick}>
      <span class={css.art}>
        {picture ?? <Cover src={cover} size="100%" radius={6} />}
        {isWide && <Icon name="play" class={css.playMark} />}
        <span class={css.badges}>
          {badges.map((badge) => (
            <b key={badge} class={css.badge}>
              {badge}
            </b>
          ))}
        </span>
      </span>
      <strong class={css.cardTitle}>
        <span dir="auto" class={css.oneLine}>
          {title}
        </span>
        {isExplicit && <Explicit />}
      </strong>
      {line && (
        <small dir="auto" class={css.cardLine}>
          {textOrName(line)}
        </small>
      )}
      {price && <span class={css.price}>{price}</span>}
    </button>
  );
}

interface ShelfProps extends Omit<HeadingProps, 'children'> {
  title: string;
  /**
   * Needed only if the cards are drawn bit by bit. A caller that passes all its children at once
   * can leave it out.
   */
  onScroll?: ReturnType<typeof useShelf>['onScroll'];
  children: ComponentChildren;
}

/** Cards side by side. */
export const Shelf = ({ title, onScroll, children, ...heading }: ShelfProps) => (
  <section>
    <Heading {...heading}>{title}</Heading>
    <div class="px-edge">
      <div class={`side-scroll ${css.shelf}`} onScroll={onScroll}>
        {children}
      </div>
    </div>
  </section>
);

/** The number of cards and columns that fill the width of a phone. */
const CARDS = 3;
/**
 * Counted in columns, not in songs: two columns are up to eight songs.
 */
const COLUMNS = 2;

interface ItemShelfProps extends Omit<HeadingProps, 'children'> {
  title: string;
  items: readonly Item[];
}

/**
 * The hook has to run before the return for an empty list. Hooks must be called in the same order
 * at each render, also when the list fills up later.
 */
export function ItemShelf({ title, items, ...heading }: ItemShelfProps) {
  const { shown, onScroll } = useShelf(items.length, CARDS);
  if (items.length === 0) return null;
  return (
    <Shelf title={title} onScroll={onScroll} {...heading}>
      {items.slice(0, shown).map((item) => (
        <Card
          key={item.key}
          title={item.title}
          line={item.artist}
          cover={item.cover}
          badges={item.badges}
          isExplicit={item.isExplicit}
          price={item.price}
          onClick={() => follow(item)}
        />
      ))}
    </Shelf>
  );
}

const ROWS = 4;

/**
 * `line` replaces the artist under the title, if it is given.
 */
interface SongShelfProps extends Omit<HeadingProps, 'children'> {
  title: string;
  items: readonly (Item & { line?: string })[];
}

/** Songs in columns of four, side by side. */
export function SongShelf({ title, items, ...heading }: SongShelfProps) {
  // Nine songs give three columns with 4, 4 and 1. Rounding up makes room for the last, partly
  // filled column and never adds an empty one, so each column has a first song to take its key
  // from.
  const columns = Array.from({ length: Math.ceil(items.length / ROWS) }, (_, place) =>
    items.slice(place * ROWS, (place + 1) * ROWS),
  );
  // The hook gets the number of columns, because `shown` cuts the list of columns below. Passing
  // the number of songs would make the two disagree.
  const { shown, onScroll } = useShelf(columns.length, COLUMNS);
  return (
    <section>
      <Heading {...heading}>{title}</Heading>
      <div class="px-edge">
        <div class={`side-scroll ${css.shelf} ${css.columns}`} onScroll={onScroll}>
          {columns.slice(0, shown).map((column) => (
            <div key={column[0]!.key} class={css.column}>
              {column.map((item) => (
                <StoreRow
                  key={item.key}
                  title={item.title}
                  line={item.line ?? item.artist}
                  cover={item.cover}
                  isExplicit={item.isExplicit}
                  isHit={item.isHit}
                  price={item.price}
                  onClick={() => follow(item)}
                />
              ))}
            </div>
          ))}
        </div>
      </div>
    </section>
  );
}
