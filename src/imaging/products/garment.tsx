import { useId } from 'preact/hooks';
import type { ApparelGraphic, GarmentSide } from '../../core/record/merch';
import { shownPicture } from '../../ui/shown-pictures';
import { washed } from './colour';
import { FullPrint } from './full-print';
import { apPreferredMerchSide, hasBack, hasStudioPictures, isOnSide, type ProductLook } from './look';
import { CutTo, Dyed, Light } from './photo';
import { type Area, areaOf, aspectOf, USUAL } from './print-area';
import { PrintedGraphic } from './printed-graphic';

/** The hood covers part of the print, on both sides. */
const HOODS: Record<GarmentSide, string> = {
  front: 'M30 0V14L36.2 19.9Q43 22.9 50 23Q57 22.9 63.8 19.9L70 14V0Z',
  back: 'M33 0V12C33.6 17 36.4 22.6 39.6 26.2C42.2 28.7 46 29.9 50 29.9C54 29.9 57.8 28.7 60.4 26.2C63.6 22.6 66.4 17 67 12V0Z',
};
const CORDS = 'M44.8 20L43.7 41.4M55.1 20L56.6 41.4';
const KNOTS = 'M43.6 42.6h.01M56.8 42.6h.01';

/** The fonts for texts on clothes. */
export const PRINT_FONTS = {
  sans: '"Archivo Variable", Arial, sans-serif',
  serif: 'Georgia, "Times New Roman", serif',
  impact: '"Archivo Variable", Arial, sans-serif',
  mono: '"Courier New", monospace',
  script: '"Brush Script MT", cursive',
};
const fontOf = (font = ''): string =>
  Object.hasOwn(PRINT_FONTS, font) ? PRINT_FONTS[font as keyof typeof PRINT_FONTS] : PRINT_FONTS.sans;

interface GarmentProps {
  look: ProductLook;
  side?: GarmentSide;
}

/** A garment or poster with its design. */
export function Garment({ look, side = apPreferredMerchSide(look) }: GarmentProps) {
  const { type, fullPrints, mockupVersion } = look;
  const colour = clothOf(look);
  const shown = side === 'back' && hasBack(look) ? 'back' : 'front';
  const isStudio = hasStudioPictures(look);
  const area = areaOf(look, shown);
  const photo = type === 'poster' ? 'poster' : `${type}-${shown}-v2`;
  const src = `assets/merch/${photo}.webp`;
  const print = fullPrints?.[shown];
  const hasSides = isStudio || type === 'poster';
  const graphics = graphicsOf(look).filter((graphic) => !hasSides || isOnSide(graphic, shown));
  return (
    <svg
      aria-hidden="true"
      viewBox="0 0 100 100"
      class="isolate block w-full"
      data-generation={mockupVersion}
    >
      <CutTo src={src}>
        <Dyed src={src} colour={colour} />
        {print?.src && <FullPrint print={print} type={type} />}
        <svg
          aria-hidden="true"
          x={area[0]}
          y={area[1]}
          width={area[2]}
          height={area[3]}
          viewBox={`0 0 ${area[2]} ${area[3]}`}
        >
          {/* Gives the area its full size where nothing is printed. */}
          <path d={`M0 0H${area[2]}V${area[3]}H0Z`} fill="none" />
          {graphics.map((graphic) => (
            <Graphic key={graphic.id} graphic={graphic} area={area} look={look} />
          ))}
        </svg>
        {type === 'hoodie' && (
          <OverPrints src={src} side={shown} colour={colour} isWhole={Boolean(print?.src)} />
        )}
      </CutTo>
      <g class="pointer-events-none">
        <Light src={src} />
      </g>
    </svg>
  );
}

/** White fabric can't fade. */
function clothOf({ color = '#ffffff', tintStyle }: ProductLook): string {
  return tintStyle === 'washed' ? washed(color) : color;
}

interface OverPrintsProps {
  src: string;
  side: GarmentSide;
  colour: string;
  isWhole: boolean;
}

/** A print on the whole garment also covers the hood, but not the cords. */
function OverPrints({ src, side, colour, isWhole }: OverPrintsProps) {
  const cut = useId();
  return (
    <>
      <mask id={cut}>
        {!isWhole && <path d={HOODS[side]} fill="#fff" />}
        {side === 'front' && (
          <g fill="none" stroke="#fff" stroke-linecap="round">
            <path d={CORDS} stroke-width="1.4" />
            <path d={KNOTS} stroke-width="2.1" />
          </g>
        )}
      </mask>
      <g mask={`url(#${cut})`} class="pointer-events-none">
        <Dyed src={src} colour={colour} />
      </g>
    </>
  );
}

/** Older products have a single design, which is treated as a photo. */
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

interface GraphicProps {
  graphic: ApparelGraphic;
  area: Area;
  look: ProductLook;
}

function Graphic({ graphic, area: [, , wide, high], look }: GraphicProps) {
  const { kind, ref, x = 0.5, y = 0.5, scale, rot = 0, opacity = 1, color = '#111111', font, fit } = graphic;
  const width = wide * USUAL * (scale || 1);
  const height = width / aspectOf(graphic);
  const place = { x: -width / 2, y: -height / 2, width, height };
  // Long lines get smaller letters instead of narrower ones.
  const letters = Math.min(height * 0.92, width / (0.5 * Math.max(1, ref.length)));
  // The box is wide enough for two, but a single letter isn't stretched.
  const textLength = ref.length === 1 ? letters * 0.7 : width;
  return (
    <g opacity={opacity} transform={`translate(${x * wide} ${y * high}) rotate(${rot})`}>
      {kind === 'image' && (
        <image
          href={shownPicture(ref)}
          {...place}
          preserveAspectRatio={fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        />
      )}
      {kind === 'shape' && <PrintedGraphic name={ref} ink={color} look={look} {...place} />}
      {kind === 'text' && (
        <text
          y={letters * 0.36}
          font-size={letters}
          font-weight="900"
          font-family={fontOf(font)}
          font-stretch={font === 'impact' ? '75%' : undefined}
          textLength={textLength}
          lengthAdjust="spacingAndGlyphs"
          text-anchor="middle"
          fill={color}
        >
          {ref || 'TEXT'}
        </text>
      )}
    </g>
  );
}
