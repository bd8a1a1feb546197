/*
 * Draws music and fragrance products with their packaging in a 100 by 100 SVG. The kind of the
 * product's type picks one of four drawings, which all take the same props, so the handles for
 * moving layers pass straight through to the cover. Each drawing first fixes the box of its
 * sleeve, case or carton and derives the rest from it or places it beside it. Later elements cover
 * earlier ones, so discs come before the sleeve or case they stick out of, while tape and bottle
 * come after their boxes.
 */
import type { ComponentChildren } from 'preact';
import { typeOf } from '../../data/merch-types';
import { CassetteShell } from './cassette-art';
import { CoverArea, type Handles } from './cover-area';
import { CompactDisc, RecordDisc } from './disc';
import type { ProductLook } from './look';
import { Light, Photo } from './photo';
import { artistOn, tapeLabel, titleOn } from './printed-words';

interface PackProps {
  look: ProductLook;
  /** Lets the player move layers. Only used in the studio. */
  handles?: Handles;
}

/** A record, CD, cassette or bottle with its packaging. */
export function Pack({ look, handles }: PackProps) {
  // An unknown type has no kind and finds no drawing. The capital letter matters: JSX would take a
  // lowercase name for an HTML or SVG element.
  const Drawing = DRAWINGS[typeOf(look.type)?.kind ?? ''];
  if (!Drawing) return null;
  return (
    <svg aria-hidden="true" viewBox="0 0 100 100" class="isolate block w-full">
      <Drawing look={look} handles={handles} />
    </svg>
  );
}

/** Adds a shadow to something that stands in front of another thing. */
const Shade = ({ children }: { children: ComponentChildren }) => (
  <g class="[filter:drop-shadow(0.6px_0.9px_1px_rgb(0_0_0/0.4))]">{children}</g>
);

/** How far each further record stands behind the one before. */
const BEHIND = 3;

/** A record slides out of its sleeve until its middle can be seen. Records of the same set stand behind it. */
function RecordPack({ look, handles }: PackProps) {
  // Only the large vinyl comes in sets. Missing, zero and negative counts become 1.
  const discs = look.type === 'vinyl' ? Math.max(1, look.discCount ?? 1) : 1;
  // At most three records stand behind the first, though the label gives the full number: a set of
  // six shows four discs and "6 × LP".
  const behind = Math.min(4, discs) - 1;
  const size = look.type === 'vinyl7' ? 50 : 60;
  const radius = size * 0.45;
  // The first disc's middle lies a tenth of its radius past the sleeve, so it sticks out by 1.1
  // radiuses. At size 60 that makes 89.7, or 98.7 with three more behind. A fifth disc would no
  // longer fit into 100.
  const wide = size + radius * 1.1 + behind * BEHIND;
  const [left, top] = [(100 - wide) / 2, (100 - size) / 2];
  const sleeve = { x: left, y: top, width: size, height: size };
  // For a single large record: 5.15 + 60 + 2.7 = 67.85. With the radius of 27 it ends at 94.85,
  // which leaves the same margin as on the left.
  const middle = left + size + radius * 0.1;
  // The rearmost record is drawn first and furthest to the right, and the sleeve covers them all.
  return (
    <>
      {Array.from({ length: behind + 1 }, (_, front) => (
        <Shade key={front}>
          <RecordDisc look={look} x={middle + (behind - front) * BEHIND} y={50} radius={radius} />
          {/* The light on their edges tells black ones apart. */}
          {behind > 0 && (
            <circle
              cx={middle + (behind - front) * BEHIND}
              cy={50}
              r={radius - 0.5}
              fill="none"
              stroke="#fff"
              stroke-opacity=".4"
              stroke-width=".5"
            />
          )}
        </Shade>
      ))}
      <Shade>
        <CoverArea look={look} handles={handles} {...sleeve} />
        <Light src="assets/merch/vinyl12-pack.webp" {...sleeve} />
      </Shade>
      {discs > 1 && (
        <g class="pointer-events-none" transform={`translate(${left + wide} ${top})`}>
          <rect x="-23" y="-5" width="23" height="10" rx="5" fill="#15141a" />
          <text x="-11.5" y="2.2" font-size="6.4" font-weight="750" text-anchor="middle" fill="#fff">
            {discs} × LP
          </text>
        </g>
      )}
    </>
  );
}

