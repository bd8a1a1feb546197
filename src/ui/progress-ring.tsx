import type { ComponentChildren } from 'preact';

export interface RingPart {
  /** From 0 to 1, of the whole ring. */
  share: number;
  colour: string;
}

interface ProgressRingProps {
  parts: readonly RingPart[];
  size: number;
  thickness?: number;
  /** What the ring shows, where its middle does not say it. */
  label?: string;
  /** Stands in the middle. */
  children?: ComponentChildren;
  class?: string;
}

/** Pixels left free between two parts. */
const GAP = 2.5;

/** How far something is, or how a whole divides. Parts follow each other clockwise from the top. */
export function ProgressRing({
  parts,
  size,
  thickness = 10,
  label,
  children,
  class: classes = '',
}: ProgressRingProps) {
  const radius = (size - thickness) / 2;
  const around = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', 'stroke-width': thickness };
  const gap = parts.filter(({ share }) => share > 0).length > 1 ? GAP : 0;

  let start = 0;
  return (
    <div
      class={`relative grid shrink-0 place-items-center ${classes}`}
      style={{ width: `${size}px`, height: `${size}px` }}
    >
      <svg
        role="img"
        aria-label={label}
        aria-hidden={!label}
        class="absolute inset-0 -rotate-90"
        width={size}
        height={size}
      >
        <circle {...circle} class="stroke-line" />
        {parts.map(({ share, colour }, index) => {
          const room = Math.min(1 - start, Math.max(0, share || 0));
          const length = room && Math.max(1, room * around - gap);
          const offset = -start * around;
          start += room;
          return (
            <circle
              key={index}
              {...circle}
              class="ring-part"
              style={{ stroke: colour, strokeDasharray: `${length} ${around}`, strokeDashoffset: offset }}
            />
          );
        })}
      </svg>
      {children && <div class="relative text-center">{children}</div>}
    </div>
  );
}
