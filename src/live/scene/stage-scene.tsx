import type { ComponentChildren } from 'preact';
import { Crowd } from './crowd';
import { type Artist, Performer } from './performer';
import css from './stage-scene.module.css';

interface StageSceneProps {
  /** How enthusiastic the audience is, from 0 to 1. At 0 it leaves. */
  mood: number;
  /** How full the venue is, from 0 to 1. By default, it is full. */
  full?: number;
  /** The colour of the lights. */
  colour: string;
  /** A picture of the venue, in which nobody comes, leaves or begins to cheer. It opens faster. */
  isStill?: boolean;
  /** The scene is at most 300 pixels high and shows no performers. It opens faster. */
  isLow?: boolean;
  /** The show is over, and the lights of the venue are on. */
  isOver?: boolean;
  /** A picture on the wall behind the stage. */
  picture?: string | null;
  /** The performers on stage. */
  artist?: Artist;
  /** Shown on top of the stage. */
  children?: ComponentChildren;
}

/** A stage seen from the audience. Lights, hands and the number of people show how well it goes. */
export function StageScene(props: StageSceneProps) {
  const { mood, full = 1, colour, isStill, isLow, isOver, picture, artist, children } = props;
  return (
    <div class={css.scene} data-low={isLow} data-over={isOver} style={{ '--light': colour, '--mood': mood }}>
      {picture && <img src={picture} alt="" aria-hidden="true" class={`picture-glow ${css.wall}`} />}
      <div aria-hidden="true" class={css.beams}>
        {[-34, -13, 13, 34].map((angle, place) => (
          <i key={angle} style={{ '--angle': `${angle}deg`, '--place': place }} />
        ))}
      </div>
      <div aria-hidden="true" class={css.boards} />
      <div class={css.act} data-artist={artist !== undefined}>
        {children}
      </div>
      {artist && <Performer {...artist} />}
      <Crowd mood={mood} full={full} isStill={isStill} />
    </div>
  );
}
