import type { ComponentChildren } from 'preact';
import { formatCompact } from '../../../core/format';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { MarkedCover } from '../marked-cover';

/** In pixels, for the lists that hold such rows. */
export const WORK_ROW = 72;

interface WorkRowProps {
  title: string;
  cover: string | null;
  mark?: { icon: string; colour: string };
  /** A word on the cover. */
  badge?: string;
  isUnheard?: boolean;
  rank?: number;
  isExplicit?: boolean;
  /** How it is doing. It takes the place of a second line. */
  pill?: ComponentChildren;
  /** What it is. It may take two lines. */
  children: ComponentChildren;
  trailing?: ComponentChildren;
  onClick: () => void;
}

/** A song or an album of the player in a list of many. */
export function WorkRow(props: WorkRowProps) {
  const { title, cover, mark, badge, isUnheard, rank, isExplicit, pill, children, trailing, onClick } = props;
  return (
    <div class="song-row min-h-18">
      {rank !== undefined && <Medal rank={rank} />}
      <MarkedCover src={cover} size={52} mark={mark} badge={badge} isUnheard={isUnheard} />
      <RowText onClick={onClick}>
        <span class="flex items-center gap-1.5">
          <span dir="auto" class="truncate font-[640] leading-[1.25]">
            {title || 'Untitled'}
          </span>
          {isExplicit && <Explicit />}
        </span>
        <span dir="auto" class={`small mt-px leading-[1.25] ${pill ? 'block truncate' : 'line-clamp-2'}`}>
          {children}
        </span>
        {pill && <span class="mt-1 flex">{pill}</span>}
      </RowText>
      {trailing !== undefined && <div class="row-end bar-text">{trailing}</div>}
    </div>
  );
}

const MEDALS = ['var(--color-gold)', '#cbd5e1', '#d99a6c'];

function Medal({ rank }: { rank: number }) {
  const colour = MEDALS[rank - 1];
  return (
    <span
      class={`grid size-7 shrink-0 place-items-center rounded-full font-[760] text-[13px] ${colour ? 'text-night' : 'bg-riser text-ink-2'}`}
      style={{ background: colour }}
    >
      {rank}
    </span>
  );
}

const Explicit = () => (
  <span
    role="img"
    aria-label="Explicit"
    class="grid size-[15px] shrink-0 place-items-center rounded-[3px] bg-ink-3 font-[800] text-[9px] text-night leading-none"
  >
    E
  </span>
);

/** A figure at the end of a row, over what it counts. */
export const RowFigure = ({ figure, unit }: { figure: number | string; unit: string }) => (
  <>
    <span class="block text-[14px]">{typeof figure === 'number' ? formatCompact(figure) : figure}</span>
    <span class="small block font-normal">{unit}</span>
  </>
);

export const ToItsPage = () => <Icon name="chevron-right" class="-mr-1 text-[11px] text-ink-3" />;

/** What one of several lists of a page says in place of its rows. */
export function EmptyList({ children }: { children: ComponentChildren }) {
  return (
    <div class="mt-3 flex flex-col items-center gap-3 rounded-card border border-white/15 border-dashed px-6 py-9 text-center text-[14px] text-ink-2">
      <span class="max-w-[250px] text-balance">{children}</span>
    </div>
  );
}
