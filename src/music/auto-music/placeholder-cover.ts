/*
 * Makes a square JPEG cover from nothing but the artist and title: a gradient, a pale circle, the
 * title and the artist. hueOf derives the colours from the text, and titleLines wraps the title
 * with widths that the pen measures.
 */
import { firstLetters } from '../../core/format';
import { titleCover } from '../../core/letter-picture';
import { isDrawingReadable } from '../../platform/hidden-drawings';
import { drawingSurface } from '../../platform/pictures';
import type { CatalogueItem } from './catalogue-item';

const SIZE = 500;
/**
 * The number of entries also limits the lines of a title, so each line that titleLines returns has
 * a top.
 */
const LINE_TOPS = [275, 320, 365] as const;

/**
 * Draws a cover for a release whose real one can't be loaded. The same release always gets the same one. Throws where
 * drawing is impossible.
 */
export function generatedCover({ artist, title }: Pick<CatalogueItem, 'artist' | 'title'>): string {
  if (!isDrawingReadable()) return titleCover(title);
  const { pen, write } = drawingSurface(SIZE, SIZE);
  const hue = hueOf(artist + title);
  const light = pen.createLinearGradient(0, 0, SIZE, SIZE);
  light.addColorStop(0, `hsl(${hue}, 68%, 36%)`);
  light.addColorStop(1, `hsl(${(hue + 95) % 360}, 64%, 19%)`);
  pen.fillStyle = light;
  pen.fillRect(0, 0, SIZE, SIZE);
  pen.fillStyle = 'rgba(255, 255, 255, 0.18)';
  pen.beginPath();
  pen.arc(440, 60, 230, 0, 2 * Math.PI);
  pen.fill();

  pen.fillStyle = 'white';
  pen.textBaseline = 'top';
  // Must be set before titleLines runs, because measureText uses the current font.
  pen.font = 'bold 34px sans-serif';
  titleLines(title || 'Untitled', (line) => pen.measureText(line).width).forEach((line, at) => {
    pen.fillText(line, 36, LINE_TOPS[at]!);
  });
  pen.font = '22px sans-serif';
  pen.fillText(firstLetters(artist || 'Auto Music', 34), 36, 440);
  return write('image/jpeg', 0.88);
}

/**
 * The shift keeps the seed an unsigned 32-bit number. For "A" it is 7 × 31 + 65 = 282, which is
 * also the hue.
 */
export function hueOf(name: string): number {
  let seed = 7;
  for (const letter of name) seed = (Math.imul(seed, 31) + letter.charCodeAt(0)) >>> 0;
  return seed % 360;
}

/** Breaks a title into up to three lines. */
export function titleLines(title: string, widthOf: (line: string) => number): string[] {
  // A word wider than 420 still gets a line of its own, unbroken. Words after the third line are
  // dropped.
  const lines = [''];
  for (const word of title.split(/\s+/).filter(Boolean)) {
    const line = lines.at(-1)!;
    const longer = line ? `${line} ${word}` : word;
    if (line && widthOf(longer) > 420) lines.push(word);
    else lines[lines.length - 1] = longer;
  }
  return lines.slice(0, LINE_TOPS.length);
}
