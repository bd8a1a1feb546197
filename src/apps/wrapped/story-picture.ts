/*
 * Draws the year and the career streams of a Wrap as an SVG of 400 by 800 and returns it as a data
 * URL, which can serve directly as the source of an image.
 */
import { formatCompact } from '../../core/format';
import type { WrapSnapshot } from './wrap';

/** The card that the player adds to their Instapic story, as a drawn picture. */
export function storyPicture({ year, totalStreams }: WrapSnapshot): string {
  // The fixed textLength stretches or squeezes each text to 330 of the 400 units, so a long figure
  // can't run over the edge.
  const line = (y: number, size: number, colour: string, text: string) =>
    `<text x='200' y='${y}' text-anchor='middle' textLength='330' lengthAdjust='spacingAndGlyphs' fill='${colour}' style='font:900 ${size}px Archivo,Arial,sans-serif'>${text}</text>`;
  // Later parts are painted over earlier ones, so the background has to come first and the texts
  // last.
  const svg = [
    "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 400 800'>",
    "<path fill='#06351f' d='M0 0h400v800H0z'/>",
    "<g fill='none' stroke='#1db954' stroke-width='14'>",
    [60, 110, 160, 210, 260].map((r) => `<circle cx='200' cy='800' r='${r}'/>`).join(''),
    '</g>',
    line(150, 74, '#fff', 'MY'),
    line(250, 90, '#fff', 'WRAPPED'),
    line(420, 150, '#1ed760', String(year)),
    line(500, 54, '#fff', `${formatCompact(totalStreams)} streams`),
    '</svg>',
  ].join('');
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
