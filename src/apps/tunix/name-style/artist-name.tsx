import '@fontsource/archivo-black';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { useLive } from '../../../ui/use-live';
import type { TunixNameStyle } from '../record';
import { nameStyle } from './lettering';
import css from './name-style.module.css';
import { drawableFonts, fontChoices, loadOwnFonts } from './own-fonts';

interface ArtistNameProps {
  style: TunixNameStyle;
  /** The classic page keeps the name on the left. */
  isLeft?: boolean;
}

/** The artist's name on one line: as large as the player wants it, or as large as there is room for. */
export function ArtistName({ style, isLeft }: ArtistNameProps) {
  const heading = useRef<HTMLHeadingElement>(null);
  const name = getPlayerPlatformName();
  const { fontSize, ...look } = nameStyle(style, fontChoices());
  const arrived = useLive(drawableFonts);
  useEffect(loadOwnFonts);

  useLayoutEffect(() => {
    const fit = () => fitInside(heading.current, Number.parseFloat(fontSize));
    // Observers report before the screen is drawn, so the name never shows in the wrong size.
    const widths = new ResizeObserver(fit);
    widths.observe(heading.current!.parentElement!);
    // The game's own letters may still be on their way.
    void document.fonts.ready.then(fit);
    return () => widths.disconnect();
  }, [name, fontSize, JSON.stringify(look), arrived]);

  return (
    <h1 ref={heading} dir="auto" class={css.name} style={{ ...look, ...(isLeft && { textAlign: 'left' }) }}>
      {name}
    </h1>
  );
}

/** In pixels, and in percent of the normal width. Only some fonts have narrow letters. */
const SMALLEST = 8;
const NARROWEST = 62;

/** A name that is too long gets narrow letters first, and then smaller ones, in half pixels. */
function fitInside(heading: HTMLElement | null, wanted: number): void {
  if (!heading?.clientWidth) return;
  const fits = (size: number, width: number) => {
    heading.style.fontSize = `${size}px`;
    heading.style.fontStretch = `${width}%`;
    return heading.scrollWidth <= heading.clientWidth;
  };
  if (fits(wanted, 100)) return;
  if (fits(wanted, NARROWEST)) {
    const width = largest(NARROWEST, 100, (percent) => fits(wanted, percent));
    fits(wanted, width);
  } else {
    const halves = largest(2 * SMALLEST, 2 * wanted, (half) => fits(half / 2, NARROWEST));
    fits(halves / 2, NARROWEST);
  }
}

/** The largest whole number that passes, if all smaller ones do. */
function largest(least: number, most: number, passes: (value: number) => boolean): number {
  if (least >= most) return least;
  const middle = Math.ceil((least + most) / 2);
  return passes(middle) ? largest(middle, most, passes) : largest(least, middle - 1, passes);
}
