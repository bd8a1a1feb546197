import { useId } from 'preact/hooks';
import { shownPicture } from '../../ui/shown-pictures';
import { brightness, shade } from './colour';
import type { ProductLook } from './look';
import { Photo } from './photo';

interface DiscProps {
  look: ProductLook;
  x: number;
  y: number;
  radius: number;
}

/** The finish of a record. Older products only store the name of their edition. */
function pressingOf({ pressingStyle, editionType, vinylData }: ProductLook): string {
  if (pressingStyle) return pressingStyle;
  const edition = (vinylData?.editionType ?? editionType ?? '').toLowerCase();
  return edition === 'picture disc' ? 'Picture' : edition === 'splatter vinyl' ? 'Splatter' : 'Classic';
}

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

/** A record in the colour and finish of its pressing. */
export function RecordDisc({ look, x, y, radius }: DiscProps) {
  const cut = useId();
  const pressing = pressingOf(look);
  const colour = look.vinylColor ?? look.vinylData?.discColor ?? '#111111';
  const picture = pressing === 'Picture' ? look.pictureImage : null;
  const label = look.labelImage ?? look.vinylData?.coverArt;
  const isSmall = look.type === 'vinyl7';
  const isDark = brightness(colour) < 0.35;
  const box = { x: -1, y: -1, width: 2, height: 2 };
  return (
    <g transform={`translate(${x} ${y}) scale(${radius})`}>
      <clipPath id={cut}>
        <circle r=".99" />
      </clipPath>
      <circle r=".99" fill={colour} opacity={pressing === 'Clear' ? 0.62 : 1} />
      <g clip-path={`url(#${cut})`}>
        {picture && <image href={shownPicture(picture)} {...box} preserveAspectRatio="xMidYMid slice" />}
        {pressing === 'Splatter' &&
          FLECKS.map(([left, top, size], place) => (
            <circle
              key={place}
              cx={left}
              cy={top}
              r={size}
              fill={place % 2 ? '#fde68a' : '#ffffff'}
              opacity={place % 3 ? 0.62 : 0.85}
            />
          ))}
        {pressing === 'Marble' && (
          <g fill="none" stroke={shade(colour, isDark ? 110 : -90)} stroke-linecap="round" opacity=".55">
            <path d="M-1 -.5C-.4 -.9 -.2 -.1 .3 -.4S.8 -.8 1.1 -.3" stroke-width=".22" />
            <path d="M-1 .3C-.5 0 -.3 .7 .2 .4S.8 .1 1.1 .6" stroke-width=".3" />
            <path d="M-.7 .9C-.3 .6 .1 1 .5 .8" stroke-width=".16" />
          </g>
        )}
        {pressing === 'Glow' && (
          <circle r=".8" fill="none" stroke="#eaffb0" stroke-width=".3" opacity=".45" />
        )}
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
        <clipPath id={`${cut}l`}>
          <circle r="1" />
        </clipPath>
        <circle r="1" fill={look.labelColor ?? '#c8a84b'} />
        {label && (
          <image
            href={shownPicture(label)}
            {...box}
            preserveAspectRatio="xMidYMid slice"
            clip-path={`url(#${cut}l)`}
          />
        )}
        <circle r="1" fill="none" stroke="#000" stroke-opacity=".25" stroke-width=".03" />
      </g>
      <circle r={isSmall ? 0.2 : 0.032} fill="#0b0b0e" />
    </g>
  );
}

/** A CD with its colour, its print and its rainbow reflections. */
export function CompactDisc({ look, x, y, radius }: DiscProps) {
  const cut = useId();
  const { cdColor1 = '#e8e8e8', discImage } = look;
  return (
    <g transform={`translate(${x} ${y}) scale(${radius})`}>
      <clipPath id={cut}>
        <path
          clip-rule="evenodd"
          d="M-.97 0A.97 .97 0 1 0 .97 0A.97 .97 0 1 0 -.97 0ZM-.33 0A.33 .33 0 1 1 .33 0A.33 .33 0 1 1 -.33 0Z"
        />
      </clipPath>
      <Photo src="assets/merch/cd-disc.webp" x={-1} y={-1} width={2} />
      <circle
        r="1"
        fill={cdColor1}
        clip-path={`url(#${cut})`}
        style={{ mixBlendMode: 'multiply', opacity: cdColor1 === '#e8e8e8' ? 0 : 0.9 }}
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
      <circle r=".15" fill="#2b2b30" opacity=".55" />
    </g>
  );
}
