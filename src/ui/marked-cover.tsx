import { Cover } from './cover';
import { Icon } from './icon';

/** Something special about a song or album, shown in the corner of its cover: an icon or a number. */
export interface CoverMark {
  sign: string | number;
  /** The colour behind it, as a class. */
  ground: string;
}

interface MarkedCoverProps {
  src?: string | null;
  size: number;
  mark?: CoverMark;
  /** A word on the lower edge of the cover. */
  badge?: string;
  /** Dimmed, because nobody can hear it at the moment. */
  isDim?: boolean;
}

export function MarkedCover({ src, size, mark, badge, isDim }: MarkedCoverProps) {
  const picture = <Cover src={src} size={size} class={isDim ? 'opacity-55 grayscale-[60%]' : ''} />;
  // Lists have many plain covers, and every element that they can do without makes them open sooner.
  if (!mark && !badge) return picture;
  return (
    <span class="relative flex shrink-0">
      {picture}
      {mark && <Sign {...mark} />}
      {badge && (
        <span class="-translate-x-1/2 -bottom-1 absolute left-1/2 rounded-[5px] bg-gold px-1.5 py-[3px] font-[780] text-[9px] text-night leading-none tracking-[0.05em] ring-2 ring-night">
          {badge}
        </span>
      )}
    </span>
  );
}

function Sign({ sign, ground }: CoverMark) {
  const look = `sign absolute -top-1.5 -right-1.5 grid size-5 place-items-center rounded-full font-[760] text-[10px] text-night ring-2 ring-night ${ground}`;
  return typeof sign === 'string' ? (
    <Icon name={sign} class={look} />
  ) : (
    <span class={`${look} leading-none`}>{sign}</span>
  );
}
