/*
 * Draws a CD in front of its square case as one SVG, with the colours, picture and label lines of
 * a product look. CdArt paints the case and the cover, passes its id to Disc for the disc itself,
 * and lays a faint shine over the whole. Disc fills its circle with the gradient from Blend, which
 * other drawings can also use under an id of their own. An SVG fill finds its gradient by id in
 * the whole page, so the ids are built from one useId value plus a letter.
 */
import { useId } from 'preact/hooks';
import { firstLetters } from '../../core/format';
import { state } from '../../core/state';
import { shownPicture } from '../../ui/shown-pictures';
import { LABEL_FONTS } from './cassette-art';
import { shade } from './colour';
import type { ProductLook } from './look';

/** The frame and the spine of the jewel case. */
const CASES = {
  clear: ['rgb(200 210 230 / 0.22)', 'rgb(180 195 220 / 0.4)'],
  black: ['#1a1a1a', '#0a0a0a'],
  smoke: ['#2a2a3a', '#181828'],
} as const;

/** How the two colours of a disc are blended. */
const GRADIENTS = {
  radial: { cx: 0.5, cy: 0.5, r: 0.5 },
  sweep: { x1: 0, y1: 0, x2: 1, y2: 1 },
  linear: { x1: 0, y1: 0, x2: 0, y2: 1 },
};

/** The second color of a disc for which the player has chosen none. */
export const SILVER = '#c0c0c0';

/** The two colors of a disc, to fill it with. */
export function Blend({ look, id }: { look: ProductLook; id: string }) {
  // The defaults replace undefined only. Disc repeats the two colours, so change them in both
  // places, or its test for equal colours no longer matches what is drawn here.
  const { cdColor1: first = '#e8e8e8', cdColor2: second = SILVER, cdGradDir = 'radial' } = look;
  // A missing direction is radial, but one that is set and unknown becomes linear, from top to
  // bottom.
  const direction = cdGradDir in GRADIENTS ? (cdGradDir as keyof typeof GRADIENTS) : 'linear';
  const Gradient = direction === 'radial' ? 'radialGradient' : 'linearGradient';
  // A sweep runs from corner to corner and returns to the first colour, with stops at 0, 0.5 and
  // 1. The others have stops at 0 and 1. With at least two colours, the division below is never by
  // zero.
  const colours = direction === 'sweep' ? [first, second, first] : [first, second];
  return (
    <Gradient id={id} {...GRADIENTS[direction]}>
      {colours.map((colour, place) => (
        <stop key={place} offset={place / (colours.length - 1)} stop-color={colour} />
      ))}
    </Gradient>
  );
}

/** Every fourth ring is brighter. */
const RINGS = [
  { opacity: 0.1, places: [0, 4, 8, 12, 16, 20] },
  { opacity: 0.03, places: [1, 2, 3, 5, 6, 7, 9, 10, 11, 13, 14, 15, 17, 18, 19] },
].map(({ opacity, places }) => ({ opacity, path: places.map((place) => ring(74 - 2.4 * place)).join('') }));

/**
 * RINGS calls this while the module loads, before this line is reached. That works because a
 * function declaration is hoisted; a const arrow function here would throw.
 */
