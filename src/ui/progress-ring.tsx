import type { ComponentChildren } from 'preact';

export interface RingPart {
  /** The share of the whole ring, from 0 to 1. */
  share: number;
  colour: string;
}

interface ProgressRingProps {
  parts: readonly RingPart[];
  size: number;
  thickness?: number;
  /** Shown in the middle. */
  children?: ComponentChildren;
  class?: string;
}

/** The gap between two parts, in pixels. */
const GAP = 2.5;

/** Shows progress, or how a total is divided. The parts run clockwise from the top. */
export function ProgressRing({
  parts,
  size,
  thickness = 10,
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
      <svg aria-hidden="true" class="absolute inset-0 -rotate-90" width={size} height={size}>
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
