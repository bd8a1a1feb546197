/*
 * Draws the bare disc of a record or a CD into a larger SVG. Both components work in a circle of
 * radius 1 and let one transform move and scale it. They mix flat colours with a photo of a real
 * surface: the record lays the photo over its colour and print, while the CD lays its colour over
 * the photo. Clip paths keep pictures and prints within the edge, under ids from useId, so that
 * several discs can stand on one page.
 */
import { useId } from 'preact/hooks';
import { shownPicture } from '../../ui/shown-pictures';
import { Blend, SILVER } from './cd-art';
import { brightness } from './colour';
import type { ProductLook } from './look';
import { Photo, RoundPicture } from './photo';
import { PRINTS, type Pressing } from './pressing-face';

/**
 * x and y are the middle of the disc, not its corner.
 */
interface DiscProps {
  look: ProductLook;
  x: number;
  y: number;
  radius: number;
}

/**
 * Used only when a look has no pressingStyle. The names must match exactly, capitals included.
 */
const BY_EDITION: Partial<Record<string, Pressing>> = {
  'Picture Disc': 'Picture',
  'Splatter Vinyl': 'Splatter',
};

/** The finish of a record. Some only name their edition. */
const pressingOf = ({ pressingStyle, editionType }: ProductLook): Pressing =>
  (pressingStyle as Pressing) || BY_EDITION[editionType ?? ''] || 'Classic';

/** A record in the colour and finish of its pressing. */
export function RecordDisc({ look, x, y, radius }: DiscProps) {
  const cut = useId();
  const pressing = pressingOf(look);
  const { vinylColor: colour = '#111111', labelImage: label } = look;
  // A picture left in the look is ignored unless the pressing is Picture.
  const picture = pressing === 'Picture' ? look.pictureImage : null;
  // The small record has a larger label and hole: 0.48 and 0.2 of the radius instead of 0.34 and
  // 0.032.
  const isSmall = look.type === 'vinyl7';
  const isDark = brightness(colour) < 0.35;
  // Label and hole come last because the grooves in the photo would otherwise run over them.
  return (
    <g transform={`translate(${x} ${y}) scale(${radius})`}>
      <clipPath id={cut}>
        <circle r=".99" />
      </clipPath>
      <circle r=".99" fill={colour} opacity={pressing === 'Clear' ? 0.62 : 1} />
      <g clip-path={`url(#${cut})`}>
        {picture && <RoundPicture src={picture} radius={1} />}
        {PRINTS[pressing]?.(colour)}
      </g>
      {/* Grooves look dark on light records and bright on dark ones. */}
      <Photo
        src="assets/merch/vinyl-disc.webp"
        x={-1}
        y={-1}
        width={2}
        style={{ mixBlendMode: isDark ? 'screen' : 'hard-light', opacity: isDark ? 0.19 : 0.42 }}
      />
      {pressing === 'Metallic' && (
        <Photo
          src="assets/merch/vinyl-disc.webp"
          x={-1}
          y={-1}
          width={2}
          style={{ mixBlendMode: 'hard-light', opacity: 0.6 }}
        />
      )}
      <g transform={`scale(${isSmall ? 0.48 : 0.34})`}>
        <circle r="1" fill={look.labelColor ?? '#c8a84b'} />
        {label && <RoundPicture src={label} radius={1} />}
        <circle r="1" fill="none" stroke="#000" stroke-opacity=".25" stroke-width=".03" />
      </g>
      <circle r={isSmall ? 0.2 : 0.032} fill="#0b0b0e" />
    </g>
  );
}

/** A CD with its colour, its print and its rainbow reflections. */
export function CompactDisc({ look, x, y, radius }: DiscProps) {
  const cut = useId();
  const { cdColor1 = '#e8e8e8', cdColor2 = SILVER, cdGradient, discImage, labelImage: label } = look;
  // A second colour equal to SILVER counts as not chosen and gives a plain disc, unlike in CdArt,
  // where silver is blended in.
  const isBlended = cdGradient !== false && cdColor2 !== SILVER;
  // Multiplying keeps the light and shade of the photo visible through the colour. An unblended
  // disc in the default #e8e8e8 gets opacity 0, so the photo shows unchanged. The clip path is a
  // ring from 0.33 to 0.97, and evenodd is what cuts out its middle.
  return (
    <g transform={`translate(${x} ${y}) scale(${radius})`}>
      <clipPath id={cut}>
        <path
          clip-rule="evenodd"
          d="M-.97 0A.97 .97 0 1 0 .97 0A.97 .97 0 1 0 -.97 0ZM-.33 0A.33 .33 0 1 1 .33 0A.33 .33 0 1 1 -.33 0Z"
        />
      </clipPath>
      <Photo src="assets/merch/cd-disc.webp" x={-1} y={-1} width={2} />
      {isBlended && <Blend look={look} id={`${cut}b`} />}
      <circle
        r="1"
        fill={isBlended ? `url(#${cut}b)` : cdColor1}
        clip-path={`url(#${cut})`}
        style={{ mixBlendMode: 'multiply', opacity: cdColor1 === '#e8e8e8' && !isBlended ? 0 : 0.9 }}
      />
      {discImage && (
        <image
          href={shownPicture(discImage)}
          x="-1"
          y="-1"
          width="2"
          height="2"
          preserveAspectRatio="xMidYMid slice"
          opacity=".92"
          clip-path={`url(#${cut})`}
        />
      )}
      {label && <RoundPicture src={label} radius={0.34} />}
      <circle r=".15" fill="#2b2b30" opacity=".55" />
    </g>
  );
}
