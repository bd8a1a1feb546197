/*
 * Draws a cassette as SVG from the look of a product. `CassetteArt` is a complete picture, while
 * `CassetteShell` returns only the shapes, for an `svg` that the caller provides. The shell fills
 * in default colours and paints from back to front, with `Label`, `Reel` and `Screw` for the
 * parts. Lighter and darker tones are derived with `shade`, so a changed body colour carries over
 * to the frame, the screws and the outline.
 */
import { useId } from 'preact/hooks';
import { state } from '../../core/state';
import { shownPicture } from '../../ui/shown-pictures';
import { shade } from './colour';
import type { ProductLook } from './look';

/**
 * Fills for the window, by the names in `casWindowTint`. All are translucent, from 13% cover for
 * `clear` to 82% for `dark`, so the reels behind stay visible. An unknown name gets `smoke`.
 */
const GLASS: Partial<Record<string, string>> = {
  clear: 'rgb(160 200 240 / 0.13)',
  smoke: 'rgb(10 10 14 / 0.55)',
  dark: 'rgb(0 0 0 / 0.82)',
  tint: 'rgb(60 20 100 / 0.52)',
};

/** Fonts for labels, by their names in stored products. */
export const LABEL_FONTS: Partial<Record<string, string>> = {
  sans: '"Nunito Variable", sans-serif',
  serif: 'Georgia, serif',
  mono: '"Courier New", monospace',
  hand: 'cursive',
};

/** A cassette without its case. */
export const CassetteArt = ({ look }: { look: ProductLook }) => (
  <svg aria-hidden="true" viewBox="0 0 160 100" class="block w-full">
    <CassetteShell look={look} label={[look.casLine1 || state.name || 'Artist', look.casLine2 || 'Side A']} />
    {/* Most shells are as dark as the page. */}
    <rect x="4" y="4" width="152" height="92" rx="7" fill="none" stroke="white" stroke-opacity=".2" />
  </svg>
);

interface ShellProps {
  look: ProductLook;
  /** The lines on the label. */
  label: readonly string[];
}

/** A drawing of 160 × 100 units. */
export function CassetteShell({ look, label }: ShellProps) {
  // References like `url(#…)` are looked up in the whole document. With a fixed id, several
  // cassettes on a page would share the gradients of the first. The endings `f`, `s` and `l` keep
  // the ids within one shell apart.
  const id = useId();
  // Defaults only replace fields that are undefined. `casTwoTone` has none, so a look without it
  // has a single colour.
  const {
    casBodyA: body = '#1a1a1a',
    casBodyB: lower = '#111111',
    casTwoTone,
    casReelColor: reel = '#2a2a2a',
    casTapeColor: tape = '#3a2000',
    casWindowTint = 'smoke',
  } = look;
  const deep = shade(body, -32);
  // SVG stacks shapes in the order they are written. The glass has to follow the reels and the
  // tape to tint them, and the outline comes last to stay on top. The first gradient changes
  // colour between 49% and 51%, which gives an almost sharp edge halfway down.
  return (
    <>
      <linearGradient id={`${id}f`} x2="0" y2="1">
        <stop offset=".49" stop-color={body} />
        <stop offset=".51" stop-color={casTwoTone ? lower : body} />
      </linearGradient>
      <linearGradient id={`${id}s`} x2="0" y2="1">
        <stop stop-color={shade(body, 22)} stop-opacity=".75" />
        <stop offset=".45" stop-color={body} stop-opacity="0" />
        <stop offset="1" stop-color={deep} stop-opacity=".7" />
      </linearGradient>
      <rect x="4" y="4" width="152" height="92" rx="7" fill={`url(#${id}f)`} />
      <rect x="4" y="4" width="152" height="92" rx="7" fill={`url(#${id}s)`} />
      <rect x="6" y="5.5" width="148" height="2" rx="1" fill={shade(body, 60)} opacity=".6" />

      <rect x="39" y="9" width="84" height="38" rx="2" opacity=".35" />
      <Label look={look} lines={label} clip={`${id}l`} />

      <rect x="28" y="50" width="104" height="44" rx="5" fill={deep} />
      <rect x="30" y="52" width="100" height="40" rx="4" fill={shade(body, -30)} />
      {[55, 105].map((x) => (
        <Reel key={x} x={x} reel={reel} tape={tape} hole={deep} />
      ))}
      <path d="M55 93Q80 89 105 93" fill="none" stroke={tape} stroke-width="2.5" opacity=".6" />
      {[38, 122].map((x) => (
        <circle key={x} cx={x} cy="84" r="3" fill={shade(body, -10)} stroke={deep} />
      ))}
      <rect
        x="30"
        y="52"
        width="100"
        height="40"
        rx="4"
        fill={GLASS[casWindowTint] ?? GLASS.smoke}
        stroke="#fff"
        stroke-opacity=".12"
      />
      <rect x="32" y="54" width="44" height="5" rx="2" fill="#fff" opacity=".14" />
      {[12, 148].flatMap((x) => [12, 88].map((y) => <Screw key={`${x} ${y}`} x={x} y={y} deep={deep} />))}
      {[54, 80, 106].map((x) => (
        <ellipse key={x} cx={x} cy="95" rx="3.5" ry="2.5" fill={deep} />
      ))}
      <rect x="4" y="4" width="152" height="92" rx="7" fill="none" stroke={deep} />
    </>
  );
}

