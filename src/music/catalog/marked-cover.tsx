import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';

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
