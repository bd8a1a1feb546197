import { useState } from 'preact/hooks';

/** How many items of a long shelf are drawn. More are added when it is scrolled. */
export function useShelf(total: number, atATime: number) {
  const [shown, show] = useState(atATime);
  const onScroll = ({ currentTarget: shelf }: { currentTarget: HTMLElement }) => {
    const left = shelf.scrollWidth - shelf.clientWidth - shelf.scrollLeft;
    if (left < shelf.clientWidth && shown < total) show(shown + atATime);
  };
  return { shown, onScroll };
}
