import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { shownPicture } from '../../ui/shown-pictures';
import { brightness } from './colour';

interface PhotoProps {
  /** The photo of an undyed product, without background. */
  src: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  filter?: string;
  style?: { mixBlendMode?: string; opacity?: number };
}

/** Adds the light and shadows of the photograph to what lies below, or some of them. */
export const Light = ({ opacity, ...photo }: PhotoProps & { opacity?: number }) => (
  <g class="pointer-events-none">
    <Photo {...photo} style={{ mixBlendMode: 'multiply', opacity }} />
  </g>
);

/** Colours the product. Dark fabric gets a slight shine, but prints keep their colours. */
export function Dyed({ colour, ...photo }: PhotoProps & { colour: string }) {
  const sheen = useId();
  const dark = Math.max(0, 0.45 - brightness(colour));
  return (
    <>
      <path d="M0 0H100V100H0Z" fill={colour} />
      {dark > 0 && (
        <>
          <filter id={sheen} color-interpolation-filters="sRGB" x="0" y="0" width="1" height="1">
            <feColorMatrix
              values={`0 0 0 0 1 0 0 0 0 1 0 0 0 0 1 ${SHEEN.map((part) => part * dark).join(' ')} 0`}
            />
          </filter>
          <Photo {...photo} filter={`url(#${sheen})`} />
        </>
      )}
    </>
  );
}

/** White where the fabric is bright, transparent in its folds. */
const SHEEN = [0.62, 0.62, 0.62, -1.38];

/** Clips the contents to the outline of the product. */
export function CutTo({ children, ...photo }: PhotoProps & { children: ComponentChildren }) {
  const outline = useId();
  return (
    <>
      <mask id={outline} style={{ maskType: 'alpha' }}>
        <Photo {...photo} />
      </mask>
      <g mask={`url(#${outline})`}>{children}</g>
    </>
  );
}

export const Photo = ({ src, x = 0, y = 0, width = 100, height = width, ...rest }: PhotoProps) => (
  <image href={src} x={x} y={y} width={width} height={height} preserveAspectRatio="none" {...rest} />
);

/** One of the player's pictures, cut to a circle around the middle of the drawing. */
export function RoundPicture({ src, radius }: { src: string; radius: number }) {
  const cut = useId();
  return (
    <>
      <clipPath id={cut}>
        <circle r={radius} />
      </clipPath>
      <image
        href={shownPicture(src)}
        x={-radius}
        y={-radius}
        width={2 * radius}
        height={2 * radius}
        preserveAspectRatio="xMidYMid slice"
        clip-path={`url(#${cut})`}
      />
    </>
  );
}
