import type { ApparelFullPrint, ApparelGraphic, GarmentSide } from '../../core/record/merch';
import { shownPicture } from '../../ui/shown-pictures';
import { apPreferredMerchSide, hasBack, hasStudioPictures, isOnSide, type ProductLook } from './look';
import { CutTo, Light } from './photo';

type Area = readonly [left: number, top: number, width: number, height: number];

/** What can be printed on, in percent of the picture. */
const STUDIO_AREAS: Partial<Record<string, Area>> = {
  tshirt: [12, 12, 76, 78],
  hoodie: [15, 12, 70, 78],
  tote: [22, 35, 56, 57],
  beanie: [23, 46, 54, 30],
};
/** Below the hood. */
const HOODIE_BACK: Area = [15, 22, 70, 68];
/** The same for older designs, which must not move. */
const OLD_AREAS: Partial<Record<string, Area>> = {
  hoodie: [32, 24, 37, 34],
  tshirt: [30, 23, 40, 34],
  poster: [14, 11, 72, 78],
  beanie: [33, 40, 34, 20],
  tote: [31, 44, 38, 34],
};
const ANY_AREA: Area = [30, 25, 40, 40];

/** A hood lies over prints, in front and behind. */
const HOODS: Record<GarmentSide, string> = {
  front: 'M30 0V14L36.2 19.9Q43 22.9 50 23Q57 22.9 63.8 19.9L70 14V0Z',
  back: 'M33 0V12C33.6 17 36.4 22.6 39.6 26.2C42.2 28.7 46 29.9 50 29.9C54 29.9 57.8 28.7 60.4 26.2C63.6 22.6 66.4 17 67 12V0Z',
};
const CORDS = 'M44.8 20L43.7 41.4M55.1 20L56.6 41.4';
const KNOTS = 'M43.6 42.6h.01M56.8 42.6h.01';

const FONTS: Partial<Record<string, string>> = {
  serif: 'Georgia, "Times New Roman", serif',
  impact: 'Impact, "Arial Black", sans-serif',
  mono: '"Courier New", monospace',
  script: '"Brush Script MT", cursive',
};

interface GarmentProps {
  look: ProductLook;
  side?: GarmentSide;
}

/** Cloth or paper in its colour, with the design as print lies on it. */
export function Garment({ look, side = apPreferredMerchSide(look) }: GarmentProps) {
  const { type, color = '#ffffff', fullPrints, mockupVersion } = look;
  const shown = side === 'back' && hasBack(look) ? 'back' : 'front';
  const isStudio = hasStudioPictures(look);
  const isHooded = isStudio && type === 'hoodie' && shown === 'back';
  const area = isHooded ? HOODIE_BACK : ((isStudio ? STUDIO_AREAS : OLD_AREAS)[type] ?? ANY_AREA);
  const photo = type === 'poster' ? 'poster' : `${type}-${shown}-v2`;
  const src = `assets/merch/${photo}.webp`;
  const print = fullPrints?.[shown];
  const graphics = graphicsOf(look).filter((graphic) => !isStudio || isOnSide(graphic, shown));
  return (
    <svg
      aria-hidden="true"
      viewBox="0 0 100 100"
      class="isolate block w-full"
      data-generation={mockupVersion}
    >
      <CutTo src={src}>
        <path d="M0 0H100V100H0Z" fill={color} />
        {print?.src && (
          <FullPrint print={print} bounds={type === 'poster' ? OLD_AREAS.poster! : [0, 0, 100, 100]} />
        )}
        <svg
          aria-hidden="true"
          x={area[0]}
          y={area[1]}
          width={area[2]}
          height={area[3]}
          viewBox={`0 0 ${area[2]} ${area[3]}`}
        >
          {graphics.map((graphic) => (
            <Graphic key={graphic.id} graphic={graphic} area={area} />
          ))}
        </svg>
        {type === 'hoodie' && <OverPrints side={shown} colour={color} isWhole={Boolean(print?.src)} />}
      </CutTo>
      <Light src={src} colour={color} />
    </svg>
  );
}

/** A print all over covers the hood too. Cords are never printed. */
const OverPrints = ({ side, colour, isWhole }: { side: GarmentSide; colour: string; isWhole: boolean }) => (
  <>
    {!isWhole && <path d={HOODS[side]} fill={colour} />}
    {side === 'front' && (
      <g fill="none" stroke={colour} stroke-linecap="round">
        <path d={CORDS} stroke-width="1.4" />
        <path d={KNOTS} stroke-width="2.1" />
      </g>
    )}
  </>
);

/** The single design of an old product counts as a photo on it. */
function graphicsOf({
  graphics = [],
  designImg,
  image,
  fullPrints = {},
  type,
}: ProductLook): ApparelGraphic[] {
  const design = designImg ?? image;
  if (graphics.length > 0 || !design || Object.keys(fullPrints).length > 0) return graphics;
  return [{ id: 1, kind: 'image', ref: design, scale: type === 'poster' ? 2 : 1.4 }];
}

function FullPrint({ print, bounds }: { print: ApparelFullPrint; bounds: Area }) {
  const { src, x = 50, y = 50, zoom = 1, fit } = print;
  const [left, top, width, height] = bounds;
  const size = Math.min(2.5, Math.max(1, zoom || 1));
  return (
    <svg aria-hidden="true" x={left} y={top} width={width} height={height}>
      <image
        href={shownPicture(src)}
        x={(1 - size) * width * (x / 100)}
        y={(1 - size) * height * (y / 100)}
        width={width * size}
        height={height * size}
        preserveAspectRatio={fit === 'contain' ? 'xMidYMid meet' : 'xMidYMid slice'}
      />
    </svg>
  );
}

/** A layer at its usual size is half as wide as what can be printed on. */
const USUAL = 0.5;

function Graphic({ graphic, area: [, , wide, high] }: { graphic: ApparelGraphic; area: Area }) {
  const { kind, ref, x = 0.5, y = 0.5, scale, rot = 0, opacity = 1, color = '#111111', font, fit } = graphic;
  const text = ref || 'TEXT';
  const aspect = kind === 'text' ? Math.min(7, Math.max(1.3, 0.46 * text.length)) : 1;
  const width = wide * USUAL * (scale || 1);
  const height = width / aspect;
  return (
    <g opacity={opacity} transform={`translate(${x * wide} ${y * high}) rotate(${rot})`}>
      {kind === 'image' && (
        <image
          href={shownPicture(ref)}
          x={-width / 2}
          y={-height / 2}
          width={width}
          height={height}
          preserveAspectRatio={fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        />
      )}
      {kind === 'text' && (
        <text
          y={height * 0.26}
          font-size={height * 0.73}
          font-weight="900"
          font-family={FONTS[font ?? ''] ?? 'inherit'}
          text-anchor="middle"
          fill={color}
        >
          {text}
        </text>
      )}
    </g>
  );
}
