import { seededChance } from '../../core/chance';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import { Avatar } from '../../ui/avatar';
import css from './carpet-scene.module.css';

/** Heads from behind. Each ends where it meets the shoulders. */
const HEADS = [
  'M-4 2.4V-2C-6 -3 -9 -6 -9 -13C-9 -26 9 -26 9 -13C9 -6 6 -3 4 -2V2.4',
  'M-12.1 5.2C-11.6 -.9 -10 -6.4 -10 -13C-11 -27 11 -27 10 -13C10 -6.4 11.6 -.9 12.1 5.2',
  'M-4 2.4V-1C-12 0 -15 -7 -12 -12C-15 -19 -8 -25 -3 -23C2 -28 11 -24 11 -18C16 -13 13 -1 4 -1V2.4',
];
const BODY = 'M-21 130V20Q-20 7 -9 4Q0 0 9 4Q20 7 21 20V130Z';
/** A raised arm, and the phone in its hand. */
const ARM = 'M8 12L14 -8L15.5 -28Q13 -38 20 -38T24 -28L22 -6L18 18Z';
const PHONE = 'M14 -50L24 -49L23 -32L13 -33Z';

const [WIDTH, HEIGHT] = [400, 130];
/** Half the width of the carpet, on which nobody stands. */
const CARPET = 60;

/** Three rows of people on both sides of the carpet, the farthest first. They are the same at every drawing. */
const ROWS = [13, 10, 8].map((count, row) => {
  const luck = seededChance(row + 7);
  const size = 0.72 + row * 0.3;
  return Array.from({ length: count }, (_, place) => ({
    x: ((place + 0.5) / count) * WIDTH + (luck() - 0.5) * 14,
    y: 42 + row * 28 + luck() * 8,
    size,
    arm: luck() < 0.5 ? 1 : -1,
    head: HEADS[Math.floor(luck() * HEADS.length)]!,
    /** From this mood on, the person films the player. */
    films: 0.3 + luck() * 0.7,
  })).filter(({ x }) => Math.abs(x - WIDTH / 2) >= CARPET + 21 * size);
});

/** The people beside the carpet. The better the mood, from 0 to 1, the more of them raise their phones. */
const Crowd = ({ mood }: { mood: number }) => (
  <div class={css.crowd}>
    {ROWS.map((people, row) => (
      <svg
        key={row}
        aria-hidden="true"
        viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
        preserveAspectRatio="xMidYMin slice"
      >
        {people.map(({ x, y, size, arm, head, films }) => (
          <g key={x} transform={`translate(${x} ${y}) scale(${arm * size} ${size})`}>
            {mood >= films && <path class={css.phone} d={PHONE} />}
            <path d={head + BODY + (mood >= films ? ARM : '')} />
          </g>
        ))}
      </svg>
    ))}
  </div>
);

/** The player on the red carpet, and how many of the people beside it raise their phones, from 0 to 1. */
export const CarpetScene = ({ mood }: { mood: number }) => (
  <div aria-hidden="true" class={css.scene} style={{ '--mood': mood }}>
    <div class={css.flashes}>
      <i />
      <i />
      <i />
      <i />
    </div>
    <Avatar
      name={getPlayerPlatformName()}
      picture={getPlayerPlatformAvatar()}
      size={104}
      class={css.portrait}
    />
    <Crowd mood={mood} />
  </div>
);
