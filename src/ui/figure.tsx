import { useLayoutEffect, useRef } from 'preact/hooks';

interface FigureProps {
  children: string | number;
  /** In pixels, as long as the text fits; a longer one is set smaller. */
  size: number;
  id?: string;
  class?: string;
}

/** A figure that matters. It takes the width of its place and never breaks or runs out of it. */
export function Figure({ children, size, id, class: classes = '' }: FigureProps) {
  const text = useRef<HTMLSpanElement>(null);
  const ems = widthOf(String(children));

  // A phone that enlarges all text does so after the size was reckoned. Only the real face tells by how much.
  useLayoutEffect(() => {
    void document.fonts.ready.then(() => {
      if (!text.current?.clientWidth) return;
      const { clientWidth, scrollWidth, style } = text.current;
      if (scrollWidth <= clientWidth) return;
      // Not all that overflows is too wide: it may still have the size of the text before.
      const width = scrollWidth / Number.parseFloat(getComputedStyle(text.current).fontSize);
      style.setProperty('--ems', String(Math.max(ems, width)));
    });
  }, [ems]);

  return (
    <span class={`fit ${classes}`} style={{ '--size': `${size}px` }}>
      <span ref={text} id={id} class="figure" style={{ '--ems': ems }}>
        {children}
      </span>
    </span>
  );
}

/** About how wide the text runs, in ems of this face: digits are all alike, points narrow, capitals wide. */
function widthOf(text: string): number {
  let ems = 0;
  for (const letter of text)
    ems += /[.,]/.test(letter) ? 0.31 : /[MW%]/.test(letter) ? 1 : /[A-Z]/.test(letter) ? 0.83 : 0.67;
  return ems;
}
