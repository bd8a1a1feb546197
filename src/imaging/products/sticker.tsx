/*
 * Turns the kind of a sticker into plain SVG shapes around the point 0, 0. There is no svg element
 * around them, so whoever uses a sticker has to place it inside a drawing and move it to its spot.
 * The product matters only for the ripped sticker, which shows its barcode, and the text only for
 * the default one. A kind without a case of its own becomes a text sticker.
 */
import { inLanguage } from '../../i18n/in-language';
import { Barcode } from './barcode-picture';
import type { ProductLook } from './look';

interface StickerProps {
  kind: string;
  /** The text of a text sticker. */
  text?: string;
  /** The product, whose barcode a sticker can show. */
  look: ProductLook;
}

const BOLD = {
  'font-weight': 900,
  'text-anchor': 'middle',
  'font-family': 'Archivo, Arial, sans-serif',
} as const;

/** A sticker on a cover, drawn around its middle. The cover is 100 units wide. */
export function Sticker({ kind, text, look }: StickerProps) {
  // An empty text counts as missing, so the black pill is not left blank.
  const words = text || inLanguage('CUSTOM');
  switch (kind) {
    case 'advisory':
      return (
        <g>
          <path d="M-11 -7.5H11V7.5H-11Z" fill="#fff" stroke="#111" stroke-width="1" />
          <path d="M-11 -3.6H11V3.6H-11Z" fill="#111" />
          <text {...BOLD} y="-4.6" font-size="2.6" fill="#111">
            PARENTAL
          </text>
          <text {...BOLD} y="1.6" font-size="4.3" textLength="20" lengthAdjust="spacingAndGlyphs" fill="#fff">
            ADVISORY
          </text>
        </g>
      );
    case 'seal':
      return (
        <g>
          <circle r="10" fill="#d9b04a" />
          <circle r="8.8" fill="none" stroke="#7a5510" stroke-width=".5" stroke-dasharray="1 .7" />
          <text {...BOLD} y="-.4" font-size="3.3" fill="#4c3407">
            LIMITED
          </text>
          <text {...BOLD} y="3.2" font-size="3.3" fill="#4c3407">
            EDITION
          </text>
        </g>
      );
    case 'plastic':
      return (
        <g>
          <rect x="-15" y="-4" width="30" height="8" rx="1" fill="#fff" opacity=".5" />
          <path d="M-15 -4H-6L-11 4H-15Z" fill="#fff" opacity=".5" />
          <text {...BOLD} y="1.3" font-size="3.2" letter-spacing=".4" fill="#2b3340">
            SHRINK WRAP
          </text>
        </g>
      );
    // The barcode spans 24 by 12 units around the middle, which leaves a narrow rim of the torn
    // paper visible. It must come after the paper, or the paper would cover it.
    case 'ripped':
      return (
        <g>
          <path
            d="M-13 -7L-9 -7.8-4 -6.9 2 -7.7 8 -6.8 13 -7.5 12.5 0 13.2 6.8 7 7.6 1 6.8-6 7.7-13 7Z"
            fill="#fff"
          />
          <Barcode of={look} x={-12} y={-6} width={24} height={12} />
        </g>
      );
    case 'star':
      return <path d="M0 -8L2.4 -2.6 8 -2.2 3.7 1.5 5 7 0 4-5 7-3.7 1.5-8 -2.2-2.4 -2.6Z" fill="#f4c542" />;
    case 'heart':
      return <path d="M0 6.5C-13 -2 -6 -9.5 0 -3.5C6 -9.5 13 -2 0 6.5Z" fill="#e5384f" />;
    default:
      // Up to 10 characters are set at size 4. Longer texts shrink so that they stay within the
      // pill of 28 units: 16 characters get 40 / 16 = 2.5. The lower limit of 1 keeps the division
      // from ever using zero.
      return (
        <g>
          <rect x="-14" y="-4.5" width="28" height="9" rx="4.5" fill="#111" />
          <text {...BOLD} y="1.5" font-size={Math.min(4, 40 / Math.max(1, words.length))} fill="#fff">
            {words}
          </text>
        </g>
      );
  }
}
