import type { ComponentChildren, RefObject } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { inSense } from '../i18n/in-language';
import { untilEnd } from './at-end';
import { Icon } from './icon';
import { LongList } from './long-list';
import { NewPlace } from './new-place';
import { SONG_ROWS } from './song-row';

const MOVES = [
  ['angles-up', 'To the top', Number.NEGATIVE_INFINITY],
  ['angle-up', 'Up', -1],
  ['angle-down', 'Down', 1],
  ['angles-down', 'To the end', Number.POSITIVE_INFINITY],
] as const;

interface OrderListProps<Item> {
  items: readonly Item[];
  label: string;
  /** Draws a `SongRow`. A tap on it selects the item. */
  row: (item: Item, index: number, held: { isPressed: boolean; onClick: () => void }) => ComponentChildren;
  onMove: (id: number, by: number) => void;
  /** The label of the button that removes an item. */
  remove: string;
  onRemove: (id: number) => void;
}

/**
 * Songs that the player can put in order. Tap one, then move it with the buttons at the bottom, within reach of the
 * thumb.
 */
export function OrderList<Item extends { id: number; title: string }>(props: OrderListProps<Item>) {
  const { items, label, row, onMove, remove, onRemove } = props;
  const [held, setHeld] = useState<number | null>(null);
  const place = items.findIndex(({ id }) => id === held);
  const list = useRef<HTMLDivElement>(null);
  const dragged = useRef(0);
  useDragOrder(list, {
    count: items.length,
    onPick(at) {
      dragged.current = items[at]!.id;
      setHeld(dragged.current);
    },
    onPass: (by) => onMove(dragged.current, by),
  });
  const seat = useRef<HTMLElement>(null);
  useLayoutEffect(() => seat.current?.scrollIntoView({ block: 'nearest' }), [place]);
  // By ear or with keys, the buttons would only come after the last song.
  const buttons = useRef<HTMLDivElement>(null);
  const isTapped = useRef(false);
  useLayoutEffect(() => {
    if (isTapped.current) buttons.current?.querySelector('button')?.focus({ preventScroll: true });
    isTapped.current = false;
  }, [held]);
  return (
    <>
      <NewPlace place={place} title={items[place]?.title} />
      <div ref={list} class="relative">
        {place >= 0 && (
          <i
            ref={seat}
            class="pointer-events-none absolute -inset-x-2 scroll-mt-32 scroll-mb-20 rounded-[14px] bg-violet-soft"
            style={{ top: `${(100 * place) / items.length}%`, height: `${100 / items.length}%` }}
          />
        )}
        <LongList
          items={items}
          {...SONG_ROWS}
          keyOf={({ id }) => id}
          label={label}
          row={(item, index) =>
            row(item, index, {
              isPressed: item.id === held,
              onClick() {
                isTapped.current = true;
                setHeld(item.id === held ? null : item.id);
              },
            })
          }
        />
      </div>
      {held !== null && place >= 0 && (
        <div
          ref={buttons}
          role="toolbar"
          aria-label={`Move ${items[place]!.title}`}
          class="sticky bottom-0 mt-auto flex justify-between rounded-full border border-line bg-riser p-1 shadow-[0_12px_40px_-8px_#000]"
        >
          {MOVES.map(([icon, name, by]) => {
            const isAtEnd = place === (by < 0 ? 0 : items.length - 1);
            return (
              <button
                key={name}
                type="button"
                aria-label={inSense(name, 'to move')}
                class={`grid h-12 flex-1 place-items-center rounded-full text-[18px] ${isAtEnd ? 'opacity-30' : 'active:bg-track'}`}
                {...untilEnd(isAtEnd, () => onMove(held, by))}
              >
                <Icon name={icon} />
              </button>
            );
          })}
          <button
            type="button"
            aria-label={remove}
            class="grid h-12 flex-1 place-items-center rounded-full text-down active:bg-track"
            onClick={() => onRemove(held)}
          >
            <Icon name="trash" />
          </button>
        </div>
      )}
    </>
  );
}

interface Rows {
  count: number;
  /** Called when the finger has rested on a row: it is picked up. */
  onPick: (place: number) => void;
  /** Called with each row that the finger passes. */
  onPass: (by: -1 | 1) => void;
}

/** A finger that moves before that scrolls the page. */
const REST_MS = 260;
const STILL = 8;

/** Lets the player pick up a row of a list by resting a finger on it, and drag it to its place. */
function useDragOrder(list: RefObject<HTMLElement | null>, rows: Rows): void {
  const latest = useRef(rows);
  latest.current = rows;
  useEffect(() => {
    const element = list.current;
    if (!element) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let start = { x: 0, y: 0 };
    let place: number | null = null;
    const placeAt = (y: number) => {
      const { top, height } = element.getBoundingClientRect();
      const { count } = latest.current;
      return Math.min(count - 1, Math.max(0, Math.floor((count * (y - top)) / height)));
    };
    const end = () => {
      clearTimeout(timer);
      place = null;
    };
    const press = ({ touches }: TouchEvent) => {
      end();
      const [finger, other] = touches;
      if (!finger || other) return;
      start = { x: finger.clientX, y: finger.clientY };
      timer = setTimeout(() => {
        place = placeAt(start.y);
        latest.current.onPick(place);
      }, REST_MS);
    };
    const move = (event: TouchEvent) => {
      const finger = event.touches[0]!;
      if (place === null) {
        if (Math.hypot(finger.clientX - start.x, finger.clientY - start.y) > STILL) end();
        return;
      }
      // The page stays where it is while a row is dragged.
      event.preventDefault();
      const to = placeAt(finger.clientY);
      while (place !== to) {
        const by = to > place ? 1 : -1;
        place += by;
        latest.current.onPass(by);
      }
    };
    const lift = (event: TouchEvent) => {
      // Otherwise the row that was dropped would be tapped as well.
      if (place !== null && event.cancelable) event.preventDefault();
      end();
    };
    element.addEventListener('touchstart', press, { passive: true });
    element.addEventListener('touchmove', move, { passive: false });
    element.addEventListener('touchend', lift);
    element.addEventListener('touchcancel', end);
    return () => {
      end();
      element.removeEventListener('touchstart', press);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('touchend', lift);
      element.removeEventListener('touchcancel', end);
    };
  }, []);
}
