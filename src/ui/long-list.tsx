import type { ComponentChildren, VNode } from 'preact';
import { useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { nextFrame } from '../platform/frames';
import { whenAtRest } from './at-rest';
import { listWindow } from './list-window';
import { scrollerOf } from './scrollers';
import { whenLaidOut } from './when-laid-out';

interface LongListProps<Item> {
  items: readonly Item[];
  /** In pixels, the same for all rows, at the normal text size. */
  rowHeight: number;
  /**
   * How much taller rows get when the phone doubles its text size, as a share. The player's text size is added
   * automatically.
   */
  grows?: number;
  /** The exact height of a row in CSS, if it depends on the width of the phone. `rowHeight` is then an estimate. */
  exactHeight?: string;
  row: (item: Item, index: number) => ComponentChildren;
  keyOf?: (item: Item, index: number) => string | number;
  /** A description of the list for screen readers. */
  label?: string;
  /**
   * The height of what stands above the list, in pixels. It saves rows when the screen opens. Rather too small than too
   * large: if a visible row is missing, the list is drawn twice. Phone apps fill the whole screen, so take 120 less there.
   */
  above?: number;
  /** A name for remembering the scroll position while the list is not on the screen. */
  remember?: string;
}

/** The assumed visible height in pixels, until the real one is known. */
const FIRST_HEIGHT = 720;

/**
 * A list that stays fast with thousands of rows, because only rows near the visible area exist. It scrolls together
 * with the page. Arrow keys, Home and End move between rows.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const { items, rowHeight, grows = 0.5, exactHeight, row, keyOf, label, above = 0, remember } = props;
  const list = useRef<HTMLUListElement>(null);
  const [[from, to], setWindow] = useState<readonly [number, number]>([
    0,
    Math.max(0, Math.ceil((FIRST_HEIGHT - above) / rowHeight)),
  ]);
  const { focused, keys } = useRowKeys(list, items.length);
  // Keeps drawn rows, so that scrolling doesn't draw them again.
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
  // The row with the keyboard focus must stay in the page, however far the list is scrolled.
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

/** Keeps track of the row with the keyboard focus, and moves it with the keys. */
function useRowKeys(list: { current: HTMLUListElement | null }, count: number) {
  const [focused, setFocused] = useState(-1);
  const isPassedOn = useRef(false);

  // The row has been drawn by now, even if it was far away.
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
 * Reports how far the list is scrolled past the top of the visible area, at most once a frame. The first report comes
 * while the screen opens.
 */
function followScrolling(
  list: HTMLElement,
  remember: string | undefined,
  report: (above: number, height: number, isFirst: boolean) => void,
): () => void {
  let view: Element | undefined;
  let isAsked = false;
  let isAtRest = false;
  let isPlaced = !remember;

  const measure = () => {
    isAsked = false;
    if (!list.isConnected) return;
    view ??= scrollerOf(list);
    // A hidden view has no size.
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

  const forgetFirst = whenLaidOut(list, measure);
  // Scroll events don't bubble, so listen for those of all elements around the list.
  const follow = ({ target }: Event) => (target as Node).contains(list) && ask();
  const scrolling = { capture: true, passive: true };
  document.addEventListener('scroll', follow, scrolling);
  const sizes = new ResizeObserver(ask);
  // The first report of this observer also draws the rows outside the visible area.
  const forget = whenAtRest(() => {
    isAtRest = true;
    sizes.observe(view ?? scrollerOf(list));
  });
  return () => {
    forget();
    forgetFirst();
    document.removeEventListener('scroll', follow, scrolling);
    sizes.disconnect();
  };
}
