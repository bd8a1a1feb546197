/*
 * Draws the artist and an optional guest as jointed SVG figures. `Performer` picks the looks,
 * `Figure` adds the shadow, the outline and the hop, and `Body` nests `Joint`s whose angles come
 * from `jointsIn`. A new `pose` changes the angles, while a new `beat` triggers the hop.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { isMotionless } from '../../platform/page-life';
import { type Look, lookOf, ownLook } from './looks';
import css from './performer.module.css';
import { jointsIn, type Pose } from './poses';

export interface Artist {
  /**
   * Applies to the main artist only; a guest is drawn with `shouts`.
   */
  pose: Pose;
  /** Changes with every move, so that repeating one is animated, too. */
  beat: number | string;
  /** The name of a guest on stage. */
  guest?: string;
}

/** The performers, seen from the back of the venue over the heads of the audience. */
export const Performer = ({ pose, beat, guest }: Artist) => (
  <div aria-hidden="true" class={css.performers}>
    <Figure pose={pose} beat={beat} look={ownLook()} />
    {guest && <Figure pose="shouts" beat={beat} look={lookOf(guest)} />}
  </div>
);

/** Drawn twice: first the bright outline, then the dark body in front of it. */
function Figure({ pose, beat, look }: { pose: Pose; beat: Artist['beat']; look: Look }) {
  const figure = useRef<SVGGElement>(null);
  // Runs after the first drawing and whenever `beat` changes. A new pose with the same `beat`
  // turns the joints without a hop. Artist and guest get the same `beat`, so they hop together.
  useEffect(() => {
    if (!isMotionless()) figure.current?.animate({ translate: ['0', '0 -12px', '0'] }, HOP);
  }, [beat]);
  // The shadow and the microphone stand are outside the animated group, so they stay on the floor
  // while both copies of the body hop as one.
  return (
    <svg aria-hidden="true" viewBox="0 0 160 240" style={{ '--cloth': look.colour }}>
      <ellipse cx="74" cy="235" rx="54" ry="4.5" class={css.shadow} />
      <g ref={figure}>
        <g class={css.rim}>
          <Body pose={pose} look={look} />
        </g>
        <Body pose={pose} look={look} />
      </g>
      {look.hasGuitar && <MicrophoneStand />}
    </svg>
  );
}

const HOP = { duration: 380, easing: 'ease-out' };

interface JointProps {
  /**
   * Where the joint sits, in the coordinates of the enclosing joint.
   */
  at: [x: number, y: number];
  turned: number;
  children: ComponentChildren;
}

/**
 * CSS applies `translate` before `rotate`, so a part is first moved to its joint and then turned.
 * Children inherit both, so angles add up: in `stands`, shin 3, thigh -4 and hips -5 tilt the hips
 * by -6 degrees, and the chest's 9 brings it to 3.
 */
const Joint = ({ at: [x, y], turned, children }: JointProps) => (
  <g class={css.joint} style={{ translate: `${x}px ${y}px`, rotate: `${turned}deg` }}>
    {children}
  </g>
);

const BOOT = 'M-5 -10H5L6 0C10 2 15 3 16 8H-7Z';
/**
 * Shin and thigh are drawn downwards from their upper joint at 0. The free leg uses them like
 * that. The standing leg is built upwards from the foot, so there they are shifted by -52 and -54,
 * the same lengths as the steps to the next joints.
 */
const SHIN = 'M-7 0A7 7 0 0 1 7 0L5.5 50H-5.5Z';
const THIGH = 'M-9 -6H9L7.5 54A7 7 0 0 1 -7.5 54Z';

/**
 * Every part of the body is attached to the one before it, starting with the standing foot. So the figure never slides.
 */
