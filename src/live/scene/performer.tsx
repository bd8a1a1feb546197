import css from './performer.module.css';

export type Pose = 'stands' | 'shouts' | 'sings' | 'dances' | 'reaches';

export interface Artist {
  pose: Pose;
  /** Changes with each move: the same one again is a movement, too. */
  beat: number | string;
  /** Somebody has come out to them. */
  hasGuest?: boolean;
}

/** Who the lights are for. They stand behind the first rows, as seen from the back of the house. */
export const Performer = ({ pose, beat, hasGuest = false }: Artist) => (
  <div aria-hidden="true" class={css.performers}>
    <Figure pose={pose} beat={beat} />
    {hasGuest && <Figure pose="shouts" beat={beat} />}
  </div>
);

const Figure = ({ pose, beat }: Artist) => (
  <svg aria-hidden="true" viewBox="0 0 80 120" data-pose={pose}>
    <ellipse cx="40" cy="118" rx="34" ry="4" class={css.pool} />
    <g key={beat} class={css.body}>
      <path class={css.limb} d="M36 64 L32 90 L30 116" />
      <path class={`${css.limb} ${css.leg}`} d="M44 64 L48 90 L51 116" />
      <path d="M29 34 Q29 26 37 26 H43 Q51 26 51 34 L47 67 H33 Z M36 18 H44 V30 H36 Z" />
      <path class={`${css.limb} ${css.arm}`} d="M32 32 L24 46 L27 61" />
      <path class={css.limb} d="M48 32 L58 44 L48 25" />
      <path class={css.voice} d="M48 26 L45 19" />
      <circle cx="40" cy="14" r="9" />
    </g>
  </svg>
);
