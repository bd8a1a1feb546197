import type { ComponentChildren } from 'preact';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';

/** Where a work has no picture of its own. */
export const FIRST_COVER = 'assets/charts/charts(1).jpg';

export const trackCount = (count: number): string => `${count} ${count === 1 ? 'track' : 'tracks'}`;

interface MarkedCoverProps {
  src: string | null;
  size: number;
  /** An icon in the corner of the cover, and its colour. */
  mark?: { icon: string; colour: string };
  /** Nobody has heard it yet. */
  isUnheard?: boolean;
}

export function MarkedCover({ src, size, mark, isUnheard }: MarkedCoverProps) {
  return (
    <span class="relative shrink-0 leading-none">
      <Cover src={src} size={size} class={isUnheard ? 'opacity-55 grayscale-[60%]' : ''} />
      {mark && (
        <span
          class="absolute -top-1.5 -right-1.5 grid size-5 place-items-center rounded-full text-[10px] text-night ring-2 ring-night"
          style={{ background: mark.colour }}
        >
          <Icon name={mark.icon} />
        </span>
      )}
    </span>
  );
}

interface TagProps {
  children: ComponentChildren;
  colour: string;
}

/** A word in small capitals on a tint of its own colour. */
export const Tag = ({ children, colour }: TagProps) => (
  <span
    class="inline-block shrink-0 rounded-md px-1.5 py-[3px] text-[10px] font-[740] uppercase leading-none tracking-[0.06em]"
    style={{ color: colour, background: `color-mix(in srgb, ${colour} 15%, transparent)` }}
  >
    {children}
  </span>
);
