import { barsOf, merchBarcodeValue } from './barcode';
import { brightness } from './colour';
import { GRAPHIC_LIBRARY, type Paint } from './graphics.data';
import type { ProductLook } from './look';
import { aspectOf } from './print-area';

const BLACK = '#0e0e10';
const WHITE = '#fff';

/** Details keep their colour, unless they couldn't be seen on the ink: a black smiley gets white eyes. */
function paintOf(paint: Paint, ink: string): string {
  if (paint === 'ink') return 'currentColor';
  if (paint === 'black') return brightness(ink) < 0.2 ? WHITE : BLACK;
  return brightness(ink) > 0.85 ? BLACK : WHITE;
}
const SANS = '"Archivo Variable", Arial, sans-serif';
const SERIF = 'Georgia, "Times New Roman", serif';

interface PrintedGraphicProps {
  /** A key of the library. Anything else stays empty. */
  name: string;
  ink: string;
  /** The product, whose barcode a graphic can show. */
  look: ProductLook;
  /** The position, if it is part of another drawing. */
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

/** A graphic that is printed on clothes, in the ink that the player chose. */
export function PrintedGraphic({ name, ink, look, ...place }: PrintedGraphicProps) {
  const drawing = Object.hasOwn(GRAPHIC_LIBRARY, name) ? GRAPHIC_LIBRARY[name] : undefined;
  if (!drawing) return null;
  const wide = 100 * aspectOf({ kind: 'shape', ref: name });
  return (
    <svg aria-hidden="true" viewBox={`0 0 ${wide} 100`} overflow="visible" style={{ color: ink }} {...place}>
      {drawing.parts.map(([paint, path, line], place) => (
        <path
          key={place}
          d={path}
          fill={line ? 'none' : paintOf(paint, ink)}
          fill-rule="evenodd"
          stroke={line ? paintOf(paint, ink) : undefined}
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
          fill={paintOf(paint, ink)}
        >
          {text}
        </text>
      ))}
      {name === 'barcode' && <Bars value={merchBarcodeValue(look)} />}
    </svg>
  );
}

/** The width of the thinnest bar. */
const BAR = 154 / 95;
/** A little wider, so that no gaps show between the parts of a thick bar. */
const DRAWN = (BAR + 0.06).toFixed(2);

/** The product's own barcode without the white paper. */
const Bars = ({ value }: { value: string }) => (
  <>
    <path
      d={[...barsOf(value)]
        .flatMap((bar, place) =>
          bar === '1' ? `M${(8 + place * BAR).toFixed(2)} 6h${DRAWN}v72h-${DRAWN}Z` : [],
        )
        .join('')}
      fill="currentColor"
    />
    <text
      x="85"
      y="92"
      font-size="13"
      font-family="monospace"
      font-weight="700"
      text-anchor="middle"
      textLength="130"
      fill="currentColor"
    >
      {value}
    </text>
  </>
);