function CdPack({ look, handles }: PackProps) {
  const [x, y, width, height] = [3, 18.5, 71, 63];
  // Shares of the photo's box, so the cover stays in the case's window when the box changes. Here
  // it starts at about 11.9 19.9 and is nearly square, 60.6 by 60.2.
  const cover = { x: x + width * 0.125, y: y + height * 0.022, width: width * 0.853, height: height * 0.956 };
  // Clear and unknown colours have no entry and get no tint. The tint lies under the cover, which
  // keeps its own colours.
  const plastic = PLASTICS[look.cdCaseColor ?? 'clear'];
  return (
    <>
      <Shade>
        <CompactDisc look={look} x={69} y={50} radius={28.5} />
      </Shade>
      <Shade>
        <Photo src="assets/merch/cd-pack.webp" x={x} y={y} width={width} height={height} />
        {plastic && (
          <rect
            {...{ x, y, width, height }}
            rx="0.8"
            fill={plastic}
            class="pointer-events-none"
            style={{ mixBlendMode: 'multiply' }}
          />
        )}
        <CoverArea look={look} handles={handles} {...cover} />
      </Shade>
      <Glare {...cover} />
    </>
  );
}

/** What colours a jewel case. A clear one is as it was photographed. */
const PLASTICS: Partial<Record<string, string>> = { black: '#26262a', smoke: '#6d7286' };

/** The reflection on a plastic case. */
const Glare = ({ x, y, width, height }: { x: number; y: number; width: number; height: number }) => (
  <g class="pointer-events-none" fill="#fff">
    <path d={`M${x} ${y}h${width * 0.5}L${x} ${y + height * 0.62}z`} opacity=".13" />
    <path
      d={`M${x + width * 0.58} ${y}h${width * 0.07}L${x} ${y + height * 0.8}v${-height * 0.08}z`}
      opacity=".1"
    />
  </g>
);

function CassettePack({ look, handles }: PackProps) {
  const [x, y, width, height] = [2, 11, 51, 78];
  // Leaves 3 on the left for the spine and 1.2 on the other sides: the cover ends at 51.8, the
  // case at 53.
  const cover = { x: x + 3, y: y + 1.2, width: width - 4.2, height: height - 2.4 };
  return (
    <>
      <Shade>
        <rect x={x} y={y} width={width} height={height} rx="1.2" fill="#dfe4ec" />
        <rect x={x} y={y} width="3" height={height} rx="1" fill="#aeb6c4" />
        <CoverArea look={look} handles={handles} {...cover} />
      </Shade>
      <Glare {...cover} />
      <Shade>
        <g transform="translate(97 17) rotate(90) scale(0.41)" class="pointer-events-none">
          <CassetteShell look={look} label={tapeLabel(look)} />
        </g>
      </Shade>
    </>
  );
}

function FragrancePack({ look, handles }: PackProps) {
  const [x, y, width, height] = [3, 15, 41, 74];
  const cover = { x, y, width, height };
  // Dark words for the two light bottles. Unknown styles get light words, matching the first
  // bottle that they fall back to.
  const ink = look.bottleStyle === 'clear' || look.bottleStyle === 'rose' ? '#3a2b22' : '#e9e4da';
  // The words are centred on 73.5, the middle of the bottle (34.5 + 78 / 2), so they must move
  // with it. Long ones shrink: a title keeps size 5 up to 10 characters and drops to 2.6 at 20.
  return (
    <>
      <Shade>
        <CoverArea look={look} handles={handles} {...cover} />
        <Light src="assets/merch/vinyl12-pack.webp" {...cover} />
      </Shade>
      <Shade>
        <Bottle look={look} x={34.5} y={13.5} size={78} />
      </Shade>
      <g class="pointer-events-none" fill={ink} text-anchor="middle">
        <text x="73.5" y="66" font-weight="700" font-size={Math.min(5, 52 / titleOn(look).length)}>
          {titleOn(look)}
        </text>
        <text x="73.5" y="71" font-size={Math.min(2.8, 46 / artistOn(look).length)} letter-spacing=".3">
          {artistOn(look)}
        </text>
      </g>
    </>
  );
}

/**
 * The first is the fallback, so the order matters.
 */
const BOTTLES = ['noir', 'clear', 'rose'];

/**
 * Only a listed style gets into the file name. Without a height, the photo is drawn as a square.
 */
export const Bottle = ({ look, x, y, size }: { look: ProductLook; x: number; y: number; size: number }) => (
  <Photo
    src={`assets/merch/fragrance-${BOTTLES.find((id) => id === look.bottleStyle) ?? BOTTLES[0]}.webp`}
    x={x}
    y={y}
    width={size}
  />
);

/**
 * The keys are kinds, not types. A kind without an entry makes Pack draw nothing.
 */
const DRAWINGS: Partial<Record<string, (props: PackProps) => ComponentChildren>> = {
  record: RecordPack,
  cd: CdPack,
  cassette: CassettePack,
  fragrance: FragrancePack,
};
