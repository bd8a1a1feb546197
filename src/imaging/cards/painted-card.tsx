import { useEffect, useRef } from 'preact/hooks';

interface PaintedCardProps {
  /** The width and height of the exported picture in pixels. On the screen it is often drawn smaller. */
  size: readonly [width: number, height: number];
  /** Loads what the picture needs, and returns what draws it. The export uses the same function. */
  painter: () => Promise<(pen: CanvasRenderingContext2D) => void>;
  /** Everything that the picture shows. When this changes, it is drawn again. */
  contents: readonly unknown[];
  /** For players who can't see the picture. */
  label: string;
  id?: string;
  class?: string;
  /** In percent of the space that it has. */
  zoom?: number;
}

/** A picture for sharing, exactly as it is exported. */
export function PaintedCard({
  size: [width, height],
  painter,
  contents,
  label,
  zoom = 100,
  ...named
}: PaintedCardProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  useEffect(() => {
    let isCurrent = true;
    const draw = async () => {
      const paint = await painter();
      const surface = canvas.current;
      if (!isCurrent || !surface) return;
      const scale = Math.min(1, (surface.clientWidth * devicePixelRatio) / width);
      // The size is set only now, because it wipes the old picture away.
      [surface.width, surface.height] = [width * scale, height * scale];
      const pen = surface.getContext('2d')!;
      pen.scale(scale, scale);
      paint(pen);
    };
    draw().catch((fault: unknown) => console.error('The picture could not be drawn', fault));
    return () => {
      isCurrent = false;
    };
  }, [JSON.stringify(contents)]);
  return (
    <canvas
      ref={canvas}
      role="img"
      aria-label={label}
      style={{ width: `${zoom}%`, aspectRatio: `${width} / ${height}` }}
      {...named}
    />
  );
}
