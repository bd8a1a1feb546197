import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

interface FigureProps {
  children: string | number;
  /** Drawn in its place while it is counted up, in the size of the whole figure. */
  counting?: ComponentChildren;
  /** In pixels, as long as the text fits; a longer one is set smaller. */
  size: number;
  id?: string;
  class?: string;
}

/** A figure that matters. It takes the width of its place and never breaks or runs out of it. */
export function Figure({ children, counting, size, id, class: classes = '' }: FigureProps) {
  const text = useRef<HTMLSpanElement>(null);
  const ems = widthOf(String(children));

  useLayoutEffect(() => {
    const figure = text.current!;
    arranged ??= new ResizeObserver(followWidth);
    arranged.observe(figure);
    return () => arranged?.unobserve(figure);
  }, [ems]);

  return (
    <span class={`fit ${classes}`} style={{ '--size': `${size}px` }}>
      <span ref={text} id={id} class="figure" style={{ '--ems': ems }}>
        {counting || children}
      </span>
    </span>
  );
}

/** One for all figures. Rules that import a screen run without a page. */
let arranged: ResizeObserver | undefined;

/**
 * A phone that enlarges all text does so after the size was reckoned. Only the real face tells by how much, and asking
 * for it costs nothing once the page has been arranged.
 */
function followWidth(entries: readonly ResizeObserverEntry[]): void {
  const figures = entries.map(({ target }) => target as HTMLElement);
  if (document.fonts.status === 'loaded') keepInside(figures);
  else void document.fonts.ready.then(() => keepInside(figures));
}

/** All are measured before the first one changes: each change would have the page arranged anew. */
function keepInside(figures: readonly HTMLElement[]): void {
  const widths = figures.map((figure) => {
    const { clientWidth, scrollWidth } = figure;
    // Not all that overflows is too wide: it may still have the size of the text before.
    const fontSize = Number.parseFloat(getComputedStyle(figure).fontSize);
    return clientWidth > 0 && scrollWidth > clientWidth ? scrollWidth / fontSize : 0;
  });
  figures.forEach(({ style }, place) => {
    const ems = Math.max(Number(style.getPropertyValue('--ems')), widths[place]!);
    style.setProperty('--ems', String(ems));
  });
}

/** About how wide the text runs, in ems of this face: digits are all alike, points narrow, capitals wide. */
function widthOf(text: string): number {
  let ems = 0;
  for (const letter of text)
    ems += /[.,]/.test(letter) ? 0.31 : /[MW%]/.test(letter) ? 1 : /[A-Z]/.test(letter) ? 0.83 : 0.67;
  return ems;
}
