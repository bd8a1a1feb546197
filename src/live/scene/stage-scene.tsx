import type { ComponentChildren } from 'preact';
import { Crowd } from './crowd';
import { type Artist, Performer } from './performer';
import css from './stage-scene.module.css';

interface StageSceneProps {
  /** How much the crowd is with the player, from 0 to 1. At 0 it leaves. */
  mood: number;
  /** The share of the house that is there, from 0 to 1. Without it everybody came. */
  full?: number;
  /** Of the lights. */
  colour: string;
  /** Nobody plays: the lights of the house are on. */
  isOver?: boolean;
  /** Thrown on the wall behind the stage. */
  picture?: string | null;
  /** Who stands up there. */
  artist?: Artist;
  /** Over the stage. */
  children?: ComponentChildren;
}

/** A stage seen from the crowd. Lights, hands and the people themselves say how the evening goes. */
export function StageScene({ mood, full = 1, colour, isOver, picture, artist, children }: StageSceneProps) {
  return (
    <div class={css.scene} data-over={isOver} style={{ '--light': colour, '--mood': mood }}>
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
      <Crowd mood={mood} full={full} />
    </div>
  );
}
