/*
 * Draws a record as an SVG, from the outer edge inwards. The type chooses the edition artwork, the
 * default colour and the effect on top, while a colour from the caller overrides the default.
 * Types without an effect of their own keep the plain disc.
 */
import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import {
  EditionFace,
  type EditionFaceProps,
  editionNamed,
  VINYL_EDITION_STYLES,
} from '../../../imaging/products/edition-face';
import { RoundPicture } from '../../../imaging/products/photo';

/** Ten rings within the outer edge. */
const GROOVES = Array.from({ length: 10 }, (_, groove) => 91 - 5.4 * groove);

export interface StudioDiscProps extends Pick<EditionFaceProps, 'art' | 'editionNumber'> {
  /**
   * Has to be the exact name of a pressing type, because the effects are looked up by it.
   */
  type: string;
  /**
   * Left out or empty, it gives way to the colour of the edition style, and then to black.
   */
  colour?: string;
  /** A small disc has no picture on its label. */
  isSmall?: boolean;
}

/** A record as the pressing plant draws it. */
export function StudioDisc({ type, colour, art, editionNumber, isSmall }: StudioDiscProps) {
  // The metallic effect refers to its gradient by id. Several discs can be on one page, so each
  // needs its own.
  const id = useId();
  const edition = editionNamed(type);
  const disc = colour || (edition ? VINYL_EDITION_STYLES[edition].colour : '#111111');
  // Later shapes cover earlier ones, so the order matters. The grooves run from radius 91 down to
  // 42.4, outside the label at 36. The edition face is drawn in units of the disc's radius, which
  // the scale of 96 brings to full size. The effect lies over it, then come label and picture, and
  // the hole is last so that no artwork hides it.
  return (
    <svg aria-hidden="true" viewBox="-100 -100 200 200" class="block w-full">
      <circle r="99" fill="#050505" />
      <circle r="96" fill={disc} />
      {GROOVES.map((radius) => (
        <circle key={radius} r={radius} fill="none" stroke="#fff" stroke-width=".7" opacity=".09" />
      ))}
      <g transform="scale(96)">
        <EditionFace edition={edition} art={art} editionNumber={editionNumber} />
      </g>
      {FACES[type]?.(disc, id)}
      <circle r="36" fill={disc} />
      <circle r="34" fill="#e5e7eb" />
      {art && !isSmall && <RoundPicture src={art} radius={34} />}
      <circle r="5" fill="#090a0f" />
    </svg>
  );
}

/** What some pressings have on top. The others are plain. */
const FACES: Partial<Record<string, (disc: string, id: string) => ComponentChildren>> = {
  'Marbled Vinyl': () => (
    <path
      d="M-78 -34C-40 -78 -10 -20 30 -52S74 -40 84 -16M-84 20C-44 -8 -20 62 24 34S70 12 76 44"
      fill="none"
      stroke="#fff"
      stroke-width="9"
      stroke-linecap="round"
      opacity=".22"
    />
  ),
  'Transparent Vinyl': () => (
    <>
      <circle r="91" fill="#fff" opacity=".16" />
      <circle r="79" fill="none" stroke="#fff" stroke-width="2" opacity=".22" />
    </>
  ),
  'Metallic Vinyl': (disc, id) => (
    <>
      <radialGradient id={id} cx=".3" cy=".25" r=".85">
        <stop stop-color="#fff" />
        <stop offset=".28" stop-color={disc} />
        <stop offset=".72" stop-color="#111827" />
        <stop offset="1" stop-color="#e5e7eb" />
      </radialGradient>
      <circle r="91" fill={`url(#${id})`} opacity=".72" />
    </>
  ),
  'Glow in the Dark': () => (
    <>
      <circle r="90" fill="#d9f99d" opacity=".16" />
      <circle r="91" fill="none" stroke="#d9f99d" stroke-width="5" opacity=".68" />
    </>
  ),
  'Splatter Vinyl': () => (
    <g fill="#fff" opacity=".27">
      <circle cx="-48" cy="-33" r="12" />
      <circle cx="48" cy="-43" r="7" />
      <circle cx="55" cy="34" r="14" />
      <circle cx="-35" cy="49" r="8" />
      <path d="M-20 -88L-8 -40L2 -86Z" />
    </g>
  ),
};