function Body({ pose, look: { hair, cut, hasGuitar = false } }: { pose: Pose; look: Look }) {
  const turned = jointsIn(pose, hasGuitar);
  // Later elements cover earlier ones, so the order matters: hair behind, shirt, clothes, face,
  // front hair, guitar, arms. That is why the head joint appears twice, and both must keep the
  // same position and angle. With a guitar, the hand holds no microphone, because the stand has
  // one.
  return (
    <>
      <path class={css.boot} d={BOOT} transform="translate(88 226)" />
      <Joint at={[88, 226]} turned={turned('shin')}>
        <path class={css.trousers} d={SHIN} transform="translate(0 -52)" />
        <Joint at={[0, -52]} turned={turned('thigh')}>
          <path class={css.trousers} d={THIGH} transform="translate(0 -54)" />
          <Joint at={[0, -54]} turned={turned('hips')}>
            <Joint at={[-18, 0]} turned={turned('freeThigh')}>
              <Joint at={[0, 54]} turned={turned('freeShin')}>
                <Joint at={[0, 52]} turned={turned('foot')}>
                  <path class={css.boot} d={BOOT} transform="scale(-1 1)" />
                </Joint>
                <path class={css.trousers} d={SHIN} />
              </Joint>
              <path class={css.trousers} d={THIGH} />
            </Joint>
            <path class={css.trousers} d="M-27 4L-23 -14H5L9 4Q-9 14 -27 4Z" />
            <Joint at={[-9, -2]} turned={turned('chest')}>
              <Joint at={[0, -65]} turned={turned('head')}>
                <path class={css.hair} d={hair.behind} />
              </Joint>
              <path class={css.shirt} d="M-14 -62H14V-4H-14Z" />
              <path class={css.cloth} d={cut} />
              <Joint at={[0, -65]} turned={turned('head')}>
                <path
                  class={css.skin}
                  d="M-5.5 -14V1Q0 8 5.5 1V-14ZM-10 -28C-10 -16 -6 -8 0 -8S10 -16 10 -28C10 -38 5 -41 0 -41S-10 -38 -10 -28Z"
                />
                <path class={css.hair} d={hair.front} />
              </Joint>
              {hasGuitar && <Guitar />}
              <Joint at={[-20, -56]} turned={turned('arm')}>
                <Joint at={[0, 31]} turned={turned('forearm')}>
                  <path class={css.skin} d="M-3.5 21H3.5L5 30L3 38L0 39L-3 37L-4 31L-8 30L-7 27Z" />
                  <path class={css.sleeve} d="M-5.5 0A5.5 5.5 0 0 1 5.5 0L4.5 25H-4.5Z" />
                </Joint>
                <Sleeve length={31} />
              </Joint>
              <Joint at={[20, -56]} turned={turned('micArm')}>
                <Joint at={[0, 24]} turned={turned('micForearm')}>
                  {!hasGuitar && (
                    <Joint at={[0, 35]} turned={turned('mic')}>
                      <path class={css.mic} d="M-1.8 10L-2.5 -8H2.5L1.8 10Z" />
                      <circle class={css.micHead} r="4" cy="-10" />
                    </Joint>
                  )}
                  <circle class={css.skin} r="5" cy="34" />
                  <path class={css.sleeve} d="M-5.5 0A5.5 5.5 0 0 1 5.5 0L4.5 30H-4.5Z" />
                </Joint>
                <Sleeve length={24} />
              </Joint>
            </Joint>
          </Joint>
        </Joint>
      </Joint>
    </>
  );
}

/** The upper arm. It has no outline where it meets the body. */
const Sleeve = ({ length }: { length: number }) => (
  <>
    <path class={css.sleeve} d={`M-7 0A7 7 0 0 1 7 0L5.5 ${length}A5.5 5.5 0 0 1 -5.5 ${length}Z`} />
    <path class={css.cloth} d={`M-7.5 0a7.5 7.5 0 0 1 15 0zM-6 ${length}a6 6 0 0 1 12 0a6 6 0 0 1 -12 0z`} />
  </>
);

/**
 * Uses the coordinates of the whole picture, not of a joint, so no pose moves it.
 */
const MicrophoneStand = () => (
  <>
    <path class={css.stand} d="M108 236V72L95 51M94 236H122" />
    <circle class={css.micHead} r="4" cx="93.5" cy="48" />
  </>
);

/**
 * Placed in the chest's coordinates, so it leans with the body. The arms are drawn after it and
 * lie on top.
 */
const Guitar = () => (
  <g transform="translate(-6 -12) rotate(-20)">
    <path class={css.strap} d="M8 -10L30 -40" />
    <path
      class={css.guitar}
      d="M-26 0C-28 -15 -14 -19 -6 -14C0 -11 4 -16 13 -14C20 -10 20 10 13 14C4 16 0 11 -6 14C-14 19 -28 15 -26 0Z"
    />
    <path class={css.neck} d="M-14 -2H62L64 -4L78 -5V3L64 4L62 2H-14Z" />
  </g>
);
