/*
 * Draws a product's barcode as one SVG path with its number below.
 */
import { barsOf, merchBarcodeValue } from './barcode';

const GUARDS = (bar: number) => bar < 3 || (bar >= 45 && bar <= 49) || bar >= 92;

interface BarcodeProps {
  of: Parameters<typeof merchBarcodeValue>[0];
  /** The position, if it is part of another drawing. */
  x?: number;
  y?: number;
  width?: number;
  height?: number;
}

/** A product's barcode, which real scanners can read. */
export function Barcode({ of, ...place }: BarcodeProps) {
  const value = merchBarcodeValue(of);
  const bars = [...barsOf(value)].flatMap((bar, place) =>
    bar === '1' ? `M${place + 8} 5h1v${GUARDS(place) ? 37 : 32}h-1z` : [],
  );
  return (
    <svg viewBox="0 0 111 55" role="img" aria-label={`Barcode ${value}`} {...place}>
      <path d="M0 0H111V55H0Z" fill="#fff" />
      <path d={bars.join('')} fill="#111" shape-rendering="crispEdges" />
      <text
        x="55.5"
        y="51"
        text-anchor="middle"
        font-family="monospace"
        font-size="7"
        letter-spacing="1.1"
        fill="#111"
      >
        {value}
      </text>
    </svg>
  );
}
