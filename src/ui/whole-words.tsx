import type { ComponentChildren, CSSProperties } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

interface WholeWordsProps {
  class?: string;
  style?: CSSProperties;
  children: ComponentChildren;
}

/** Large text that may have several lines. If a word is wider than its room, the letters shrink until it fits. */
export function WholeWords({ class: classes = '', style, children }: WholeWordsProps) {
  const text = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const measure = () => text.current && shrink(text.current);
    measure();
    void document.fonts.ready.then(measure);
  });
  return (
    <span ref={text} dir="auto" class={`whole-words ${classes}`} style={style}>
      <span>{children}</span>
    </span>
  );
}

const MEASURED = {
  position: 'absolute',
  maxWidth: 'none',
  overflowWrap: 'normal',
  visibility: 'hidden',
  animation: 'none',
};

/** Measures a copy, because the text itself may be moving or growing. */
function shrink(text: HTMLElement): void {
  text.style.removeProperty('--fits');
  const room = text.clientWidth;
  const copy = text.cloneNode(true) as HTMLElement;
  Object.assign(copy.style, MEASURED, { width: `${room}px` });
  text.after(copy);
  const width = copy.scrollWidth;
  copy.remove();
  if (width > room) text.style.setProperty('--fits', String(room / (width + 1)));
}
