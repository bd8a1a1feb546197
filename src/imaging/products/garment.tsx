/*
 * Draws a garment or poster as one 100 by 100 SVG, from the bottom up: the product, the picture
 * over its whole side, then the separate graphics in the print area. Studio products are dyed in
 * their cloth colour and clipped to their own photo, while older ones show a finished picture with
 * at most a tint. The side is settled once and steers the photo, the full print and the choice of
 * graphics alike. Where folds should show on a print, the photo is multiplied over it afterwards,
 * so the order of the layers matters.
 */
import { useId } from 'preact/hooks';
import type { ApparelGraphic, GarmentSide } from '../../core/record/merch';
import { inLanguage } from '../../i18n/in-language';
import { shownPicture } from '../../ui/shown-pictures';
import { washed } from './colour';
import { FullPrint } from './full-print';
import { apPreferredMerchSide, hasBack, hasStudioPictures, isVisible, type ProductLook } from './look';
import { CutTo, Dyed, Light, Photo } from './photo';
import { type Area, areaOf, aspectOf, OUTLINES, USUAL } from './print-area';
import { PrintedGraphic } from './printed-graphic';

/** The fonts for texts on clothes. */
export const PRINT_FONTS = {
  sans: '"Nunito Variable", system-ui, sans-serif',
  serif: 'Georgia, "Times New Roman", serif',
  impact: 'Impact, "Arial Black", sans-serif',
  mono: '"Courier New", monospace',
  script: '"Brush Script MT", cursive',
};
/**
 * Missing and unknown names give the sans font. Object.hasOwn ignores inherited keys, so a name
 * such as "toString" can't fetch a function.
 */
const fontOf = (font = ''): string =>
  Object.hasOwn(PRINT_FONTS, font) ? PRINT_FONTS[font as keyof typeof PRINT_FONTS] : PRINT_FONTS.sans;

interface GarmentProps {
  look: ProductLook;
  side?: GarmentSide;
}

/** A garment or poster with its design. Older ones keep their single picture, so that their prints don't move. */
export function Garment({ look, side = apPreferredMerchSide(look) }: GarmentProps) {
  const { type, fullPrints, mockupVersion, previewImg, color = '#ffffff' } = look;
  // Ids are shared by the whole page, so each garment needs its own for its clip path.
  const outline = useId();
  const isStudio = hasStudioPictures(look);
  // A tote asked for its back falls to the front here, which keeps photo, print and graphics on
  // the same side.
  const shown = side === 'back' && hasBack(look) ? 'back' : 'front';
  const photo = `assets/merch/${type === 'poster' ? type : `${type}-${shown}-v2`}.webp`;
  // Older products prefer their saved picture, and an empty one also falls through to the photo.
  const src = isStudio ? photo : previewImg || photo;
  const area = areaOf(look);
  const print = fullPrints?.[shown];
  const graphics = graphicsOf(look).filter((graphic) => isVisible(look, graphic, shown));
  return (
    <svg
      aria-hidden="true"
      viewBox="0 0 100 100"
      class="isolate block w-full"
      data-generation={mockupVersion}
    >
      {isStudio ? (
        <>
          <CutTo src={src}>
            <Dyed src={src} colour={clothOf(look)} />
          </CutTo>
          <Light src={src} />
        </>
      ) : (
        <>
          <Photo src={shownPicture(src)} />
          {color !== '#ffffff' && (
            <CutTo src={src}>
              <path d="M0 0H100V100H0Z" fill={color} style={{ mixBlendMode: 'multiply', opacity: 0.85 }} />
            </CutTo>
          )}
        </>
      )}
      {print?.src && (
        <>
          {isStudio ? (
            <CutTo src={src}>
              <FullPrint print={print} isStudio />
              {/* The folds hardly darken the ink. */}
              <Light src={src} opacity={0.22} />
            </CutTo>
          ) : (
            <>
              <clipPath id={outline}>
                <path d={OUTLINES[type] ?? 'M0 0H100V100H0Z'} />
              </clipPath>
              <g clip-path={`url(#${outline})`}>
                <FullPrint print={print} isStudio={false} />
              </g>
            </>
          )}
          <Light src={src} opacity={0.28} />
        </>
      )}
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
          <Graphic key={graphic.id} graphic={graphic} area={area} />
        ))}
      </svg>
      {isStudio && <Light src={src} opacity={0.14} />}
    </svg>
  );
}

/** White fabric can't fade. */
const clothOf = ({ color = '#ffffff', tintStyle }: ProductLook): string =>
  tintStyle === 'washed' ? washed(color) : color;

/** Older products have a single design, which is treated as a photo. */
function graphicsOf(look: ProductLook): ApparelGraphic[] {
  const { graphics = [], designImg, image, fullPrints = {} } = look;
  const design = designImg ?? image;
  // A full print on either side counts, even if the other side is being shown. The old design is
  // then not added a second time.
  const isPrinted = hasStudioPictures(look) && Object.keys(fullPrints).length > 0;
  if (graphics.length > 0 || !design || isPrinted) return graphics;
  // Without x, y and side, the design lands in the middle of the front. The fixed id can't clash,
  // because it is alone in the list.
  return [{ id: 1, kind: 'image', ref: design, scale: 1.4 }];
}

/**
 * The area's left and top are skipped, since the nested SVG has already moved the origin there.
 */
function Graphic({ graphic, area: [, , wide, high] }: { graphic: ApparelGraphic; area: Area }) {
  const { kind, ref, x = 0.5, y = 0.5, scale, rot = 0, opacity = 1, color = '#111111', font, fit } = graphic;
  // A scale of 0 counts as 1. In an area 40 wide, a scale of 1.5 gives 60 times USUAL.
  const width = wide * USUAL * (scale || 1);
  const height = width / aspectOf(graphic);
  // The box is centred on the origin, so the group turns it around its own middle before moving
  // it. With x at 0.5 and an area 40 wide, that middle lands at 20.
  const place = { x: -width / 2, y: -height / 2, width, height };
  return (
    <g opacity={opacity} transform={`translate(${x * wide} ${y * high}) rotate(${rot})`}>
      {kind === 'image' && (
        <image
          href={shownPicture(ref)}
          {...place}
          preserveAspectRatio={fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        />
      )}
      {kind === 'shape' && <PrintedGraphic name={ref} ink={color} {...place} />}
      {kind === 'text' && (
        // A long text runs over its box.
        <text
          y={height / 4}
          font-size={(height * 32) / 44}
          font-weight="900"
          font-family={fontOf(font)}
          text-anchor="middle"
          fill={color}
        >
          {ref || inLanguage('TEXT')}
        </text>
      )}
    </g>
  );
}
