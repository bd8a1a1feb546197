/** The browser doesn't let the page read what it has drawn. The player can allow that. */
export class DrawingHidden extends Error {}

/** What the player hears. Trying again or with another photo doesn't help where the browser hides all drawings. */
export const adviceOn = (fault: unknown, usual: string): string =>
  fault instanceof DrawingHidden ? 'Allow this site to use canvas image data.' : usual;

const SHADES = [0, 30, 60, 90, 120, 150, 180, 210];
let isReadable = false;

/**
 * Some private browsers answer with noise instead of saying no. Others change each colour a little, which nobody sees.
 */
export function isDrawingReadable(): boolean {
  if (isReadable) return true;
  const surface = document.createElement('canvas');
  surface.width = SHADES.length;
  const pen = surface.getContext('2d')!;
  SHADES.forEach((shade, place) => {
    pen.fillStyle = `rgb(${shade}, ${shade}, ${shade})`;
    pen.fillRect(place, 0, 1, 1);
  });
  const { data } = pen.getImageData(0, 0, SHADES.length, 1);
  isReadable = SHADES.every((shade, place) => Math.abs(data[4 * place]! - shade) < 16);
  return isReadable;
}