/**
 * Drawn around 0, 0 and then moved, so the circle and its cross share a centre.
 */
const Screw = ({ x, y, deep }: { x: number; y: number; deep: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <circle r="4" fill={deep} />
    <path d="M-2 0H2M0 -2V2" stroke="#fff" stroke-opacity=".35" stroke-width=".8" />
  </g>
);

/**
 * A picture replaces the stripe and all the texts, and is clipped to the label's rounded corners.
 * Otherwise the first line is the title, and the others follow in smaller type.
 */
function Label({ look, lines, clip }: { look: ProductLook; lines: readonly string[]; clip: string }) {
  const [first, ...others] = lines;
  const { casLabelBg = '#f0e6d3', casLabelTxt = '#111111', casLabelAccent = '#7c3aed', casLabelFont } = look;
  // Only an explicit false removes the stripe. Looks without this field have one.
  const hasStripe = look.casLabelStripe !== false;
  // Moves the texts clear of the stripe, which ends at 15. With it, the title is at 23, the thin
  // line at 27 and the other lines at 34 and 40. Without it, everything is 4 units higher. The
  // label ends at 46, and texts aren't clipped.
  const top = hasStripe ? 8 : 4;
  return (
    <>
      <clipPath id={clip}>
        <rect x="38" y="8" width="84" height="38" rx="2" />
      </clipPath>
      <rect
        x="38"
        y="8"
        width="84"
        height="38"
        rx="2"
        fill={casLabelBg}
        stroke={shade(casLabelBg, -15)}
        stroke-width=".6"
      />
      {look.casLabelArt ? (
        <image
          href={shownPicture(look.casLabelArt)}
          x="38"
          y="8"
          width="84"
          height="38"
          preserveAspectRatio="xMidYMid slice"
          clip-path={`url(#${clip})`}
        />
      ) : (
        <g fill={casLabelTxt} text-anchor="middle" font-family={LABEL_FONTS[casLabelFont ?? 'sans']}>
          {hasStripe && <path d="M38 8H122V15H38Z" fill={casLabelAccent} opacity=".9" />}
          <text x="80" y={15 + top} font-size="5.8" font-weight="800">
            {first}
          </text>
          <path d={`M44 ${19 + top}H116`} stroke={casLabelAccent} stroke-width=".5" opacity=".45" />
          {others.map((line, place) => (
            <text key={place} x="80" y={26 + top + 6 * place} font-size="4.5" opacity=".75">
              {line}
            </text>
          ))}
        </g>
      )}
    </>
  );
}

/**
 * Evenly spread angles in degrees. 360 is left out because it would repeat 0: six parts give 0,
 * 60, 120, 180, 240 and 300.
 */
const around = (parts: number) => Array.from({ length: parts }, (_, part) => (part * 360) / parts);

/**
 * The tape is four rings with radii from 18 to 24. Outwards they get thinner, from 2 to 1.1, and
 * fainter, from 0.55 to 0.25. The reel is drawn after them and covers the inner half of the first
 * ring.
 */
function Reel({ x, reel, tape, hole }: { x: number; reel: string; tape: string; hole: string }) {
  // Each spoke is two strokes on the same path. The narrower one on top leaves 0.5 units of the
  // darker one as an edge on both sides.
  return (
    <g transform={`translate(${x} 74)`}>
      {[0, 1, 2, 3].map((ring) => (
        <circle
          key={ring}
          r={18 + 2 * ring}
          fill="none"
          stroke={tape}
          stroke-width={2 - 0.3 * ring}
          opacity={0.55 - 0.1 * ring}
        />
      ))}
      <circle r="18" fill={reel} stroke={shade(reel, -15)} />
      {around(6).map((angle) => (
        <g key={angle} transform={`rotate(${angle})`} stroke-linecap="round">
          <path d="M8 0H15" stroke={shade(reel, -15)} stroke-width="2.5" />
          <path d="M8 0H15" stroke={shade(reel, 35)} stroke-width="1.5" />
        </g>
      ))}
      <circle r="7" fill={shade(reel, -12)} stroke={shade(reel, 35)} stroke-width=".8" />
      <circle r="3.5" fill={hole} />
      <circle r="18" fill="none" stroke={shade(reel, 35)} stroke-width=".5" opacity=".4" />
    </g>
  );
}
