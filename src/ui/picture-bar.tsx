import type { ComponentChildren, RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { textOrName } from '../i18n/in-language';
import css from './picture-bar.module.css';
import { scrollerOf } from './scrollers';
import { SignButton, type SignButtonProps } from './sign-button';

interface PictureBarProps {
  /** What the page's own headline says. The bar repeats it once that has scrolled away. */
  title?: string;
  /** For pages with a way back of their own. Otherwise, the frame's arrow stands here. */
  onBack?: () => void;
  /** Stands in place of the arrow, if the way back has a name. `false` where there is no way back. */
  way?: ComponentChildren;
  class?: string;
  /** Buttons at the end. */
  children?: ComponentChildren;
}

/**
 * The top of a page that begins with a picture. It takes no room of its own, and lies on the picture until the headline
 * reaches it. Then it gets a ground: `--ground`, for pages with a colour of their own.
 */
export function PictureBar({ title, onBack, way, class: look = '', children }: PictureBarProps) {
  const bar = useRef<HTMLDivElement>(null);
  useEffect(() => followHeadline(bar.current, bar.current?.parentElement?.querySelector('h1')), [title]);
  return (
    <div ref={bar} class={`bar-text ${css.bar} ${look}`}>
      {way ??
        (onBack ? (
          <BarButton label="Back" icon="chevron-left" onClick={onBack} />
        ) : (
          <span class={`way-back-room sign-button ${css.round}`} />
        ))}
      <b aria-hidden="true" dir="auto" class={`min-w-0 flex-1 truncate font-[700] text-[16px] ${css.title}`}>
        {title && textOrName(title)}
      </b>
      {children}
    </div>
  );
}

export const BarButton = (props: SignButtonProps) => <SignButton {...props} class={css.round} />;

/**
 * For another bar above a picture, which needs a ground as soon as anything passes below it. Until then, its
 * `data-headline` is "stands".
 */
export function useBarAbove<Bar extends HTMLElement>(): RefObject<Bar | null> {
  const bar = useRef<Bar>(null);
  useEffect(() => followHeadline(bar.current, bar.current?.nextElementSibling), []);
  return bar;
}

/** Marks the bar while the headline passes below it, and when it is gone. */
function followHeadline(bar: HTMLElement | null, headline?: Element | null): (() => void) | undefined {
  if (!bar || !headline) return;
  const look = (changes: IntersectionObserverEntry[]) => {
    const { boundingClientRect: place, rootBounds: page } = changes.at(-1)!;
    // A hidden page has no size.
    if (!page?.height || !place.height) return;
    bar.dataset.headline = place.bottom <= page.top ? 'gone' : place.top < page.top ? 'passes' : 'stands';
  };
  const watch = new IntersectionObserver(look, {
    root: scrollerOf(bar),
    // Only the lower edge of the bar counts, however far down the headline begins.
    rootMargin: `-${bar.clientHeight}px 0px 1000%`,
    threshold: [0, 1],
  });
  watch.observe(headline);
  return () => watch.disconnect();
}
