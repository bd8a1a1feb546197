import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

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
export function useDragOrder(list: RefObject<HTMLElement | null>, rows: Rows): void {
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
