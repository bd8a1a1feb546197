import type { ComponentChildren } from 'preact';
import { brightness, shade } from './colour';

/** The finishes of a record from the merch studio. */
export type Pressing =
  'Classic' | 'Color' | 'Splatter' | 'Marble' | 'Clear' | 'Metallic' | 'Glow' | 'Picture';

/** Where paint falls on a splattered record: left, top and size, as shares of the radius. */
export const FLECKS = [
  [-0.52, -0.34, 0.2],
  [0.38, -0.5, 0.15],
  [0.58, 0.22, 0.19],
  [-0.24, 0.6, 0.16],
  [-0.66, 0.28, 0.12],
  [0.12, -0.72, 0.1],
  [0.7, -0.18, 0.09],
  [-0.44, -0.66, 0.08],
  [0.26, 0.44, 0.13],
] as const;

/** Paint that was thrown from the middle: it leaves a tail, and drops fly on. */
function Splash({ fleck: [left, top, size], fill }: { fleck: (typeof FLECKS)[number]; fill: string }) {
  const far = Math.hypot(left, top);
  const [wide, neck] = [0.75 * size, far - 0.6 * size];
  return (
    <g transform={`rotate(${(Math.atan2(top, left) * 180) / Math.PI})`} fill={fill} opacity=".88">
      <path
        d={`M.2 0C${neck} 0 ${far - size} ${-wide} ${far} ${-wide}A${wide} ${wide} 0 0 1 ${far} ${wide}C${far - size} ${wide} ${neck} 0 .2 0Z`}
      />
      <path d={`M.3 ${size}L${far + size} ${1.5 * size}L${far} ${1.7 * size}Z`} />
      <circle cx={far + 1.3 * size} cy={-0.5 * size} r={0.24 * size} />
      <circle cx={far + 1.7 * size} cy={0.3 * size} r={0.16 * size} />
      <circle cx={far - 0.4 * size} cy={-1.4 * size} r={0.2 * size} />
      <circle cx={far + 0.5 * size} cy={-1.7 * size} r={0.11 * size} />
    </g>
  );
}

const Swirls = ({ stroke }: { stroke: string }) => (
  <g fill="none" stroke={stroke} stroke-linecap="round" opacity=".55">
    <path d="M-1 -.5C-.4 -.9 -.2 -.1 .3 -.4S.8 -.8 1.1 -.3" stroke-width=".22" />
    <path d="M-1 .3C-.5 0 -.3 .7 .2 .4S.8 .1 1.1 .6" stroke-width=".3" />
    <path d="M-.7 .9C-.3 .6 .1 1 .5 .8" stroke-width=".16" />
  </g>
);

/** What is pressed into the disc, within a circle of radius 1 around the middle. */
export const PRINTS: Partial<Record<Pressing, (colour: string) => ComponentChildren>> = {
  Splatter: () => (
    <>
      {FLECKS.map((fleck, place) => (
        <Splash key={place} fleck={fleck} fill={place % 2 ? '#fde68a' : '#ffffff'} />
      ))}
    </>
  ),
  Marble: (colour) => <Swirls stroke={shade(colour, brightness(colour) < 0.35 ? 110 : -90)} />,
  Glow: () => <circle r=".8" fill="none" stroke="#eaffb0" stroke-width=".3" opacity=".45" />,
};
