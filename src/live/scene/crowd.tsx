import { seededChance } from '../../core/chance';
import css from './stage-scene.module.css';

interface Person {
  x: number;
  y: number;
  size: number;
  /** From this mood on they are there, and from that one their hands are up. */
  stays: number;
  cheers: number;
  arm: 1 | -1;
  /** From 0 to 1: the lowest have come early, and are there in an empty house. */
  turn: number;
}

const [WIDTH, HEIGHT] = [400, 130];

/** Three rows, the farthest first: the same people whenever they are drawn. */
const ROWS: readonly Person[][] = [13, 10, 8].map((count, row) => {
  const luck = seededChance(row + 7);
  const order = seededChance(row + 70);
  return Array.from({ length: count }, (_, place) => ({
    x: ((place + 0.5) / count) * WIDTH + (luck() - 0.5) * 14,
    y: 42 + row * 28 + luck() * 8,
    size: 0.72 + row * 0.3,
    stays: luck() * 0.45,
    cheers: 0.4 + luck() * 0.55,
    arm: luck() < 0.5 ? 1 : -1,
    turn: order(),
  }));
});

export const Crowd = ({ mood, full }: { mood: number; full: number }) => (
  <div aria-hidden="true" class={css.crowd}>
    {ROWS.map((people, row) => (
      <svg
        key={row}
        aria-hidden="true"
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMidYMax slice"
        data-row={row}
      >
        {people.map(({ x, y, size, stays, cheers, arm, turn }, place) => (
          <g key={place} transform={`translate(${x} ${y}) scale(${arm * size} ${size})`}>
            <g data-gone={mood <= stays || turn > full} data-cheers={mood >= cheers}>
              <path class={css.arm} d="M13 6 L20 -32" />
              <circle r="9.5" cy="-12" />
              <path d="M-19 130 V16 Q-19 -1 0 -1 Q19 -1 19 16 V130 Z" />
            </g>
          </g>
        ))}
      </svg>
    ))}
  </div>
);
