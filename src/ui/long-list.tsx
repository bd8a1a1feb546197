import type { ComponentChildren, VNode } from 'preact';
import { useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';
import { whenAtRest } from './at-rest';
import { listWindow } from './list-window';

interface LongListProps<Item> {
  items: readonly Item[];
  /** In pixels, the same for every row, with the text as it was designed. */
  rowHeight: number;
  /** How much higher a row is, as a share, with text twice as large. What the player chose counts as well. */
  grows?: number;
  /** For rows that are as high as the phone is wide: their height in CSS, which `rowHeight` is about. */
  exactHeight?: string;
  row: (item: Item, index: number) => ComponentChildren;
  keyOf?: (item: Item, index: number) => string | number;
  /** What the list holds. */
  label?: string;
  /** In pixels: about how much of a phone stands above it. So many rows less come at first. */
  above?: number;
  /** A name under which the place is kept while the list is away. */
  remember?: string;
}

/** In pixels: about what a phone shows of a list before its place is known. */
const FIRST_HEIGHT = 720;

/**
 * A list that stays fast with thousands of rows: only those near the view exist. It scrolls with whatever
 * scrolls around it. Arrow keys, Home and End go from row to row.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const { items, rowHeight, grows = 0.5, exactHeight, row, keyOf, label, above = 0, remember } = props;
  const list = useRef<HTMLUListElement>(null);
  const [[from, to], setWindow] = useState<readonly [number, number]>([
    0,
    Math.ceil((FIRST_HEIGHT - above) / rowHeight),
  ]);
  const { focused, keys } = useRowKeys(list, items.length);
  // Scrolling alone draws no row anew.
  const drawn = useMemo(() => new Map<number, VNode>(), [props]);

  useLayoutEffect(
    () =>
      followScrolling(list.current!, remember, (above, height, isFirst) => {
        const count = items.length;
        const actual = list.current!.offsetHeight / count;
        const next = listWindow({ above, height, count, isFirst, rowHeight: actual || rowHeight });
        setWindow((now) => {
          const isEnough = isFirst ? now[0] <= next[0] && now[1] >= next[1] : String(now) === String(next);
          return isEnough ? now : next;
        });
      }),
    [items.length, rowHeight, remember],
  );

  const draw = (index: number) => {
    const known = drawn.get(index);
    if (known) return known;
    const item = items[index]!;
    const fresh = (
      <li
        key={keyOf?.(item, index) ?? index}
        aria-setsize={items.length}
        aria-posinset={index + 1}
        class="absolute inset-x-0"
        style={{ top: `calc(${index} * var(--row))`, height: 'var(--row)' }}
      >
        {row(item, index)}
      </li>
    );
    drawn.set(index, fresh);
    return fresh;
  };

  const last = Math.min(to, items.length);
  const rows = Array.from({ length: Math.max(0, last - from) }, (_, place) => draw(from + place));
  // The row that holds the keyboard stays, however far it is scrolled away.
  if (focused >= 0 && focused < from) rows.unshift(draw(focused));
  if (focused >= last && focused < items.length) rows.push(draw(focused));

  return (
    <ul
      ref={list}
      aria-label={label}
      class="relative"
      style={{
        '--row':
          exactHeight ??
          `calc(${rowHeight}px * (1 + ${grows} * (var(--cvt-more-text) + max(0, var(--cvt-text-size) / 100 - 1))))`,
        height: `calc(${items.length} * var(--row))`,
      }}
      {...keys}
    >
      {rows}
    </ul>
  );
}

/** Which row holds the keyboard, and the keys that pass it on. */
function useRowKeys(list: { current: HTMLUListElement | null }, count: number) {
  const [focused, setFocused] = useState(-1);
  const isPassedOn = useRef(false);

  // By now the row exists, wherever in the list it stands.
  useLayoutEffect(() => {
    if (!isPassedOn.current) return;
    isPassedOn.current = false;
    const row = list.current?.querySelector(`[aria-posinset="${focused + 1}"]`);
    row?.scrollIntoView({ block: 'nearest' });
    row?.querySelector<HTMLElement>('button, a, [tabindex]')?.focus({ preventScroll: true });
  }, [focused]);

  const keys = {
    onFocusIn: ({ target }: FocusEvent) => setFocused(placeOf(target)),
    onFocusOut: () => setFocused(-1),
    onKeyDown: (event: KeyboardEvent) => {
      const wish = { ArrowDown: focused + 1, ArrowUp: focused - 1, Home: 0, End: count - 1 }[event.key];
      if (wish === undefined || focused < 0) return;
      event.preventDefault();
      const next = Math.min(count - 1, Math.max(0, wish));
      isPassedOn.current = next !== focused;
      setFocused(next);
    },
  };
  return { focused, keys };
}

function placeOf(target: EventTarget | null): number {
  const row = target instanceof Element && target.closest('[aria-posinset]');
  return row ? Number(row.getAttribute('aria-posinset')) - 1 : -1;
}

const keptPlaces = new Map<string, number>();

/**
 * Reports, at most once a frame, how far the list is scrolled past the upper edge of what shows it. The first report
 * comes while the screen is being opened.
 */
function followScrolling(
  list: HTMLElement,
  remember: string | undefined,
  report: (above: number, height: number, isFirst: boolean) => void,
): () => void {
  let view: HTMLElement | undefined;
  let isAsked = false;
  let isAtRest = false;
  let isPlaced = !remember;

  const measure = () => {
    isAsked = false;
    if (!list.isConnected) return;
    view ??= scrollerOf(list);
    // A hidden view has neither a height nor a place.
    if (!view.clientHeight) return;
    if (!isPlaced) view.scrollTop = keptPlaces.get(remember!) ?? view.scrollTop;
    isPlaced = true;
    if (remember) keptPlaces.set(remember, view.scrollTop);
    const edge = view === document.documentElement ? 0 : view.getBoundingClientRect().top;
    report(edge - list.getBoundingClientRect().top, view.clientHeight, !isAtRest);
  };
  const ask = () => {
    if (!isAsked) nextFrame(measure);
    isAsked = true;
  };

  // Once the page is arranged, and before anybody sees it: asking sooner would have it arranged twice.
  const first = new ResizeObserver(() => {
    first.disconnect();
    measure();
  });
  first.observe(list);
  // Whatever around the list is scrolled: these events don't bubble.
  const follow = ({ target }: Event) => (target as Node).contains(list) && ask();
  const scrolling = { capture: true, passive: true };
  document.addEventListener('scroll', follow, scrolling);
  const sizes = new ResizeObserver(ask);
  // With its first report come the rows beyond the view.
  const forget = whenAtRest(() => {
    isAtRest = true;
    sizes.observe(view ?? scrollerOf(list));
  });
  return () => {
    forget();
    first.disconnect();
    document.removeEventListener('scroll', follow, scrolling);
    sizes.disconnect();
  };
}

function scrollerOf(element: HTMLElement): HTMLElement {
  for (let parent = element.parentElement; parent; parent = parent.parentElement)
    if (/auto|scroll/.test(getComputedStyle(parent).overflowY)) return parent;
  return document.documentElement;
}
