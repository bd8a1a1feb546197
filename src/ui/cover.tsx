import { useState } from 'preact/hooks';

export const FALLBACK_COVER = 'assets/icons/music-cover-fallback.svg';

interface CoverProps {
  src?: string | null;
  /** A stock picture to use if `src` fails. If this fails too, the fallback cover is shown. */
  instead?: string;
  /** Pixels, or any CSS width such as "100%". */
  size?: number | string;
  /** By default, it depends on the size. */
  radius?: number;
  round?: boolean;
  /** Only needed if no text beside the picture says what it shows. */
  alt?: string;
  id?: string;
  class?: string;
}

/** A square picture that always shows something: if it fails to load, the fallback cover replaces it. */
export function Cover(props: CoverProps) {
  const { src, instead, size = 44, radius, round, alt = '', id, class: classes = '' } = props;
  const [broken, setBroken] = useState<readonly string[]>([]);
  const shown = [src, instead, FALLBACK_COVER].find((source) => source && !broken.includes(source));
  const look = `aspect-square shrink-0 bg-riser object-cover outline-1 -outline-offset-1 outline-line ${classes}`;
  const width = typeof size === 'number' ? `${size}px` : size;
  const style = { width, borderRadius: round ? '50%' : `${radius ?? radiusFor(size)}px` };

  if (!shown) return <span id={id} class={`inline-block ${look}`} style={style} />;
  return (
    <img
      key={shown}
      id={id}
      src={shown}
      alt={alt}
      class={look}
      style={style}
      loading="lazy"
      decoding="async"
      draggable={false}
      onError={() => setBroken([...broken, shown])}
    />
  );
}

function radiusFor(size: number | string): number {
  return typeof size === 'number' ? Math.round(2 + size * 0.13) : 20;
}
