import { isDrawingReadable } from '../../../../platform/hidden-drawings';
import { drawingSurface } from '../../../../platform/pictures';

/** One step of a filter, such as `sepia(80%)`. Amounts are shares, and degrees for `hue-rotate`. */
type Step = readonly [name: string, amount: number];

function stepsOf(filter: string): Step[] {
  return [...filter.matchAll(/([a-z-]+)\((-?[\d.]+)(%|deg)\)/g)]
    .map(([, name, amount, unit]): Step => [name!, Number(amount) / (unit === '%' ? 100 : 1)])
    .filter(([name, amount]) => amount !== (/^(grayscale|sepia|hue-rotate)$/.test(name) ? 0 : 1));
}

type Matrix = readonly number[];

const LIGHT = [0.213, 0.715, 0.072] as const;

/**
 * How much of red, green and blue each new colour takes, row by row. These are the matrices that browsers use for the
 * same filters, so that both ways give the same picture.
 */
const MATRICES: Readonly<Record<string, (amount: number) => Matrix>> = {
  saturate: (amount) => mixed(LIGHT, LIGHT, LIGHT, amount),
  grayscale: (amount) => {
    const grey = [0.2126, 0.7152, 0.0722] as const;
    return mixed(grey, grey, grey, 1 - Math.min(1, amount));
  },
  sepia: (amount) =>
    mixed([0.393, 0.769, 0.189], [0.349, 0.686, 0.168], [0.272, 0.534, 0.131], 1 - Math.min(1, amount)),
  'hue-rotate'(degrees) {
    const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    const turned = [-0.213, -0.715, 0.928, 0.143, 0.14, -0.283, -0.787, 0.715, 0.072];
    return mixed(LIGHT, LIGHT, LIGHT, cos).map((share, place) => share + sin * turned[place]!);
  },
};

type Row = readonly [number, number, number];

/** Between these rows and the unchanged colours: 0 takes the rows, 1 changes nothing. */
const mixed = (red: Row, green: Row, blue: Row, kept: number): Matrix =>
  [...red, ...green, ...blue].map((share, place) => share * (1 - kept) + (place % 4 === 0 ? kept : 0));

/** Changes the colours of a picture as `filter` would. For phones whose canvas ignores that property. */
export function filterPixels(pixels: Uint8ClampedArray, filter: string): void {
  for (const [name, amount] of stepsOf(filter)) {
    if (name === 'brightness') shade(pixels, amount, 0);
    else if (name === 'contrast') shade(pixels, amount, 127.5 * (1 - amount));
    else mix(pixels, MATRICES[name]!(amount));
  }
}

function shade(pixels: Uint8ClampedArray, slope: number, from: number): void {
  const shades = Uint8ClampedArray.from({ length: 256 }, (_, value) => value * slope + from);
  for (let at = 0; at < pixels.length; at += 4) {
    pixels[at] = shades[pixels[at]!]!;
    pixels[at + 1] = shades[pixels[at + 1]!]!;
    pixels[at + 2] = shades[pixels[at + 2]!]!;
  }
}

function mix(pixels: Uint8ClampedArray, matrix: Matrix): void {
  const [a, b, c, d, e, f, g, h, i] = matrix as [
    number,
    number,
    number,
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  for (let at = 0; at < pixels.length; at += 4) {
    const [red, green, blue] = [pixels[at]!, pixels[at + 1]!, pixels[at + 2]!];
    pixels[at] = a * red + b * green + c * blue;
    pixels[at + 1] = d * red + e * green + f * blue;
    pixels[at + 2] = g * red + h * green + i * blue;
  }
}

let isKnown: boolean | undefined;

/** Whether the canvas of this phone can filter. Some only pretend to, so this looks at a pixel. */
export function canvasFilters(): boolean {
  if (isKnown !== undefined) return isKnown;
  // The other way would have to read the pixels, too.
  if (!isDrawingReadable()) return true;
  const { pen } = drawingSurface(1, 1);
  pen.filter = 'brightness(0%)';
  pen.fillStyle = '#ffffff';
  pen.fillRect(0, 0, 1, 1);
  isKnown = pen.getImageData(0, 0, 1, 1).data[0] === 0;
  return isKnown;
}
