import { Cover } from './cover';
import { Icon } from './icon';

/** Something special about a song or album, shown in the corner of its cover: an icon or a number. */
export interface CoverMark {
  sign: string | number;
  colour: string;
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

const MARK =
  'absolute -top-1.5 -right-1.5 grid size-5 place-items-center rounded-full bg-(--mark) text-[10px] text-night ring-2 ring-night';

export function MarkedCover({ src, size, mark, badge, isDim }: MarkedCoverProps) {
  const picture = <Cover src={src} size={size} class={isDim ? 'opacity-55 grayscale-[60%]' : ''} />;
  // Lists have many plain covers, and every element that they can do without makes them open sooner.
  if (!mark && !badge) return picture;
  return (
    <span class="relative shrink-0 leading-none" style={{ '--mark': mark?.colour }}>
      {picture}
      {mark &&
        (typeof mark.sign === 'number' ? (
          <span class={`sign font-[760] ${MARK}`}>{mark.sign}</span>
        ) : (
          <Icon name={mark.sign} class={MARK} />
        ))}
      {badge && (
        <span class="-translate-x-1/2 -bottom-1 absolute left-1/2 rounded-[5px] bg-gold px-1.5 py-[3px] font-[780] text-[9px] text-night tracking-[0.05em] ring-2 ring-night">
          {badge}
        </span>
      )}
    </span>
  );
}
