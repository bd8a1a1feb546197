import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';

interface MarkedCoverProps {
  src: string | null;
  size: number;
  /** An icon in the corner of the cover, and its colour. */
  mark?: { icon: string; colour: string };
  /** A word along its lower edge. */
  badge?: string;
  /** Nobody has heard it yet. */
  isUnheard?: boolean;
}

export function MarkedCover({ src, size, mark, badge, isUnheard }: MarkedCoverProps) {
  return (
    <span class="relative shrink-0 leading-none">
      <Cover src={src} size={size} class={isUnheard ? 'opacity-55 grayscale-[60%]' : ''} />
      {mark && (
        <span
          class="sign absolute -top-1.5 -right-1.5 grid size-5 place-items-center rounded-full text-[10px] text-night ring-2 ring-night"
          style={{ background: mark.colour }}
        >
          <Icon name={mark.icon} />
        </span>
      )}
      {badge && (
        <span class="-translate-x-1/2 -bottom-1 absolute left-1/2 rounded-[5px] bg-verdict-hit px-1.5 py-[3px] font-[780] text-[9px] text-night tracking-[0.05em] ring-2 ring-night">
          {badge}
        </span>
      )}
    </span>
  );
}
