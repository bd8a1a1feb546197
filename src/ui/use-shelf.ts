import { useState } from 'preact/hooks';

/** How many of a long shelf's things there are yet. More come as it is pushed on. */
export function useShelf(total: number, atATime: number) {
  const [shown, show] = useState(atATime);
  const onScroll = ({ currentTarget: shelf }: { currentTarget: HTMLElement }) => {
    const left = shelf.scrollWidth - shelf.clientWidth - shelf.scrollLeft;
    if (left < shelf.clientWidth && shown < total) show(shown + atATime);
  };
  return { shown, onScroll };
}
