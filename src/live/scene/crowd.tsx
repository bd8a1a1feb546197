import { seededChance } from '../../core/chance';
import css from './stage-scene.module.css';

/** Heads from behind: short hair, long hair, a bun, curls, a cap. Each ends where it meets the shoulders. */
const HEADS = [
  'M-4 2.4V-2C-6 -3 -9 -6 -9 -13C-9 -26 9 -26 9 -13C9 -6 6 -3 4 -2V2.4',
  'M-12.1 5.2C-11.6 -.9 -10 -6.4 -10 -13C-11 -27 11 -27 10 -13C10 -6.4 11.6 -.9 12.1 5.2',
  'M-4 2.4V-2C-6 -3 -9 -6 -9 -13C-9 -20 -6 -23 -3 -23C-8 -31 8 -31 3 -23C6 -23 9 -20 9 -13C9 -6 6 -3 4 -2V2.4',
  'M-4 2.4V-1C-12 0 -15 -7 -12 -12C-15 -19 -8 -25 -3 -23C2 -28 11 -24 11 -18C16 -13 13 -1 4 -1V2.4',
  'M-4 2.4V-2C-6 -3 -9 -6 -9 -13C-9 -26 8 -26 9 -15L17 -13V-11H9C9 -6 6 -3 4 -2V2.4',
];
const BODY = 'M-21 130V20Q-20 7 -9 4Q0 0 9 4Q20 7 21 20V130Z';
const ARM = 'M8 12L14 -8L15.5 -28H23L22 -6L18 18Z';
/** Raised hands: an open one, a fist, and one with a phone. */
const FIST = 'M15 -28Q13 -38 20 -38T24 -28Z';
const HANDS = ['M15 -28L14 -37L17 -41L19 -36L23 -42L25 -40L23 -29Z', FIST];

interface Person {
  x: number;
  y: number;
  size: number;
  /** The person is there from this mood on, and raises their hands from the next one on. */
  stays: number;
  cheers: number;
  arm: 1 | -1;
  head: string;
  hand: string;
  /** From 0 to 1. People with low values are the first to raise a phone instead of a hand. */
  films: number;
  /** From 0 to 1. People with low values are the first to come. */
  turn: number;
}

const [WIDTH, HEIGHT] = [400, 130];

/** Three rows of people, the farthest first. They are the same at every drawing. */
const ROWS: readonly Person[][] = [13, 10, 8].map((count, row) => {
  const luck = seededChance(row + 7);
  const order = seededChance(row + 70);
  const looks = seededChance(row + 700);
  return Array.from({ length: count }, (_, place) => ({
    x: ((place + 0.5) / count) * WIDTH + (luck() - 0.5) * 14,
    y: 42 + row * 28 + luck() * 8,
    size: 0.72 + row * 0.3,
    stays: luck() * 0.45,
    cheers: 0.4 + luck() * 0.55,
    arm: luck() < 0.5 ? 1 : -1,
    turn: order(),
    head: HEADS[Math.floor(looks() * HEADS.length)]!,
    hand: HANDS[Math.floor(looks() * HANDS.length)]!,
    films: looks(),
  }));
});

interface CrowdProps {
  mood: number;
  full: number;
  /** Only draws what can be seen. Otherwise, people who are away and hands that are down wait to come up. */
  isStill?: boolean;
  /** How many of them film with a phone, from 0 to 1. */
  filming?: number;
  /** They stand on both sides and leave the middle free. */
  hasAisle?: boolean;
}

const SHOULDERS = 21;
/** Half the width of the aisle: nobody may hide a part of the face in it. */
const AISLE = 60;
const isInAisle = ({ x, size }: Person): boolean => Math.abs(x - WIDTH / 2) - SHOULDERS * size < AISLE;

export const Crowd = ({ mood, full, isStill, filming = 0.2, hasAisle }: CrowdProps) => (
  <div aria-hidden="true" class={css.crowd}>
    {ROWS.map((people, row) => (
      <svg
        key={row}
        aria-hidden="true"
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMidYMin slice"
        data-row={row}
      >
        {people.map((person, place) => {
          if (hasAisle && isInAisle(person)) return null;
          const { x, y, size, stays, cheers, arm, turn, head, hand, films } = person;
          const hasPhone = films < filming;
          const isGone = mood <= stays || turn > full;
          const isCheering = mood >= cheers;
          if (isStill && isGone) return null;
          const at = `translate(${x} ${y}) scale(${arm * size} ${size})`;
          if (isStill && !isCheering) return <path key={place} transform={at} d={head + BODY} />;
          return (
            <g key={place} transform={at} data-gone={isGone} data-cheers={isCheering}>
              {hasPhone && <path class={`${css.arm} ${css.phone}`} d="M14 -50L24 -49L23 -32L13 -33Z" />}
              <path class={css.arm} d={ARM + (hasPhone ? FIST : hand)} />
              <path d={head + BODY} />
            </g>
          );
        })}
      </svg>
    ))}
  </div>
);