function ring(radius: number): string {
  // Two half circles, because an arc that ends where it starts draws nothing. Radius 26 starts at
  // 56, goes 52 to the right and 52 back. The absolute M lets several rings be joined in one path.
  return `M${82 - radius} 82a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;
}

/** A CD in front of its jewel case, with the cover inside. */
export function CdArt({ look }: { look: ProductLook }) {
  const id = useId();
  // A missing or unknown case colour gives the clear case.
  const [frame, spine] = CASES[look.cdCaseColor as keyof typeof CASES] ?? CASES.clear;
  return (
    <svg aria-hidden="true" viewBox="0 0 120 120" class="block w-full">
      <rect x="12" y="13" width="100" height="100" rx="3" opacity=".35" />
      <rect x="10" y="10" width="100" height="100" rx="3" fill={frame} />
      <path d="M13 10H14V110H13A3 3 0 0 1 10 107V13A3 3 0 0 1 13 10Z" fill={spine} />
      {look.designImg && (
        <image
          href={shownPicture(look.designImg)}
          x="13"
          y="13"
          width="94"
          height="94"
          preserveAspectRatio="xMidYMid slice"
          opacity=".8"
        />
      )}
      <circle cx="60" cy="62" r="40.5" opacity=".4" />
      <svg aria-hidden="true" x="19" y="19" width="82" height="82" viewBox="0 0 164 164">
        <Disc look={look} id={id} />
      </svg>
      <linearGradient id={`${id}g`} x2="1" y2="1">
        <stop stop-color="#fff" stop-opacity=".08" />
        <stop offset=".5" stop-color="#fff" stop-opacity="0" />
      </linearGradient>
      <rect x="10" y="10" width="100" height="100" rx="3" fill={`url(#${id}g)`} />
    </svg>
  );
}

/**
 * Works in a box of 164 units with the middle at 82. CdArt shows it at half size, so the edge of
 * radius 81 becomes 40.5, which is the radius of the shadow behind it.
 */
function Disc({ look, id }: { look: ProductLook; id: string }) {
  const { cdColor1: first = '#e8e8e8', cdColor2: second = SILVER } = look;
  const { cdLabelBg = '#1a1a2e', cdLabelTxt = '#ffffff', cdLabelFont, cdLine1, cdLine2, name } = look;
  // Only an explicit false turns the blend off; a missing flag leaves it on.
  const isPlain = look.cdGradient === false || first === second;
  // The order is the stacking: disc, rings, reflections, label, hole. The reflections come once
  // more at the end, weaker, so that the label shines too.
  return (
    <>
      <Blend look={look} id={`${id}f`} />
      <radialGradient id={`${id}h`} cx=".35" cy=".28" r=".72">
        <stop stop-color="#ff9de2" stop-opacity=".25" />
        <stop offset=".35" stop-color="#9efcff" stop-opacity=".2" />
        <stop offset=".65" stop-color="#b79eff" stop-opacity=".18" />
        <stop offset="1" stop-color="#000" stop-opacity=".25" />
      </radialGradient>
      <radialGradient id={`${id}l`} cx=".35" cy=".3" r=".7">
        <stop stop-color={shade(cdLabelBg, 18)} />
        <stop offset="1" stop-color={shade(cdLabelBg, -10)} />
      </radialGradient>
      <circle cx="82" cy="82" r="81" fill="#050505" />
      <circle cx="82" cy="82" r="79" fill={isPlain ? first : `url(#${id}f)`} />
      {RINGS.map(({ opacity, path }) => (
        <path key={opacity} d={path} fill="none" stroke="#fff" stroke-width=".35" opacity={opacity} />
      ))}
      <circle cx="82" cy="82" r="79" fill={`url(#${id}h)`} />
      <circle cx="82" cy="82" r="26" fill={second} opacity=".7" />
      <circle cx="82" cy="82" r="25" fill={`url(#${id}l)`} />
      <g fill={cdLabelTxt} text-anchor="middle" font-family={LABEL_FONTS[cdLabelFont ?? 'sans']}>
        <text x="82" y="75" font-size="5.5" font-weight="700">
          {firstLetters(cdLine1 || state.name || 'Artist', 14)}
        </text>
        <text x="82" y="86" font-size="3.8" font-style="italic" opacity=".8">
          {firstLetters(cdLine2 || name || 'Album', 16)}
        </text>
      </g>
      <circle cx="82" cy="82" r="4.5" fill="#080808" />
      <circle cx="82" cy="82" r="3" fill="#1c1c1c" />
      <circle cx="82" cy="82" r="79" fill={`url(#${id}h)`} opacity=".4" />
    </>
  );
}
