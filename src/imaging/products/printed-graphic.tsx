import { GRAPHIC_LIBRARY, type Paint } from './graphics.data';
import { aspectOf } from './print-area';

/** Details keep their colour, whatever the ink is. */
const PAINTS: Record<Paint, string> = { ink: 'currentColor', black: '#0e0e10', white: '#fff' };
const SANS = '"Archivo Variable", Arial, sans-serif';
const SERIF = 'Georgia, "Times New Roman", serif';

interface PrintedGraphicProps {
  /** A key of the library. Anything else stays empty. */
  name: string;
  ink: string;
  /** The position, if it is part of another drawing. */
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

/** A graphic that is printed on clothes, in the ink that the player chose. */
export function PrintedGraphic({ name, ink, ...place }: PrintedGraphicProps) {
  const drawing = Object.hasOwn(GRAPHIC_LIBRARY, name) ? GRAPHIC_LIBRARY[name] : undefined;
  if (!drawing) return null;
  const wide = 100 * aspectOf({ kind: 'shape', ref: name });
  return (
    <svg aria-hidden="true" viewBox={`0 0 ${wide} 100`} overflow="visible" style={{ color: ink }} {...place}>
      {drawing.parts.map(([paint, path, line], place) => (
        <path
          key={place}
          d={path}
          fill={line ? 'none' : PAINTS[paint]}
          fill-rule="evenodd"
          stroke={line ? PAINTS[paint] : undefined}
          stroke-width={line}
          stroke-linecap="round"
          stroke-linejoin="round"
        />
      ))}
      {drawing.words?.map(({ paint, text, x, y, size, width, font }) => (
        <text
          key={text}
          x={x}
          y={y}
          font-size={size}
          font-weight="900"
          font-family={font ? SERIF : SANS}
          text-anchor="middle"
          textLength={width}
          lengthAdjust="spacingAndGlyphs"
          fill={PAINTS[paint]}
        >
          {text}
        </text>
      ))}
      {name === 'barcode' && <Bars />}
    </svg>
  );
}

/** The widths of the bars, each with the gap behind it. */
const BARS = [3, 2, 5, 2, 4, 6, 2, 3, 5, 2, 2, 4, 3, 6, 2, 5, 3, 2, 4, 2, 6, 3, 2, 5, 2, 3, 3];
const GAP = (155 - BARS.reduce((all, bar) => all + bar, 0)) / (BARS.length - 1);
const leftOf = (place: number): number => 8 + BARS.slice(0, place).reduce((all, bar) => all + bar + GAP, 0);

const Bars = () => (
  <g fill="currentColor">
    <path d={BARS.map((bar, place) => `M${leftOf(place).toFixed(2)} 6h${bar}v72h-${bar}Z`).join('')} />
    <text x="85" y="92" font-size="11" font-family="monospace" text-anchor="middle">
      0 123456 789012
    </text>
  </g>
);
