/*
 * Draws an audience in rows, coloured by group. The places are worked out once when the module
 * loads; a render takes as many as it needs from the front and divides them among the groups by
 * share. Rows are then painted from back to front, so that nearer people cover those behind them.
 */
import { seededChance } from '../../../core/chance';
import css from './fans.module.css';

/** A group of fans in the picture. Each figure stands for many fans, or for one if there are few. */
export interface CrowdPart {
  /**
   * A fraction of the people shown, such as 0.25.
   */
  share: number;
  colour: string;
  /** The fans raise their arms. */
  cheers?: boolean;
}

const WIDTH = 358;
const HEIGHT = 208;
const ROWS = 10;

interface Person {
  x: number;
  y: number;
  /** The height in pixels. */
  size: number;
  row: number;
  /** The outline of head and shoulders. */
  shape: string;
}

/** All places in the hall, from the front row to the back. */
const PLACES: readonly Person[] = Array.from({ length: ROWS }, (_, row) => row).flatMap((row) => {
  // The seed depends on the row alone, so people keep their places between renders and visits.
  // More or fewer rolls would shift everyone after them in the row.
  const roll = seededChance(row + 5);
  const far = row / (ROWS - 1);
  // From 50 in the front row down to 11 at the back.
  const size = 11 + 39 * (1 - far) ** 1.5;
  // The front row is at 216, just below the picture's edge of 208, and the back row at 94.
  const y = HEIGHT + 8 - 122 * far ** 0.72;
  // Smaller people stand closer: 10 in the front row, 44 at the back.
  const count = Math.round(WIDTH / (0.74 * size));
  const step = WIDTH / count;
  return Array.from({ length: count }, (_, place) => {
    const body = {
      x: (place + 0.5 + (roll() - 0.5) * 0.34) * step,
      y: y + (roll() - 0.5) * 0.16 * size,
      size: size * (0.92 + 0.16 * roll()),
    };
    return { ...body, row, shape: shapeOf(body) };
  });
});

/**
 * The most people that can be drawn; a higher number is cut to this.
 */
export const CROWD_SIZE = PLACES.length;

interface CrowdProps {
  people: number;
  /** From the front row to the back. */
  parts: readonly CrowdPart[];
  label: string;
}

/** The audience as seen from the stage. The most loyal fans are in front. */
export function Crowd({ people, parts, label }: CrowdProps) {
  const seen = PLACES.slice(0, people);
  // Where each group starts. With 50 people and shares of 0.1, 0.3 and 0.6, that is 0, 5 and 20.
  const places = parts.map((_, index) =>
    Math.round(seen.length * parts.slice(0, index).reduce((sum, { share }) => sum + share, 0)),
  );
  const groups = parts.map((part, index) => ({
    ...part,
    persons: seen.slice(places[index], places[index + 1] ?? seen.length),
  }));
  return (
    <svg viewBox={`0 0 ${WIDTH} ${HEIGHT}`} class={css.crowd} role="img" aria-label={label}>
      <linearGradient id="crowd-shade" x2="0" y2="1">
        <stop offset="0.25" stop-opacity="0" />
        <stop offset="0.8" stop-opacity="0.62" />
      </linearGradient>
      {Array.from({ length: ROWS }, (_, place) => ROWS - 1 - place).map((row) =>
        groups.map(({ colour, cheers, persons }) => {
          const here = persons.filter((person) => person.row === row);
          // Neighbours go into two different paths, so that they can be styled apart.
          const [people, others] = [0, 1].map((side) => drawn(here.filter((_, place) => place % 2 === side)));
          return (
            here.length > 0 && (
              <g key={colour} style={{ '--far': row / ROWS, '--tier': colour, '--size': here[0]!.size }}>
                {cheers && <path class={css.arms} d={here.map(armsOf).join('')} />}
                <path class={css.people} d={people} />
                <path class={css.others} d={others} />
                <path fill="url(#crowd-shade)" d={`${people}${others}`} />
              </g>
            )
          );
        }),
      )}
    </svg>
  );
}

const drawn = (persons: readonly Person[]): string => persons.map(({ shape }) => shape).join('');

/**
 * This and shapeOf must stay function declarations: the places above call them while the module is
 * still loading, before a const down here would have its value.
 */
function at(x: number, y: number): string {
  return `${x.toFixed(1)} ${y.toFixed(1)}`;
}

/**
 * Two arcs make the head, and a closed curve makes the shoulders and body. At size 50 the head has
 * a radius of 7.75.
 */
function shapeOf({ x, y, size }: Omit<Person, 'row' | 'shape'>): string {
  const head = 0.155 * size;
  const top = y - 0.75 * size;
  const [wide, neck] = [0.32 * size, y - 0.61 * size];
  const arc = `a${head.toFixed(1)} ${head.toFixed(1)} 0 1 0`;
  return [
    `M${at(x - head, top)}${arc} ${(2 * head).toFixed(1)} 0${arc} ${(-2 * head).toFixed(1)} 0`,
    `M${at(x - wide, y + 0.4 * size)}L${at(x - wide, y - 0.3 * size)}Q${at(x - wide, neck)} ${at(x, neck)}`,
    `Q${at(x + wide, neck)} ${at(x + wide, y - 0.3 * size)}L${at(x + wide, y + 0.4 * size)}Z`,
  ].join('');
}

/**
 * Both arms end 1.02 sizes above the person's y, higher than the top of the head at about 0.9.
 */
const armsOf = ({ x, y, size }: Person): string =>
  [-1, 1]
    .map(
      (side) =>
        `M${at(x + side * 0.29 * size, y - 0.3 * size)}L${at(x + side * 0.36 * size, y - 1.02 * size)}`,
    )
    .join('');
