import { useLayoutEffect, useRef } from 'preact/hooks';
import { scrollerOf } from '../../../ui/scrollers';
import css from './behind.module.css';

interface BehindProps {
  picture: string;
  /** The spotlights are on. */
  isLit?: boolean;
}

/** After so many pixels, what scrolls no longer lies on the picture. */
const FADES = 60;

/** A venue behind the upper part of a sheet, from its edge to below its title. It gives way as soon as the sheet scrolls. */
export function Behind({ picture, isLit = false }: BehindProps) {
  const venue = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const sheet = scrollerOf(venue.current!);
    const fade = () => {
      venue.current!.style.opacity = String(Math.max(0, 1 - sheet.scrollTop / FADES));
    };
    sheet.addEventListener('scroll', fade, { passive: true });
    return () => sheet.removeEventListener('scroll', fade);
  }, []);
  return (
    <div ref={venue} aria-hidden="true" class={css.behind} data-lit={isLit}>
      <img key={picture} src={picture} alt="" />
      {isLit && [1, 2, 3, 4].map((beam) => <i key={beam} style={{ '--beam': beam }} />)}
    </div>
  );
}
