import type { ComponentChild, ComponentChildren, VNode } from 'preact';
import { titleOnCover } from '../../core/letter-picture';
import { remembered } from '../../core/remembered';
import { LETTERS } from './letters.data';

/** Pairs of a background and a text colour. */
const COLOURS: readonly (readonly [ground: string, ink: string])[] = [
  ['ff4a2b', 'fff0df'],
  ['1238ff', 'ffc9dc'],
  ['ffd93b', '17151c'],
  ['0c5a3c', 'f7bfd8'],
  ['f3ecdd', 'de2a1d'],
  ['17161b', 'd6ff3d'],
  ['5a20cc', 'ffb287'],
  ['ffb2c8', '98102a'],
  ['b5dcff', '0d2a78'],
  ['6b1226', 'f5ca5e'],
  ['00977f', 'fff3d4'],
  ['e3cfae', '1f3a2a'],
];

const SIDE = 100;
const MARGIN = 8;
const ROOM = SIDE - 2 * MARGIN;
/** The height of capitals, as a share of an em. */
const CAPITALS = 0.686;
const EM = 500;
const LEADING = 3.6;

/**
 * The cover of a release without a chosen one: its title in large letters. The colours depend only on the title. It is
 * drawn when shown, and never stored.
 */
export const titleSleeve = remembered((title: string): string => {
  const svg = `<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 100 100' width='600' height='600'>${written(drawn(title))}</svg>`;
  return `data:image/svg+xml,${svg.replace(/[%#<>]/g, encodeURIComponent)}`;
});

/** The same cover for a title that is still being typed: a new picture for every letter would be slow. */
export const TitleSleeve = ({ title, class: classes }: { title: string; class: string }) => (
  <svg viewBox="0 0 100 100" aria-hidden="true" class={classes}>
    {drawn(title)}
  </svg>
);

function drawn(title: string): ComponentChildren {
  const words = printed(title);
  const chance = hash(words.join(' '));
  const [ground, ink] = COLOURS[chance % COLOURS.length]!;
  const lines = broken(words);
  const { drawing, height } = lines.every(isKnown) ? outlined(lines) : typed(lines);
  const free = SIDE - 2 * MARGIN - height;
  const isAbove = Math.floor(chance / 12) % 3 !== 0;
  const ornament = free > 20 && ornamentOf(Math.floor(chance / 36), free - 5);
  const [textAt, ornamentAt] = isAbove ? [MARGIN + free, MARGIN] : [MARGIN, MARGIN + height + 5];
  return [
    <path key="ground" fill={`#${ground}`} d="M0 0h100v100H0z" />,
    <g key="print" fill={`#${ink}`}>
      <g transform={`translate(${MARGIN} ${short(textAt)})`}>{drawing}</g>
      <g transform={`translate(${MARGIN} ${short(ornamentAt)})`}>{ornament}</g>
    </g>,
  ];
}

/** The drawing as the text of a file. */
function written(part: ComponentChildren): string {
  if (Array.isArray(part)) return part.map(written).join('');
  if (typeof part === 'string') return escaped(part);
  if (!part) return '';
  const { type, props } = part as VNode<{ children?: ComponentChildren }>;
  const { children, ...attributes } = props;
  const named = Object.entries(attributes).map(([name, value]) => ` ${name}='${value}'`);
  const inside = written(children);
  return `<${type}${named.join('')}${inside ? `>${inside}</${type}>` : '/>'}`;
}

/** The background colour of such a cover. */
export const groundOf = (sleeve: string): string => `#${/fill='%23(\w+)/.exec(sleeve)?.[1]}`;

/** The colour to continue a computed cover with, beyond its edges. Undefined for covers that somebody chose. */
export function sleeveColour(cover: unknown): string | undefined {
  const title = titleOnCover(cover);
  return title === undefined ? undefined : groundOf(titleSleeve(title));
}

/** The words on the cover. Anything in brackets, such as guests and editions, is left out. */
function printed(title: string): string[] {
  const front = title.replace(/[([][^)\]]*[)\]]?/g, ' ').trim() || title.trim() || '♪';
  return front.toUpperCase().normalize('NFC').split(/\s+/).slice(0, 12);
}

const isKnown = (line: string): boolean => [...line].every((letter) => letter === ' ' || letter in LETTERS);

const widthOf = (line: string): number =>
  [...line].reduce((sum, letter) => sum + (LETTERS[letter]?.[0] ?? (letter === ' ' ? 130 : 420)), 0);

