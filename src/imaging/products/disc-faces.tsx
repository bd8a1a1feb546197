/*
 * Turns the name of a record edition into a face and holds the drawings that belong to each face.
 * A caller gets the face from faceOf, then looks it up in PRINTS for what lies in the disc and in
 * MARKS for what lies on its grooves. Both tables are partial: Classic, Picture, Clear and
 * Metallic are in neither, so a lookup can give undefined. The drawings use a circle of radius 1
 * around 0, and the caller scales them to the size of the disc.
 */
import type { ComponentChildren } from 'preact';
import { brightness, shade } from './colour';

/** How a record looks. The names are those of the merch studio and of the pressing plant. */
export type Face =
  | 'Classic'
  | 'Picture'
  | 'Splatter'
  | 'Marble'
  | 'Clear'
  | 'Metallic'
  | 'Glow'
  | 'Signed'
  | 'Numbered'
  | 'Smoke'
  | 'Galaxy'
  | 'Eco'
  | 'Neon'
  | 'Pearl'
  | 'Dual'
  | 'Core'
  | 'Etched'
  | 'Heavy';

/**
 * The keys must be in lower case, because faceOf lowers the name before it looks here. Several
 * names may share a face, as gold and silver do.
 */
const FACES: Partial<Record<string, Face>> = {
  'picture disc': 'Picture',
  'splatter vinyl': 'Splatter',
  'marbled vinyl': 'Marble',
  'transparent vinyl': 'Clear',
  'clear crystal': 'Clear',
  'metallic vinyl': 'Metallic',
  gold: 'Metallic',
  silver: 'Metallic',
  'glow in the dark': 'Glow',
  'signed edition': 'Signed',
  'limited numbered': 'Numbered',
  'smoke swirl': 'Smoke',
  galaxy: 'Galaxy',
  'eco mix': 'Eco',
  neon: 'Neon',
  pearl: 'Pearl',
  'dual tone': 'Dual',
  'color-in-color': 'Core',
  'etched side': 'Etched',
  'heavyweight 180g': 'Heavy',
};

/**
 * A missing or unknown name gives Classic, so callers always get a face.
 */
export const faceOf = (editionType: string | null | undefined): Face =>
  FACES[(editionType ?? '').toLowerCase()] ?? 'Classic';

