import { useEffect, useState } from 'preact/hooks';
import { whenAtRest } from './at-rest';

/**
 * How many items of a long shelf are drawn: first those that fill the width of the phone, then the next ones, and more
 * when the shelf is scrolled.
 */
export function useShelf(total: number, onePhone: number) {
  const [shown, show] = useState(onePhone);
  useEffect(() => whenAtRest(() => show((count) => count + onePhone)), [onePhone]);
  const onScroll = ({ currentTarget: shelf }: { currentTarget: HTMLElement }) => {
    const left = shelf.scrollWidth - shelf.clientWidth - shelf.scrollLeft;
    if (left < shelf.clientWidth && shown < total) show(shown + 2 * onePhone);
  };
  return { shown, onScroll };
}
