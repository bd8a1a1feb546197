import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

interface FigureProps {
  children: string | number;
  /** An animation in place of the text. The size still depends on the full text, so that it doesn't change. */
  counting?: ComponentChildren;
  /** The size in pixels. Longer texts get smaller until they fit. */
  size: number;
  id?: string;
  class?: string;
}

/** A large figure that is always shown in one line, as large as its space allows. */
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

/** One observer for all figures. Created when needed, because some tests import this without a page. */
let arranged: ResizeObserver | undefined;

/**
 * If the phone enlarges all text, figures can get wider than expected. This measures the real width. It runs after the
 * layout, when measuring is cheap.
 */
function followWidth(entries: readonly ResizeObserverEntry[]): void {
  const figures = entries.map(({ target }) => target as HTMLElement);
  if (document.fonts.status === 'loaded') keepInside(figures);
  else void document.fonts.ready.then(() => keepInside(figures));
}

/** Measure all figures before changing any, or the browser would repeat the layout for each one. */
function keepInside(figures: readonly HTMLElement[]): void {
  const tooWide = figures.filter(
    ({ clientWidth, scrollWidth }) => clientWidth > 0 && scrollWidth > clientWidth,
  );
  // A figure may still have the font size of its last text, so measure relative to that.
  const widths = tooWide.map(
    (figure) => figure.scrollWidth / Number.parseFloat(getComputedStyle(figure).fontSize),
  );
  tooWide.forEach(({ style }, place) => {
    const ems = Math.max(Number(style.getPropertyValue('--ems')), widths[place]!);
    style.setProperty('--ems', String(ems));
  });
}

/** The approximate width of a text, in ems. Digits are all equally wide, points are narrow, capitals wide. */
function widthOf(text: string): number {
  let ems = 0;
  for (const letter of text)
    ems += /[.,]/.test(letter) ? 0.31 : /[MW%]/.test(letter) ? 1 : /[A-Z]/.test(letter) ? 0.83 : 0.67;
  return ems;
}