/** Left, top and size, as shares of the radius. */
const FLECKS = [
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

/** The same spots, smaller and all over the disc. */
const CRUMBS = Array.from({ length: 46 }, (_, place) => {
  // A fixed turn for each spot instead of chance, so the pattern is the same at every drawing.
  const angle = place * 2.399963;
  // The distance grows from 0.36 at the first spot to 0.78 at place 23 and 0.95 at the last. The
  // square root makes the steps smaller towards the edge, where there is more room around the
  // circle.
  const far = 0.36 + 0.6 * Math.sqrt(place / 46);
  // The sizes repeat in fours, from 0.018 to 0.054. Even the spot that reaches farthest, place 43,
  // ends at 0.994, just inside the disc.
  return [far * Math.cos(angle), far * Math.sin(angle), 0.018 + (place % 4) * 0.012] as const;
});

/**
 * Goes through the fills in turn, so there must be at least one. Every third spot, beginning with
 * the first, is more opaque.
 */
const Spots = ({
  of: spots,
  fills,
}: {
  of: readonly (readonly [number, number, number])[];
  fills: readonly string[];
}) => (
  <>
    {spots.map(([left, top, size], place) => (
      <circle
        key={place}
        cx={left}
        cy={top}
        r={size}
        fill={fills[place % fills.length]}
        opacity={place % 3 ? 0.62 : 0.85}
      />
    ))}
  </>
);

/** Paint that was thrown from the middle: it leaves a tail, and drops fly on. */
function Splash({ fleck: [left, top, size], fill }: { fleck: (typeof FLECKS)[number]; fill: string }) {
  // The splash is drawn along the x axis at this distance and then turned to the angle of the
  // fleck. The fleck at -0.52, -0.34 lies 0.62 from the middle and is turned by about -147
  // degrees.
  const far = Math.hypot(left, top);
  const [wide, neck] = [0.75 * size, far - 0.6 * size];
  // The tail starts as a point at 0.2, widens up to the fleck and closes with a half circle. The
  // drops are placed in multiples of size, so they shrink with the fleck.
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

/**
 * The curves run past radius 1 so that no line end shows on the disc. They need a clip to the
 * circle, as do the straight-edged shapes of Pearl and Dual.
 */
const Swirls = ({ stroke, opacity }: { stroke: string; opacity: number }) => (
  <g fill="none" stroke={stroke} stroke-linecap="round" opacity={opacity}>
    <path d="M-1 -.5C-.4 -.9 -.2 -.1 .3 -.4S.8 -.8 1.1 -.3" stroke-width=".22" />
    <path d="M-1 .3C-.5 0 -.3 .7 .2 .4S.8 .1 1.1 .6" stroke-width=".3" />
    <path d="M-.7 .9C-.3 .6 .1 1 .5 .8" stroke-width=".16" />
  </g>
);

/** What is pressed into the disc, within a circle of radius 1 around the middle. */
export const PRINTS: Partial<Record<Face, (colour: string) => ComponentChildren>> = {
  Splatter: () => (
    <>
      {FLECKS.map((fleck, place) => (
        <Splash key={place} fleck={fleck} fill={place % 2 ? '#fde68a' : '#ffffff'} />
      ))}
    </>
  ),
  // The veins are moved away from the disc's own brightness so that they stand out: #111111 gets
  // veins of #7f7f7f, while a light disc gets darker ones.
  Marble: (colour) => <Swirls stroke={shade(colour, brightness(colour) < 0.35 ? 110 : -90)} opacity={0.55} />,
  // The same curves twice, the second time turned, so that the two sets cross.
  Smoke: (colour) => (
    <>
      <Swirls stroke="#0b0b10" opacity={0.5} />
      <g transform="rotate(130)">
        <Swirls stroke={shade(colour, 90)} opacity={0.28} />
      </g>
    </>
  ),
  // The line is 0.3 wide around radius 0.8, so the glow covers 0.65 to 0.95.
  Glow: () => <circle r=".8" fill="none" stroke="#eaffb0" stroke-width=".3" opacity=".45" />,
  Galaxy: (colour) => (
    <>
      <circle cx="-.3" cy="-.35" r=".62" fill="#a855f7" opacity=".5" />
      <circle cx=".42" cy=".34" r=".55" fill="#0ea5e9" opacity=".42" />
      <circle cx=".2" cy="-.5" r=".4" fill={shade(colour, -40)} opacity=".5" />
      <Spots of={CRUMBS} fills={['#ffffff', '#bae6fd', '#f5d0fe']} />
    </>
  ),
  // Two fills follow the colour of the disc and two are fixed, so crumbs remain visible on light
  // and dark discs.
  Eco: (colour) => (
    <Spots of={CRUMBS} fills={[shade(colour, 70), shade(colour, -70), '#fef3c7', '#1f2937']} />
  ),
  Neon: (colour) => (
    <>
      <circle r=".95" fill="none" stroke={shade(colour, 90)} stroke-width=".1" />
      <circle r=".6" fill={shade(colour, 60)} opacity=".45" />
    </>
  ),
  // The two triangles meet along a diagonal and together cover the whole square around the disc.
  Pearl: () => (
    <>
      <path d="M-1 -1H1L-1 1Z" fill="#fbcfe8" opacity=".45" />
      <path d="M1 -1V1H-1Z" fill="#bae6fd" opacity=".4" />
      <circle cx="-.2" cy="-.3" r=".6" fill="#ffffff" opacity=".5" />
    </>
  ),
  // Covers the right half only; the left keeps the disc's colour. Mid grey #808080 has a
  // brightness just over 0.5 and is darkened to #080808.
  Dual: (colour) => <path d="M0 -1H1V1H0Z" fill={shade(colour, brightness(colour) < 0.5 ? 120 : -120)} />,
  Core: (colour) => (
    <circle r=".66" fill={shade(colour, brightness(colour) < 0.5 ? 110 : -110)} opacity=".9" />
  ),
  Heavy: () => <circle r=".955" fill="none" stroke="#ffffff" stroke-width=".05" opacity=".22" />,
};

const HAND = 'M-.52 .34c.16 -.32 .28 .1 .42 -.16c.11 -.2 -.07 -.26 .04 -.07c.12 .2 .33 .28 .58 0';

/** What stands on top of the grooves: an autograph, a number, an etched star. */
export const MARKS: Partial<Record<Face, (edition: number) => ComponentChildren>> = {
  // The wider dark line must come first: it leaves an edge of about 0.012 on each side of the gold
  // one. The transform moves the writing to the lower part of the disc.
  Signed: () => (
    <g fill="none" stroke-linecap="round" stroke-linejoin="round" transform="translate(0 .4) scale(.85)">
      <path d={HAND} stroke="#000000" stroke-width=".078" opacity=".38" />
      <path d={HAND} stroke="#f5d78e" stroke-width=".055" />
      <path d="M-.44 .48c.3 .12 .58 .06 .88 -.1" stroke="#f5d78e" stroke-width=".022" opacity=".7" />
    </g>
  ),
  // Short numbers are filled up to three digits, so 7 becomes 007, and longer ones stay whole. The
  // text is fitted to 0.7, which leaves 0.08 on each side of the plate.
  Numbered: (edition) => (
    <g>
      <circle
        r=".94"
        fill="none"
        stroke="#fde68a"
        stroke-width=".014"
        stroke-dasharray=".09 .06"
        opacity=".7"
      />
      <rect x="-.43" y=".48" width=".86" height=".28" rx=".14" fill="#1a1206" opacity=".85" />
      <text
        y=".688"
        text-anchor="middle"
        // Not every phone has Georgia, and other letters are wider than the plate.
        textLength=".7"
        lengthAdjust="spacingAndGlyphs"
        font-family="Georgia, serif"
        font-weight="700"
        font-size=".2"
        fill="#fde68a"
      >
        No. {String(edition).padStart(3, '0')}
      </text>
    </g>
  ),
  // Twelve diamonds, 30 degrees apart, reach from 0.4 to 0.93 and so stay inside the outer circle.
  Etched: () => (
    <g fill="none" stroke="#ffffff" opacity=".5" stroke-width=".012">
      {Array.from({ length: 12 }, (_, ray) => (
        <path key={ray} d="M0 -.4L.09 -.66L0 -.93L-.09 -.66Z" transform={`rotate(${30 * ray})`} />
      ))}
      <circle r=".95" />
    </g>
  ),
};
