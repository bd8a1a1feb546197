/*
 * Finds which edition a record belongs to and draws what sets that edition apart on the disc. The
 * style table is the source of everything else: the Edition type and the list searched by
 * editionNamed both come from its keys. A name that is found goes before the signed and limited
 * flags, and signed goes before limited. EditionFace draws only the decoration, in a circle of
 * radius 1, so the caller supplies the disc under it and the scale.
 */
import { useId } from 'preact/hooks';
import type { ProductLook } from './look';
import { RoundPicture } from './photo';
import { FLECKS } from './pressing-face';

/** How editions of a record look: the colour of the disc, and of what is drawn on it. */
export const VINYL_EDITION_STYLES = {
  'Standard Black': { short: 'Standard', colour: '#111111', accent: '#4b4b4b' },
  'Colored Vinyl': { short: 'Colour', colour: '#7c3aed', accent: '#ddd6fe' },
  'Picture Disc': { short: 'Picture', colour: '#e5e7eb', accent: '#ffffff' },
  'Splatter Vinyl': { short: 'Splatter', colour: '#ec4899', accent: '#fde68a' },
  'Signed Edition': { short: 'Signed', colour: '#111111', accent: '#d4af37' },
  'Limited Numbered': { short: 'Numbered', colour: '#f59e0b', accent: '#fff7ed' },
} as const;

/**
 * A new entry in the table extends this type by itself, but EditionFace draws nothing for it until
 * it has a case there.
 */
export type Edition = keyof typeof VINYL_EDITION_STYLES;
/**
 * Object.keys is typed as plain strings, so the cast is needed.
 */
const EDITIONS = Object.keys(VINYL_EDITION_STYLES) as Edition[];

/** The edition with this name, in capitals or not. Other pressings are plain. */
export const editionNamed = (name: string | null | undefined): Edition | undefined =>
  EDITIONS.find((each) => each.toLowerCase() === name?.toLowerCase());

/** The edition of a record on sale. Older ones only have a flag for it. */
export const vinylEditionOf = ({ vinylData, editionType, signed, limited }: ProductLook): Edition =>
  editionNamed(vinylData?.editionType ?? editionType) ??
  (signed ? 'Signed Edition' : limited ? 'Limited Numbered' : 'Standard Black');

const AUTOGRAPH = 'M-.52 .34c.16 -.32 .28 .1 .42 -.16c.11 -.2 -.07 -.26 .04 -.07c.12 .2 .33 .28 .58 0';

export interface EditionFaceProps {
  /**
   * Undefined is allowed, so the result of editionNamed can be passed on directly.
   */
  edition: Edition | undefined;
  /** The picture on a picture disc. */
  art?: string | null;
  editionNumber?: number;
}

/** What an edition has on its disc, around the middle of a circle with the radius 1. */
export function EditionFace({ edition, art, editionNumber }: EditionFaceProps) {
  // Only the coloured edition uses the id, but a hook must run on every render in the same order,
  // so it cannot move into that case.
  const id = useId();
  // Undefined without an edition; that goes to the default case, which does not use it.
  const accent = edition && VINYL_EDITION_STYLES[edition].accent;
  switch (edition) {
    // Without a picture the disc is nearly black. The nine grooves run from 0.95 inwards to 0.35
    // in steps of 0.075.
    case 'Picture Disc':
      return (
        <>
          {art ? <RoundPicture src={art} radius={1} /> : <circle r="1" fill="#151515" />}
          {Array.from({ length: 9 }, (_, ring) => (
            <circle
              key={ring}
              r={0.95 - 0.075 * ring}
              fill="none"
              stroke="#000"
              stroke-width=".006"
              opacity=".2"
            />
          ))}
        </>
      );
    // White and the accent take turns, while every third spot is more opaque, so colour and
    // opacity do not change in step.
    case 'Splatter Vinyl':
      return (
        <>
          {FLECKS.map(([left, top, radius], place) => (
            <circle
              key={place}
              cx={left}
              cy={top}
              r={radius}
              fill={place % 2 ? accent : '#ffffff'}
              opacity={place % 3 ? 0.62 : 0.85}
            />
          ))}
          <circle r="1" fill="none" stroke={accent} stroke-width=".02" opacity=".35" />
        </>
      );
    // The group sets the accent for all lines, and the first path overrides it with black to give
    // the writing a dark edge. It must stay first, or it would cover the signature.
    case 'Signed Edition':
      return (
        <g fill="none" stroke={accent} stroke-linecap="round" stroke-linejoin="round">
          <path d={AUTOGRAPH} stroke="#000" stroke-width=".078" opacity=".38" />
          <path d={AUTOGRAPH} stroke-width=".055" opacity=".98" />
          <path d="M-.44 .48c.3 .12 .58 .06 .88 -.1" stroke-width=".022" opacity=".7" />
          <circle r=".97" stroke-width=".016" opacity=".55" />
        </g>
      );
    // The number is cut to a whole one and is at least 1: 12.7 prints as 012, while 0, -3 and NaN
    // print as 001.
    case 'Limited Numbered':
      return (
        <>
          <circle
            r=".94"
            fill="none"
            stroke={accent}
            stroke-width=".014"
            stroke-dasharray=".09 .06"
            opacity=".55"
          />
          <rect x="-.3" y=".52" width=".6" height=".2" rx=".1" fill="#1a1206" opacity=".85" />
          <text
            y=".665"
            text-anchor="middle"
            font-family="Georgia, serif"
            font-weight="700"
            font-size=".135"
            letter-spacing=".008"
            fill={accent}
          >
            No. {String(Math.max(1, Math.trunc(editionNumber ?? 1) || 1)).padStart(3, '0')}
          </text>
        </>
      );
    // Adds light and shade, not colour: a white gleam at the upper left that fades into a dark
    // edge. The disc below has to bring the colour.
    case 'Colored Vinyl':
      return (
        <>
          <radialGradient id={id} cx=".38" cy=".32" r=".72">
            <stop stop-color="#fff" stop-opacity=".42" />
            <stop offset=".55" stop-color="#fff" stop-opacity=".08" />
            <stop offset="1" stop-color="#000" stop-opacity=".22" />
          </radialGradient>
          <circle r="1" fill={`url(#${id})`} />
        </>
      );
    // Standard Black and an unknown edition have nothing on the disc.
    default:
      return null;
  }
}
