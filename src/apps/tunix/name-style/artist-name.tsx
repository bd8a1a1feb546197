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

/** In pixels. */
const SMALLEST = 8;

/** A name that is too long gets smaller letters, in half pixels. */
function fitInside(heading: HTMLElement | null, wanted: number): void {
  if (!heading?.clientWidth) return;
  const fits = (halves: number) => {
    heading.style.fontSize = `${halves / 2}px`;
    return heading.scrollWidth <= heading.clientWidth;
  };
  if (!fits(2 * wanted)) fits(largest(2 * SMALLEST, 2 * wanted, fits));
}

/** The largest whole number that passes, if all smaller ones do. */
function largest(least: number, most: number, passes: (value: number) => boolean): number {
  if (least >= most) return least;
  const middle = Math.ceil((least + most) / 2);
  return passes(middle) ? largest(middle, most, passes) : largest(least, middle - 1, passes);
}