/** Breaks the title into lines so that they fill the cover as well as possible. */
function broken(words: readonly string[]): string[] {
  let best: { lines: string[]; filled: number } = { lines: [words.join(' ')], filled: 0 };
  for (let count = 1; count <= Math.min(words.length, 7); count++) {
    const lines = inLines(words, count);
    const heights = lines.map((line) => (CAPITALS * ROOM * EM) / widthOf(line));
    const height = heights.reduce((sum, each) => sum + each + LEADING, -LEADING);
    const shrunk = Math.min(1, ROOM / height);
    const filled = Math.min(...heights) * shrunk * shrunk;
    if (filled > best.filled) best = { lines, filled };
  }
  return best.lines;
}

/** Divides the words into this many lines, so that the longest one is as short as possible. */
function inLines(words: readonly string[], count: number): string[] {
  if (count === 1) return [words.join(' ')];
  let best: string[] = [];
  let longest = Number.POSITIVE_INFINITY;
  for (let end = 1; end <= words.length - count + 1; end++) {
    const lines = [words.slice(0, end).join(' '), ...inLines(words.slice(end), count - 1)];
    const length = Math.max(...lines.map(widthOf));
    if (length < longest) [best, longest] = [lines, length];
  }
  return best;
}

interface Block {
  drawing: ComponentChildren;
  height: number;
}

function outlined(lines: readonly string[]): Block {
  let height = -LEADING;
  const rows = lines.map((line, row) => {
    const scale = Math.min(0.19, ROOM / widthOf(line));
    // Stretches the letters of a long word, which would be too thin to read on a small picture.
    const tall = Math.min(2.1, Math.max(1, 17 / (CAPITALS * EM * scale)));
    height += LEADING + CAPITALS * EM * scale * tall;
    let at = 0;
    const letters = [...line].map((letter) => {
      const [width, outline] = LETTERS[letter] ?? [130, ''];
      const left = at;
      at += width;
      // Only the beginnings of the curves have absolute places.
      return outline.replace(/M(-?\d+)/g, (_, x) => `M${Number(x) + left}`);
    });
    const place = `translate(0 ${short(height)}) scale(${scale.toFixed(4)} ${(scale * tall).toFixed(4)})`;
    return <path key={row} transform={place} d={letters.join('')} />;
  });
  if (height <= ROOM) return { drawing: rows, height };
  return { drawing: <g transform={`scale(${(ROOM / height).toFixed(3)})`}>{rows}</g>, height: ROOM };
}

/** For titles in other scripts, which use the phone's own font. */
function typed(lines: readonly string[]): Block {
  const size = Math.min(40, ROOM / lines.length, ...lines.map((line) => ROOM / [...line].length));
  const rows = lines.map((line, row) => (
    <text key={row} y={short(size * (row + 0.86))} font-size={short(size)}>
      {line}
    </text>
  ));
  return {
    drawing: (
      <g font-family="sans-serif" font-weight="800">
        {rows}
      </g>
    ),
    height: size * lines.length,
  };
}

const escaped = (text: string): string => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Fills the space below the title with a simple shape. */
function ornamentOf(chance: number, height: number): ComponentChild {
  const half = height / 2;
  const disc = (at: number) => <circle cx={short(at)} cy={short(half)} r={short(half)} />;
  const ornaments = [
    () => disc(half),
    () => disc(84 - half),
    () => {
      const radius = Math.min(42, height);
      const [left, wide] = [short(42 - radius), short(2 * radius)];
      return <path d={`M${left} ${short(height)}a${short(radius)} ${short(radius)} 0 0 1 ${wide} 0z`} />;
    },
    () => {
      const bars = [0, 1, 2, 3, 4].map((line) => {
        const thick = short((height / 5) * (0.16 + line * 0.15));
        return `M0 ${short((height * line) / 5)}h84v${thick}H0z`;
      });
      return <path d={bars.join('')} />;
    },
    () => <path d={`M0 0h${short(height)}L84 ${short(height)}H${short(84 - height)}z`} />,
    () => {
      const [top, radius] = [short(height * 0.12), short(height * 0.38)];
      const hole = `M42 ${top}a${radius} ${radius} 0 1 0 .1 0z`;
      return <path fill-rule="evenodd" d={`M0 0h84v${short(height)}H0z${hole}`} />;
    },
    () => null,
  ];
  return ornaments[chance % ornaments.length]!();
}

const short = (value: number): string => String(Number(value.toFixed(2)));

function hash(text: string): number {
  let hash = 7;
  for (let index = 0; index < text.length; index++)
    hash = (Math.imul(hash, 31) + text.charCodeAt(index)) >>> 0;
  return (hash ^ (hash >>> 13)) >>> 0;
}
