import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { brightness } from './colour';

interface PhotoProps {
  /** Of an undyed thing, without its ground. */
  src: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  filter?: string;
  style?: { mixBlendMode?: string; opacity?: number };
}

/** What the light of the photograph does to whatever was printed: it is darker in the folds. */
export const Light = (photo: PhotoProps) => <Photo {...photo} style={{ mixBlendMode: 'multiply' }} />;

/** Dark cloth shines a little where light falls on it. What is printed on it keeps its colours. */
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

/** White, where the cloth is brighter than in its folds. */
const SHEEN = [0.62, 0.62, 0.62, -1.38];

/** Whatever is inside has the outline of the photographed thing. */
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
